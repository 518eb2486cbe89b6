import RNBridge, { type Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { isFastClick, onCheckBoolean } from 'app/utils'
import { FINANCE_TAB, leaveForLoanHome } from '../shared/loanHome'

export interface ResultParams {
  applyId?: string
  /** There is another screen of the layer below. In a link this is a text. */
  needBack?: boolean | string
}

/** Goes back from a result: to the screen below, or to the host's loan home. */
export function leaveResult(navigation: Navigation, params?: ResultParams) {
  if (onCheckBoolean('needBack', params)) RNBridge.pop(navigation)
  else if (!isFastClick()) leaveForLoanHome(FINANCE_TAB)
}

/** The same, and handles the phone's back button. */
export function useLeave(navigation: Navigation, params?: ResultParams) {
  const leave = () => leaveResult(navigation, params)
  useBackHandler(navigation, leave)
  return leave
}
