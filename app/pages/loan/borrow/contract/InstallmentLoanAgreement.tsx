/*
 * Renders the installment wording as a loan document inside the shared contract page, passing on
 * only the navigation.
 */
import { type ContractScreenProps, LoanContractPage, LoanDocument } from './ContractPage'
import { INSTALLMENT_AGREEMENT } from './wording'

const Agreement = () => <LoanDocument wording={INSTALLMENT_AGREEMENT} />

export default function InstallmentLoanAgreement({ navigation }: ContractScreenProps) {
  return <LoanContractPage navigation={navigation} agreement={Agreement} />
}
