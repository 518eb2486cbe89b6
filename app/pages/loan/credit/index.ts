/** The credit engine: starts applications of every type, and takes the user through their steps to the result. */
export { CreditAlertDialog, LoanActionSheet } from '../components/LoanMessage'
export type { MessageHost } from '../components/loanMessages'
export { CreditManager } from './CreditManager'
export { CreditInfo } from './records'
export { startCreditFrom } from './start'
