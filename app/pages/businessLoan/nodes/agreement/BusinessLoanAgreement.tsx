/*
 * Shows the loan agreement and the direct debit mandate as two tabs. The agreement takes the
 * general wording and adds business clauses to it, while the mandate uses its shared wording
 * unchanged.
 */
import { Tabs } from 'app/components'
import { ContractDocument, type ContractScreenProps, LoanDocument } from '../../../loan/borrow/contract/ContractPage'
import { useData, useExtension } from '../../../loan/borrow/contract/useContract'
import { GENERAL_AGREEMENT, MANDATE, type Wording } from '../../../loan/borrow/contract/wording'

// UNCONFIRMED(legal): the wording of both documents. The lender has to supply it.

const agreementOf = ({ day, month, year }: ReturnType<typeof useExtension>['busi']): Wording => ({
  ...GENERAL_AGREEMENT,
  title: 'BUSINESS LOAN AGREEMENT',
  clauses(contract, terms) {
    // The list is changed in place below, so the general wording has to return a new array on each
    // call.
    const clauses = GENERAL_AGREEMENT.clauses(contract, terms)
    // Goes in as the third clause and removes nothing; the later ones move down by one.
    clauses.splice(2, 0, ['Purpose', 'The Borrower uses the loan only for the business named in the application.'])
    // Without a day the loan counts as not extended, and the clause is left out.
    if (day) clauses.push(['Extension', `The parties extended this loan on day ${day} of ${month}, ${year}.`])
    return clauses
  },
})

function BusinessLoanExtensionAgreement() {
  const { busi } = useExtension()
  const { data, largeLoanTerm, load } = useData()
  return <ContractDocument wording={agreementOf(busi)} data={data} largeLoanTerm={largeLoanTerm} load={load} />
}

const BusinessLoanDirectDebitMandate = () => <LoanDocument wording={MANDATE} />

const TABS = [
  { label: 'Loan Agreement', component: BusinessLoanExtensionAgreement },
  { label: 'Direct Debit Mandate', component: BusinessLoanDirectDebitMandate },
]

export default function BusinessLoanAgreement({ navigation }: ContractScreenProps) {
  return <Tabs tabs={TABS} navigation={navigation} />
}
