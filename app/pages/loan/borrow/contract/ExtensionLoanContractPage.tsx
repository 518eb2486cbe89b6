/*
 * Binds the extension wording to what `useExtension` loads and hands that document to the shared
 * contract page as its agreement.
 */
import { ContractDocument, type ContractScreenProps, LoanContractPage } from './ContractPage'
import { useExtension } from './useContract'
import { EXTENSION_AGREEMENT } from './wording'

const Agreement = () => <ContractDocument wording={EXTENSION_AGREEMENT} {...useExtension()} />

export default function ExtensionLoanContractPage({ navigation }: ContractScreenProps) {
  return <LoanContractPage navigation={navigation} agreement={Agreement} />
}
