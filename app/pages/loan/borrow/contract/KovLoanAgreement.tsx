/*
 * Shows the short-term agreement in the shared contract page and turns the route's `tab`, such as
 * '1', into a numeric `index`.
 */
import { type ContractScreenProps, LoanContractPage, LoanDocument } from './ContractPage'
import { SHORT_TERM_AGREEMENT } from './wording'

const ShortTermLoans = () => <LoanDocument wording={SHORT_TERM_AGREEMENT} />

export default function KovLoanAgreement({ navigation, route }: ContractScreenProps) {
  return <LoanContractPage navigation={navigation} agreement={ShortTermLoans} index={Number(route.params?.tab)} />
}
