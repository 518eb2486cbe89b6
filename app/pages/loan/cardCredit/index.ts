/** What the card's credit line offers to other features, beside its service. */
export { ensureLoanBankSilentAuth } from '../bank/authorization'
export { BILL_AGREEMENT_PATH, openCardCredit, openLoanCreditWebProtocol } from './opening'
