export { LoanPurposeContent, type LoanPurposeErrors, type LoanPurposeState } from './LoanPurposeContent'
export { LoanPurposeForm } from './LoanPurposeForm'
export { SelectionSection } from './SelectionSection'
