/** The dialogs that can follow a loan. */
export { GetCalendarReminder } from './components/GetCalendarReminder'
export {
  AutoRepayCardDialog,
  CashBorrowAgainDialog,
  FirstRepayDateDialog,
  InstallmentBorrowAgainDialog,
  MultiLoanClaimDialog,
  UpgradeInstallmentDialog,
} from './components/offers'
export { useMultiLoanInfo } from './useOffers'
