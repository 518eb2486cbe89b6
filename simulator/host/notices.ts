import { DeviceEventEmitter } from 'react-native-web'
import { record } from './log'

/** Tells running screens that something happened, as the host does. */
export const sendNotice = (name: string, payload: object = {}) => {
  record('notice', name, payload)
  DeviceEventEmitter.emit(name, payload)
}

const step = { routeId: 'personalInfo', routeName: 'Personal information', routePath: '/h5/velto/personal-info' }
const route = () => ({
  rn_key_params: JSON.stringify([step]),
  rn_key_params_ext: '{}',
  rn_key_event_tag: `${Date.now()}`,
})

/** The notices that no page of the host sends by itself, each with a payload to start from. */
export const samples: Record<string, () => object> = {
  refreshRNView: () => ({}),
  NoticeNetworkStatusChanged: () => ({ connected: false }),
  NoticeLoanHomeWantBorrow: () => ({ action: 'borrow' }),
  NoticeLoanTabHomeSwitchRepayment: () => ({}),
  NoticeLoanTabHomeSyncTabFromRepayment: () => ({}),
  NoticeCreditRouteStart: route,
  NoticeRNCreditRouteStart: route,
  NoticeCreditRouteNext: route,
  NoticeCreditRoutePrevious: route,
  NoticeCreditRouteH5Next: route,
  NoticeCreditRouteH5Previous: route,
  NoticeRNCreditAuth: () => ({ success: true, latitude: 6.5964, longitude: 3.3421 }),
  NoticeRNCreditAuthFail: () => ({ success: false, message: 'The location is not known', reason: 'location' }),
  NoticeRNCreditLocationChange: () => ({ success: true, latitude: 6.5964, longitude: 3.3421 }),
  NoticeShowCreditApplicationModal: route,
  freshStatement: () => ({}),
  freshKovaSafeFeedback: () => ({}),
}
