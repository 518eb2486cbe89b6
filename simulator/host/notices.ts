import { DeviceEventEmitter } from 'react-native-web'
import { APPLY_ID } from '../backend/businessLoan/merchant'
import { listedNode } from '../backend/businessLoan/nodes'
import { remember } from '../memory'
import { record } from './log'

/** The last payload of each notice. */
export const lastSent = remember(() => ({}) as Record<string, { rn_key_params?: string } | undefined>)

/** Sends an event to the running screens, as the host does. */
export const sendNotice = (name: string, payload: object = {}) => {
  lastSent[name] = payload
  record('notice', name, payload)
  DeviceEventEmitter.emit(name, payload)
}

const steps = [
  { routeId: 11, routeName: 'Personal Information', routePath: 'ya_person_info_router' },
  { routeId: 12, routeName: 'Key Contacts', routePath: 'ya_add_contact_rn_router' },
]
const application = { applyId: 'CA2406180042', loanProduct: 'CASH_LOAN', customerTag: 'NORMAL', bindCard: false }

const route = () => ({
  rn_key_params: JSON.stringify(steps),
  rn_key_params_ext: JSON.stringify(application),
  rn_key_event_tag: `${Date.now()}`,
})
const move = (current: number) => () => ({
  rn_key_params: JSON.stringify({ prev: steps[current - 1], current: steps[current], next: steps[current + 1] }),
  rn_key_event_tag: `${Date.now()}`,
})

const comingSteps = () => ({
  routeParams: { applyId: APPLY_ID, channelEnum: 'CREDIT_APPROVAL' },
  routeInfoList: [
    { nodeId: 'deviceInfo', nodeType: 'SYSTEM_SUBMIT', nodeDesc: 'Device Report' },
    ...['personInfo', 'microMerchantInfo', 'cac'].map(nodeId => listedNode(nodeId)),
  ],
})

/** The notices that no page of the host sends, each with a sample payload. */
export const samples: Record<string, () => object> = {
  refreshRNView: () => ({}),
  NoticeNetworkStatusChanged: () => ({ connected: false }),
  NoticeLoanHomeWantBorrow: () => ({ action: 'borrow' }),
  NoticeLoanTabHomeSwitchRepayment: () => ({}),
  NoticeLoanTabHomeSyncTabFromRepayment: () => ({}),
  NoticeCreditRouteStart: route,
  NoticeRNCreditRouteStart: route,
  NoticeCreditRouteNext: move(0),
  NoticeCreditRoutePrevious: move(1),
  NoticeCreditRouteH5Next: () => ({ rn_key_params: { prev: null, current: 11, next: 12 } }),
  NoticeCreditRouteH5Previous: () => ({ rn_key_params: { prev: 11, current: 12, next: null } }),
  NoticeRNCreditAuth: () => ({ success: true, latitude: 6.5964, longitude: 3.3421 }),
  NoticeRNCreditAuthFail: () => ({ success: false, message: 'The location is not known', reason: 'location' }),
  NoticeRNCreditLocationChange: () => ({ success: true, latitude: 6.5964, longitude: 3.3421 }),
  NoticeShowCreditApplicationModal: comingSteps,
  freshStatement: () => ({}),
  freshKovaSafeFeedback: () => ({ rn_key_params: JSON.stringify({ id: 'KS240618001' }) }),
}
