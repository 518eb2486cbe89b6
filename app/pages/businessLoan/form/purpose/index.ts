export {
  LoanPurposeContent,
  type LoanPurposeErrors,
  type LoanPurposeField,
  type LoanPurposeState,
} from './LoanPurposeContent'
export { LoanPurposeForm } from './LoanPurposeForm'
export { SelectionSection } from './SelectionSection'
