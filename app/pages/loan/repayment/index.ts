/** Shared with the other loan screens. */
export {
  callVeltoNativeCashier,
  jumpKovaloCardRepaymentPage,
} from './cardCashier'
export { BtnAdView } from './components/AdSlot'
export { AmountField } from './components/AmountField'
export { Heading, InfoIcon, Line, Note } from './components/parts'
export { RepayPage, type RepayPageProps } from './components/RepayPage'
export { openPaymentLink } from './paymentLink/model'
export { useRepaymentOrderDetail } from './useRepaymentOrderDetail'
