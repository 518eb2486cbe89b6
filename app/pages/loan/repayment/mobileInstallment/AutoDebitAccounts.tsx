import { useLoad } from 'app/request'
import { Note, Nothing, Panel } from '../components/parts'
import { RepayPage } from '../components/RepayPage'
import { AccountRow } from './components/accounts'
import { getAutoDebitAccountList } from './service'

/** The bank accounts from which a financed phone's repayments are debited. */
export default function AutoDebitAccounts() {
  const load = useLoad(async () => (await getAutoDebitAccountList()).data?.accountList ?? [])
  return (
    <RepayPage title="Auto-Debit Accounts" load={load}>
      {load.data?.length === 0 && <Nothing title="No Auto-Debit Accounts" />}
      {!!load.data?.length && <Note>Repayments are debited from these accounts when they are due.</Note>}
      {load.data?.map((account, index) => (
        <Panel key={`${index} ${account.accountNo}`}>
          <AccountRow account={account} />
        </Panel>
      ))}
    </RepayPage>
  )
}
