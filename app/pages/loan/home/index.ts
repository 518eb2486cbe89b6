/** What the loan home offers to the other loan screens: its actions, its pop-ups, and the parts of its frame. */

export { adViewClick } from '../components/HostAd'
export {
  actionBorrow,
  LOAN_HOME_BORROW_SCENE_SOURCE,
  NOTICE_LOAN_HOME_WANT_BORROW,
  queryLoanProductAndBorrowPreCheck,
  toBorrow,
} from './actions/borrow'
export { type BorrowPrepareOptions, type LoanHomeContext, runBorrowPrepare } from './actions/borrowPrepare'
export { isRnCreditApplyEnabledAsync, toCreditApply } from './actions/creditApply'
export {
  actionBusinessLoanJump,
  isCashOrInstallmentNeedApply,
  onKingKongCardAction,
} from './actions/entries'
export {
  dispatchLoanHomeProductPrimaryAction,
  onProductPrimaryAction,
  toBusinessLoanApply,
  toButton2,
  toIncrease,
  toKBLCard,
} from './actions/products'
export {
  actionDueAlertRepay,
  actionRepay,
  actionRepayNow,
  actionVeltoPay,
  actionVeltoUnfreezePay,
  goVeltoRepay,
  onAlertRepayNow,
  onOutstandingAccountRepayAction,
  onOutstandingAmountAction,
  onOutstandingRepayAction,
} from './actions/repay'
export { cancelLoanHomeAlertCheck, checkLoanHomeAlerts, showFinancePopUpOnce } from './alerts/check'
export { useLoanHomeAlerts } from './alerts/useLoanHomeAlerts'
export { LoanHomeErrorView } from './components/LoanHomeErrorView'
export { LoanHomeNavRight } from './components/LoanHomeNavRight'
export { useLoanHomeActionGuard } from './guards'
export { parseJumpParams, parseRnModuleLink, pickPlatformLink } from './jumpLinks'
export { homeSourceFromNotify, isLoanHomeNetworkError, isUserLoggedInLocally, resolveHomeSource } from './model'
export { bindLoanTabHomeTabSwitch, switchLoanTabHomeTab } from './tabSwitch'
