/*
 * Renders the general loan wording as a loan document inside the shared contract page, passing on
 * only the navigation.
 */
import { type ContractScreenProps, LoanContractPage, LoanDocument } from './ContractPage'
import { GENERAL_AGREEMENT } from './wording'

const Agreement = () => <LoanDocument wording={GENERAL_AGREEMENT} />

export default function NormalLoanAgreement({ navigation }: ContractScreenProps) {
  return <LoanContractPage navigation={navigation} agreement={Agreement} />
}
