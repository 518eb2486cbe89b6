/** The exports of the card's credit line for other features, besides its service. */
export { ensureLoanBankSilentAuth } from '../bank/authorization'
export { BILL_AGREEMENT_PATH, openCardCredit, openLoanCreditWebProtocol } from './opening'
