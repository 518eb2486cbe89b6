/*
 * Gathers the member's debts from four independent loads and shows them as cards. Three loads read
 * the records of single products; the fourth reads the accounts that the loan home lists, which
 * fill in whatever the records do not cover. From these the screen works out whether anything is
 * owed and whether a load failed. The two answers together choose between cards, a retry and the
 * empty notice.
 */
import type { Navigation } from 'app/bridge'
import { LoadFailed } from 'app/components'
import { ACCOUNT_TYPE } from 'app/constants'
import { useLoad } from 'app/request'
import { queryLoanHomeData } from '../../api/homeService'
import { QUIET } from '../../bank/request'
import { resolveAccountType } from '../../shared/products'
import {
  hasUsableLoan,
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
  const home = useLoad(
    async () => (await queryLoanHomeData(QUIET)).data?.outstandingContentInfo?.outstandingAccounts,
    FRESH,
  )
  const loads = [cash, installment, business, home]
  // Repeats all four loads, including those that succeeded.
  const reload = () => Promise.all(loads.map(load => load.reload()))

  const isLoading = loads.some(load => load.isLoading)
  const hasGaps = loads.some(load => load.hasFailed)
  // Marks the products whose own record is usable. The home's account of such a product is left
  // out below, or the same debt would appear twice.
  const isRecorded: Record<number, boolean | undefined> = {
    [ACCOUNT_TYPE.CASH_LOAN]: hasUsableLoan(cash.data),
    [ACCOUNT_TYPE.INSTALLMENT_LOAN]: hasUsableLoan(installment.data),
    [ACCOUNT_TYPE.BUSINESS_LOAN]: hasUsableLoan(business.data),
  }
  // Every debt that the home returns must be here, also on a loan without a usable record of its own.
  const others = (isLoading ? [] : (home.data ?? [])).filter(
    account => account && owesOnListed(account) && !isRecorded[resolveAccountType(account) ?? 0],
  )
  // One debt from any source is enough.
  const owes =
    owesOnCash(cash.data) || owesOnInstallment(installment.data) || owesOnBusiness(business.data) || others.length > 0

  // The failure view replaces the whole content only if no debt is known. If cash is owed and the
  // business load fails, the cash card stays and the retry appears below it. "Nothing to repay"
  // therefore needs all four loads to have succeeded.
  return (
    <RepayPage title="Repayment" load={{ isLoading, hasFailed: hasGaps && !owes, reload }}>
      <TopAdView />
      <CashCardView navigation={navigation} cashLoanData={cash.data} />
      <InstallmentCardListView navigation={navigation} installmentLoanData={installment.data} />
      <BusinessCardView navigation={navigation} businessLoanData={business.data} />
      {others.map(account => (
        <ListedCardView key={`${account.accountType} ${account.cardNo} ${account.billId}`} account={account} />
      ))}
      {/* A product that could not be read must not pass for one that is repaid. */}
      {hasGaps && <LoadFailed onRetry={reload} style={{ marginTop: 0 }} />}
      {!owes && !isLoading && <Nothing title="You have nothing to repay" />}
      {!isLoading && <BottomAdView />}
    </RepayPage>
  )
}
