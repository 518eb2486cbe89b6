import RNBridge, { type Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { isFastClick, onCheckBoolean } from 'app/utils'
import { FINANCE_TAB, leaveForLoanHome } from '../shared/loanHome'

export interface ResultParams {
  applyId?: string
  /** The page lies over another screen of the layer. A text when it comes from a link. */
  needBack?: boolean | string
}

/** The way back of a result: the screen beneath, or the host's loan home. */
export function leaveResult(navigation: Navigation, params?: ResultParams) {
  if (onCheckBoolean('needBack', params)) RNBridge.pop(navigation)
  else if (!isFastClick()) leaveForLoanHome(FINANCE_TAB)
}

/** The same for the phone's back button too. */
export function useLeave(navigation: Navigation, params?: ResultParams) {
  const leave = () => leaveResult(navigation, params)
  useBackHandler(navigation, leave)
  return leave
}
