import type { Navigation } from 'app/bridge'
import { LoadFailed } from 'app/components'
import { ACCOUNT_TYPE } from 'app/constants'
import { useLoad } from 'app/request'
import { queryLoanHomeData } from '../../api/homeService'
import {
  loadBusinessAccount,
  loadCashAccount,
  loadInstallmentAccount,
  owesOnBusiness,
  owesOnCash,
  owesOnInstallment,
  owesOnListed,
} from '../accounts'
import { BottomAdView, TopAdView } from '../components/AdSlot'
import { Nothing } from '../components/parts'
import { RepayPage } from '../components/RepayPage'
import { BusinessCardView, CashCardView, InstallmentCardListView, ListedCardView } from './components/cards'

const FRESH = { keepsFresh: true }

/** All that the member owes, one card for each product. */
export default function LoanRepayMix({ navigation }: { navigation: Navigation }) {
  const cash = useLoad(loadCashAccount, FRESH)
  const installment = useLoad(() => loadInstallmentAccount(), FRESH)
  const business = useLoad(loadBusinessAccount, FRESH)
  const home = useLoad(async () => (await queryLoanHomeData()).data?.outstandingContentInfo?.outstandingAccounts, FRESH)
  const loads = [cash, installment, business, home]
  const reload = () => Promise.all(loads.map(load => load.reload()))

  const isLoading = loads.some(load => load.isLoading)
  const hasGaps = loads.some(load => load.hasFailed)
  const records: Record<number, { data?: object; isLoading: boolean } | undefined> = {
    [ACCOUNT_TYPE.CASH_LOAN]: cash,
    [ACCOUNT_TYPE.INSTALLMENT_LOAN]: installment,
    [ACCOUNT_TYPE.BUSINESS_LOAN]: business,
  }
  // Whatever the home counts has to be found here, also a loan whose own record could not be read.
  const others = (home.data ?? []).filter(account => {
    const record = records[account?.accountType ?? 0]
    return account && owesOnListed(account) && !record?.data && !record?.isLoading
  })
  const owes =
    owesOnCash(cash.data) || owesOnInstallment(installment.data) || owesOnBusiness(business.data) || others.length > 0

  return (
    <RepayPage title="Repayment" load={{ isLoading, hasFailed: hasGaps && !owes, reload }}>
      <TopAdView />
      <CashCardView navigation={navigation} cashLoanData={cash.data} />
      <InstallmentCardListView navigation={navigation} installmentLoanData={installment.data} />
      <BusinessCardView navigation={navigation} businessLoanData={business.data} />
      {others.map(account => (
        <ListedCardView key={`${account.accountType} ${account.cardNo}`} account={account} />
      ))}
      {/* A product that could not be read must not pass for one that is repaid. */}
      {hasGaps && <LoadFailed onRetry={reload} style={{ marginTop: 0 }} />}
      {!owes && !isLoading && <Nothing title="You have nothing to repay" />}
      {!isLoading && <BottomAdView />}
    </RepayPage>
  )
}
