/*
 * Shows one unpaid bill and leads on to its repayment. The route's parameters identify the bill;
 * its debt loads together with a running waiver, and the loan number in that result then starts a
 * second load for the terms. The waiver, if any, changes the background, the hero, the amount and
 * the footer.
 */
import type { Navigation } from 'app/bridge'
import { WhenRead } from 'app/components'
import { dataOf, useLoad } from 'app/request'
import { queryBorrowDetail } from '../../api/recordsService'
import { LoanButton } from '../../components/LoanButton'
import { useWaiverInfo } from '../../waiver'
import { withWaiver } from '../accounts'
import { RepayPage } from '../components/RepayPage'
import { LimitedOffer, useWaiverGround, WaiverBillHero } from '../components/waiver'
import { queryCurrentRepay } from '../service'
import { BillCard } from './components/BillCard'
import { TermsList } from './components/TermsList'
import { canNavigateRepay, normalizeOutstandingBillParams, type OutstandingBillParams, termsOf } from './model'

interface LoanOutstandingBillProps {
  navigation: Navigation
  route: { params?: OutstandingBillParams }
}

/** One unpaid bill, fee by fee, among the terms of its loan. */
export default function LoanOutstandingBill({ navigation, route }: LoanOutstandingBillProps) {
  const params = normalizeOutstandingBillParams(route.params)
  const { billId, loanNo, cardNo } = params
  // A missing, unreadable or zero type becomes undefined; `withWaiver` then takes the type from
  // the debt and loads the account after it.
  const accountType = Number(params.accountType) || undefined
  const queryDebt = () => queryCurrentRepay({ billId, loanNo, cardNo }, { accountType }).then(dataOf)
  const load = useLoad(() => withWaiver(queryDebt(), accountType), { key: params, keepsFresh: true })
  const bill = load.data
  // The bill can be read and repaid without its terms, so it does not wait for them.
  const loanOfBill = bill?.loanNo
  const plan = useLoad(() => queryBorrowDetail({ loanNo: loanOfBill }, { accountType }).then(dataOf).then(termsOf), {
    key: loanOfBill,
    enabled: !!loanOfBill,
    keepsFresh: true,
  })
  const { waiverInfo } = useWaiverInfo(bill)
  const ground = useWaiverGround(waiverInfo)

  // A waiver alone is enough for the footer: a loan waived in full may owe 0, yet the member still
  // has to accept the offer. A total of 0 counts as it is and does not fall back to
  // `unpaidAmount`.
  const footer = (!!(bill?.totalUnpaidAmount ?? bill?.unpaidAmount) || waiverInfo) && (
    <>
      <LimitedOffer waiver={waiverInfo} />
      <LoanButton
        title={waiverInfo?.ctaText || 'Repay'}
        disabled={!canNavigateRepay(params)}
        onPress={() => navigation.navigate('LoanRepayHome', { ...params, repayAllFlag: false })}
      />
    </>
  )
  return (
    <RepayPage title="Outstanding Bill" load={load} linearGradient={ground} footer={footer}>
      {waiverInfo && <WaiverBillHero waiver={waiverInfo} />}
      {bill && <BillCard bill={bill} waiver={waiverInfo} />}
      <WhenRead load={plan}>{terms => terms.length > 0 && <TermsList title="Repayment Plan" rows={terms} />}</WhenRead>
    </RepayPage>
  )
}
