import RNBridge, { type Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { isFastClick, onCheckBoolean } from 'app/utils'
import { FINANCE_TAB, leaveForLoanHome } from '../shared/loanHome'

export interface ResultParams {
  applyId?: string
  /** The page lies over another screen of the layer. A text when it comes from a link. */
  needBack?: boolean | string
}

/** The way back of a result, which the phone's back button takes too: the screen beneath, or the host's loan home. */
export function useLeave(navigation: Navigation, params?: ResultParams) {
  const leave = () => {
    if (onCheckBoolean('needBack', params)) RNBridge.pop(navigation)
    else if (!isFastClick()) leaveForLoanHome(FINANCE_TAB)
  }
  useBackHandler(navigation, leave)
  return leave
}
