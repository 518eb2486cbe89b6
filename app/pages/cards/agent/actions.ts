import RNBridge from 'app/bridge'
import { pageToOrderCS, pageToWebView } from 'app/bridge/links'
import { toastFailure } from 'app/request'
import { isFastClick } from 'app/utils'
import { Toast } from 'design-kit'
import { issueCard } from './service'

export function tell(content: string, duration = 3000) {
  Toast.hide()
  Toast.middle({ content, duration })
}

export function tellSuccess(content: string, duration = 3000) {
  Toast.hide()
  Toast.success({ content, duration })
}

export const tellFailure = (error: unknown) =>
  toastFailure(error, 'Something went wrong. Please check your network and try again.', tell)

/** The typo `evetType` is in all view events of this store. */
export const logView = (screen: string, event = screen) =>
  RNBridge.logEvent(event, { evetType: 'View_Event', screen_name: screen })

/** For a press that does nothing else. */
export function openWebPage(path: string) {
  if (!isFastClick()) pageToWebView(path)
}

export const openCustomerService = () => pageToOrderCS('cardagent')

export const acceptRetrieval = (retrieveOrderNo = '') =>
  issueCard.agentOperateRetrieveOrder({
    retrieveOrderNo,
    operateType: 1,
    isBlackBox: true,
    hideErrorToast: true,
    isClearMemberId: true,
  })
