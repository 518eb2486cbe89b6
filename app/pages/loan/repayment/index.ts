/** What repaying offers to the other loan screens. */
export { navigateToMobileInstallmentHome } from '../shared/mobileInstallmentHome'
export { loanProductToAccountType } from '../shared/products'
export { resolveRepaymentAccountType, toUiAccountType } from './accountType'
export {
  callCommonH5Cashier,
  callVeltoNativeCashier,
  getDateWithFullMonth,
  jumpKovaloCardRepaymentPage,
} from './cardCashier'
export { uploadLocation } from './checkout'
export { BtnAdView } from './components/AdSlot'
export { AmountField } from './components/AmountField'
export { Heading, InfoIcon, Item, Line, Note } from './components/parts'
export { RepayPage } from './components/RepayPage'
export { openPaymentLink } from './paymentLink/model'
export { isTerminalStatus, useRepaymentOrderDetail } from './useRepaymentOrderDetail'
export { navigateBackToLoanHome, openLoanHomePage, openRnPage } from './wayBack'
