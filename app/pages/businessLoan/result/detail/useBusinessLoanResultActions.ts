/*
 * Turns presses on the result detail page into tracking events and navigation. The bottom button
 * has one handler, which chooses between refreshing, resubmitting, leaving and opening a link by
 * the loaded detail. Leaving tries the nearest way first and falls back to the loan home.
 * Resubmitting passes the channel on through the store, then marks the loaded detail as doubtful.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { toastFailure } from 'app/request'
import { isFastClick, onCheckBoolean, useOneAtATime } from 'app/utils'
import { useEffect, useRef } from 'react'
import { setChannelEnumToStore } from '../../route'
import { CHANNEL_ENUM, DEFAULT_CHANNEL_ENUM } from '../../shared/channels'
import { FINANCE_TAB, leaveForLoanHome } from '../../shared/loanHome'
import {
  isRefreshBottomButtonText,
  navigateBusinessLoanExitUrlClearingHosts,
  parseRnModuleName,
  tryPopToRouteInNavigation,
} from '../exitLink'
import type { Outcome } from '../model'
import { SuccessPageButtonType, useBankStatementResultTracking, useBusinessLoanResultTracking } from '../tracking'
import type { ResultParams } from '../useLeave'
import { useBusinessLoanResubmit } from './useBusinessLoanResubmit'
import type { ResultData } from './useBusinessLoanResultData'

export interface DetailParams extends ResultParams {
  channelEnum?: string
  /** Where the merchant came from. These four do not change the page. */
  source?: string
  pageMode?: string
  fromPage?: string
  applyStatus?: string | number
}

type Press = 'leave' | 'service' | 'refresh' | 'borrow'

/** A statement boost has its own analytics events. All others report their outcome, once it has loaded. */
function useDetailEvents(outcome: Outcome | undefined, channelEnum?: string) {
  const statement = useBankStatementResultTracking()
  const increase = useBusinessLoanResultTracking()
  // Keeps the outcomes already reported while the page is mounted. If a refresh turns "review"
  // into "approved", a second show event is sent, but going back to "review" sends none.
  const seen = useRef(new Set<Outcome>())
  const isStatement = channelEnum === CHANNEL_ENUM.BANK_STATEMENT_INCREASE_AMOUNT
  const senders = {
    approved: { show: increase.trackSuccessPageShow, click: increase.trackSuccessPageClick },
    failed: { show: increase.trackFailedPageShow, click: increase.trackFailedPageClick },
    review: { show: increase.trackApprovalingPageShow, click: increase.trackApprovalingPageClick },
  }

  useEffect(() => {
    if (!outcome || seen.current.has(outcome)) return
    seen.current.add(outcome)
    if (isStatement) statement.trackPageShow()
    else senders[outcome].show()
  }, [outcome])

  return (press: Press) => {
    const { trackExitClick, trackServiceClick, trackRefreshClick } = statement
    const { QUIT, CUSTOMER_SERVICE, BORROW } = SuccessPageButtonType
    // Borrowing counts as an exit for a statement boost. For the others a refresh has no event,
    // and without a loaded outcome nothing is sent.
    if (isStatement)
      ({ leave: trackExitClick, borrow: trackExitClick, service: trackServiceClick, refresh: trackRefreshClick })[
        press
      ]()
    else if (outcome && press !== 'refresh')
      senders[outcome].click({ leave: QUIT, service: CUSTOMER_SERVICE, borrow: BORROW }[press])
  }
}

/** The actions of the detail page's buttons. */
export function useBusinessLoanResultActions(navigation: Navigation, params: DetailParams, data: ResultData) {
  const { backRouterAddress: exitUrl, outcome } = data
  // Before loading, the outcome already reads "review". Passing it on then would report a page the
  // merchant has not seen.
  const track = useDetailEvents(data.isLoaded ? outcome : undefined, params.channelEnum)
  const { resubmit, isSubmitting } = useBusinessLoanResubmit({ applyId: data.applyId, navigation })
  const { run, isRunning: isRefreshing } = useOneAtATime()

  // The order decides: needBack pops the page, a missing exit link leads to the loan home, a
  // screen already in the stack is popped to, and otherwise the host opens the link. If that
  // fails, the loan home is the last resort.
  function leave() {
    track('leave')
    if (onCheckBoolean('needBack', params)) return RNBridge.pop(navigation)
    if (!exitUrl) return leaveForLoanHome(FINANCE_TAB)
    const screen = parseRnModuleName(exitUrl)
    if (screen && tryPopToRouteInNavigation(navigation, screen)) return
    navigateBusinessLoanExitUrlClearingHosts(exitUrl, navigation).catch(() => leaveForLoanHome(FINANCE_TAB))
  }

  // The check for fast clicks is here and not in leave, because handleBottomButton makes its own
  // before it calls leave.
  function handleBack() {
    if (!isFastClick()) leave()
  }

  function handleResubmit() {
    // The store may have the channel of another application, or none.
    setChannelEnumToStore(params.channelEnum || DEFAULT_CHANNEL_ENUM)
    // The channel must be in the store by now, since resubmit reads it from there. A failure ends
    // in a toast, and the detail is marked as doubtful after success and failure alike.
    resubmit()
      .catch(error => toastFailure(error, 'Please try again.', RNBridge.showLongToast))
      // By now the first step covers the page. Earlier, a permission dialog could have caused a reload.
      .finally(data.doubt)
  }

  async function refresh() {
    track('refresh')
    await data.refetch()
  }

  // Refresh comes first and relies on run instead of the click check. A returned application is
  // resubmitted even if it has a jumpUrl; for others a blank jumpUrl means leaving.
  function handleBottomButton() {
    const jumpUrl = data.bottomSection?.jumpUrl?.trim()
    if (isRefreshBottomButtonText(data.bottomButtonTitle)) return void run(refresh)
    if (isFastClick()) return
    if (data.isReturn) return handleResubmit()
    if (!jumpUrl) return leave()
    track(outcome === 'approved' ? 'borrow' : 'leave')
    RNBridge.navigateToPage(jumpUrl)
  }

  return {
    handleBack,
    handleBottomButton,
    handleResubmit,
    // Reports the press and opens nothing itself.
    handleCustomerService: () => track('service'),
    isBusy: isSubmitting || isRefreshing,
  }
}
