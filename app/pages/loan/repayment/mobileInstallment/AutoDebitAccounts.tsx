import { Card } from 'app/components'
import { useLoad } from 'app/request'
import { Note, Nothing } from '../components/parts'
import { RepayPage } from '../components/RepayPage'
import { AccountRow } from './components/accounts'
import { getAutoDebitAccountList } from './service'

/** The bank accounts from which a financed phone's repayments are debited. */
export default function AutoDebitAccounts() {
  const load = useLoad(async () => (await getAutoDebitAccountList()).data?.accountList ?? [], { keepsFresh: true })
  return (
    <RepayPage title="Auto-Debit Accounts" load={load}>
      {load.data?.length === 0 && <Nothing title="No Auto-Debit Accounts" />}
      {!!load.data?.length && <Note>Repayments are debited from these accounts when they are due.</Note>}
      {load.data?.map((account, index) => (
        <Card key={`${index} ${account.accountNo}`} gap="spacingX6">
          <AccountRow account={account} />
        </Card>
      ))}
    </RepayPage>
  )
}
