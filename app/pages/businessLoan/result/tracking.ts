/*
 * Builds the events that the result pages log for views and clicks. Those for a credit increase go
 * straight to `RNBridge.logEvent`, while those for a bank statement or a returned application pass
 * through the shared standard trackers. Records and senders are created once, when the module
 * loads, and the hooks hand out these same objects, so their functions stay the same between
 * renders.
 */
import RNBridge from 'app/bridge'
import { useEffect } from 'react'
import {
  BusinessLoanReasonForReturnedPreviewButtonType,
  BusinessLoanReasonForReturnedPreviewClick,
  BusinessLoanReasonForReturnedPreviewShow,
} from '../shared/landingEvents'
import { trackingRecord, trackStandardButtonClick, trackStandardPageShow } from '../shared/tracking'

export const FailedPageButtonType = { CUSTOMER_SERVICE: 'CustomerService', QUIT: 'Quit' } as const
export const ApprovalingPageButtonType = FailedPageButtonType
export const SuccessPageButtonType = { BORROW: 'Borrow', ...FailedPageButtonType } as const

/** These events do not have the tracker's common fields. */
function increaseEvent(eventName: string, page: string) {
  const record = trackingRecord(eventName, page, { agentModuleScenario: 'IncreaseAmount', agentModuleSource: 'Detail' })
  // Adds `buttonType` only when one is given: a click sent with 'Borrow' carries `buttonType:
  // 'Borrow'`, and a page view called without an argument has no such field.
  return (buttonType?: string) => RNBridge.logEvent(eventName, { ...record, ...(buttonType && { buttonType }) })
}

const increaseSenders = {
  trackSuccessPageShow: increaseEvent('BusinessLoanCreditIncreaseLimitSuccessShow', 'SuccessPage'),
  trackSuccessPageClick: increaseEvent('BusinessLoanCreditIncreaseLimitSuccessClick', 'SuccessPage'),
  trackFailedPageShow: increaseEvent('BusinessLoanCreditIncreaseLimitFailedShow', 'FailedPage'),
  trackFailedPageClick: increaseEvent('BusinessLoanCreditIncreaseLimitFailedClick', 'FailedPage'),
  trackApprovalingPageShow: increaseEvent('BusinessLoanCreditIncreaseLimitApprovalingShow', 'ApprovalingPage'),
  trackApprovalingPageClick: increaseEvent('BusinessLoanCreditIncreaseLimitApprovalingClick', 'ApprovalingPage'),
}

export const useBusinessLoanResultTracking = () => increaseSenders

const STATEMENT_PAGE = 'BusinessLoanBankStatementResultDetail'
export const BusinessLoanBankStmRsShow = trackingRecord('BusinessLoanBankStmRsShow', STATEMENT_PAGE)
export const BusinessLoanBankStmRsClick = trackingRecord('BusinessLoanBankStmRsClick', STATEMENT_PAGE)
export const BusinessLoanBankStmRsModuleName = { REFRESH: 'Refresh', EXIT: 'Exit', SERVICE: 'Service' } as const

/**
 * Returns a function with the name already bound, so a page calls the sender without arguments.
 * The name goes into both module fields of the record and is passed again as the last two
 * arguments.
 */
const statementClick = (name: string) => () =>
  trackStandardButtonClick({ ...BusinessLoanBankStmRsClick, ModuleName: name, businessModuleName: name }, name, name)

const statementSenders = {
  trackPageShow: () => trackStandardPageShow(BusinessLoanBankStmRsShow),
  trackRefreshClick: statementClick(BusinessLoanBankStmRsModuleName.REFRESH),
  trackExitClick: statementClick(BusinessLoanBankStmRsModuleName.EXIT),
  trackServiceClick: statementClick(BusinessLoanBankStmRsModuleName.SERVICE),
}

export const useBankStatementResultTracking = () => statementSenders

const rejectionClick = (button: string) => () =>
  trackStandardButtonClick(BusinessLoanReasonForReturnedPreviewClick, button, button)

const rejectionSenders = {
  trackResubmitClick: rejectionClick(BusinessLoanReasonForReturnedPreviewButtonType.RESUBMIT),
  trackBackClick: rejectionClick(BusinessLoanReasonForReturnedPreviewButtonType.BACK),
}

/** Also reports the page view. */
export function useBusinessLoanRejectionTracking() {
  // The empty dependency list ties the event to mounting, so later renders of the page do not
  // report another view.
  useEffect(() => trackStandardPageShow(BusinessLoanReasonForReturnedPreviewShow), [])
  return rejectionSenders
}
