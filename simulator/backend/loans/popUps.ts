/*
 * Simulates what the alerts on the loan home page are built from. Due and overdue bills are worked
 * out from the loan book on each request, and everything else comes from the shared news state.
 * The examples fill both through alert, which also switches the alert layer on. Reading a pop-up
 * removes it from news, so the next query no longer has it.
 */
import { ACCOUNT_TYPE, LOAN_PRODUCT } from 'app/constants'
import type { LoanHomePopUps, PopUpFlag, QuotaLog } from 'app/pages/loan/api/financeService'
import { LOAN_SWITCHES } from 'app/pages/loan/shared/switches'
import type { Examples } from '..'
import { sum } from '../lists'
import { get, ok, post, remember } from '../reply'
import { accountOf, currentBills, daysUntil, isOverdue, newAccount } from './book'
import { multiLoanOffer, outstandingAccounts } from './homeData'
import { borrowed, LATE_FEE_RATE, members } from './members'

const { CASH_LOAN, INSTALLMENT_LOAN, VELTO, KOVALO_CARD, BUSINESS_LOAN } = ACCOUNT_TYPE

/** The back-end's news for the member, in addition to the due dates in the book. */
export const news = remember(() => ({
  popUps: {} as LoanHomePopUps,
  quotaLogs: [] as QuotaLog[],
  /** In minor units: a coupon for late fees, and a limit that becomes available when arrears are repaid. */
  repayCoupon: 0,
  tempQuota: 0,
}))

/**
 * Sums up the bills of one account, or gives null if none of the types has a current bill.
 */
function cardInfo(...accountTypes: number[]) {
  // The order of the arguments decides: an installment loan is shown if there is no current bill
  // for the cash loan.
  const accountType = accountTypes.find(type => currentBills(type).length)
  const bills = currentBills(accountType)
  if (!bills[0]) return null
  // day has no sign, so status must tell 5 days late from 5 days left. penalty is the fee for one
  // day: 40_000 on a principal of 4_000_000. For unpaidPenalty, what was paid counts against the
  // late fee first: a fee of 200_000 with 50_000 paid leaves 150_000.
  return {
    accountType,
    cardNo: accountOf(accountType)?.cardNo,
    status: isOverdue(bills[0]) ? 1 : 0,
    day: Math.abs(daysUntil(bills[0])),
    penalty: sum(bills, bill => Math.round(bill.principal * LATE_FEE_RATE)),
    unpaidPenalty: sum(bills, bill => Math.max(bill.penalty - bill.paid, 0)),
    tempQuota: news.tempQuota,
  }
}

/**
 * The pop-ups are spread after repaymentInfo, so an entry of that name in news would replace the
 * one from the book. A coupon of 0 means that there is none, and the reply is null.
 */
export const handlers = [
  get('/api/loan/api/v1/velto2023/queryPopUpsV2', () =>
    ok({
      repaymentInfo: { cashCardInfo: cardInfo(CASH_LOAN, INSTALLMENT_LOAN), veltoCardInfo: cardInfo(VELTO) },
      ...news.popUps,
    }),
  ),
  post<{ type: PopUpFlag }>('/api/loan/api/v1/velto2023/readPopUps', ({ body: { type } }) => {
    if (type) delete news.popUps[type]
    return ok()
  }),
  post('/api/loan/v2/log/quota/query', () => ok({ yaCardQuotaLogList: news.quotaLogs })),
  post<{ transTypes: string[] }>('/api/velto-service/mainLoan/coupon/getPriority', ({ body }) =>
    ok(news.repayCoupon ? { nominaValue: news.repayCoupon, transType: body.transTypes?.[0] } : null),
  ),
  get('/api/velto-service/mainLoan/queryUnfreezePopup', () => ok({})),
]

/** The layer shows the alerts. `given` changes the book, and returns the pop-up record. */
const alert = (given: () => LoanHomePopUps, more: Partial<typeof news> = {}) => ({
  given() {
    LOAN_SWITCHES.USE_RN_LOAN_HOME_ALERTS = true
    // given runs before the assignment, so the book has changed by the time its pop-ups are
    // stored. They replace the earlier record as a whole, while more changes just the fields it
    // names.
    Object.assign(news, { popUps: given() }, more)
  },
})

/**
 * The log is spread last, so an example can put in another account or limit, as alertCardRaised
 * does.
 */
const quota = (log: QuotaLog, popUps: LoanHomePopUps = {}) =>
  alert(() => ({ quotaChange: true, ...popUps }), {
    quotaLogs: [{ accountType: CASH_LOAN, currQuota: 8_000_000, ...log }],
  })

const due = (days: number, more?: Partial<typeof news>) =>
  alert(() => {
    borrowed(CASH_LOAN, 4_000_000, days)
    // No pop-up is needed: the due-date alert comes from the loan in the book. Negative days make
    // it overdue.
    return {}
  }, more)

function promotion(days: number) {
  // The loan must be in the book before the accounts are read, or the amounts below would lack it.
  borrowed(CASH_LOAN, 4_000_000, days)
  const accounts = outstandingAccounts()
  // The single amounts describe the first outstanding account. overdueDays is 3 for -3, and 0 for
  // a loan that is not due yet.
  return {
    amountToBeRepaid: accounts[0]?.billOutstandingAmount,
    mayBeIncreaseAmount: 2_000_000,
    couponDiscountAmount: 50_000,
    overdueDays: Math.max(-days, 0),
    overdueFee: accounts[0]?.penalty,
    repaymentDate: accounts[0]?.repaymentDateStamp,
    outstandingAccounts: accounts,
  }
}

const raised = { changeQuota: 2_000_000 }
/**
 * The saving fits the default limit in quota: 8_000_000 × (0.008 - 0.006) = 16_000.
 */
const cheaper = { interestRatio: 0.006, preInterestRatio: 0.008, exceptSaveAmount: 16_000 }

export const examples: Examples = {
  LoanHome: {
    alertRaised: quota(raised),
    alertLowerRate: quota(cheaper),
    alertRaisedAndLowerRate: quota({ ...raised, ...cheaper }),
    alertLowerFee: quota({ serviceFeeRatio: 0.02, preServiceFeeRatio: 0.03, exceptSaveServiceFeeAmount: 10_000 }),
    alertCardRaised: quota({ ...raised, accountType: KOVALO_CARD, currQuota: 10_000_000 }),
    alertBusinessRaised: quota(
      { accountType: BUSINESS_LOAN, changeQuota: 50_000_000, currQuota: 250_000_000 },
      { businessInfo: { btnText: 'View', jumpType: '6', jumpPath: 'BusinessLoanCreditUseInfo' } },
    ),
    alertHighValue: quota({ ...raised, currQuota: 30_000_000 }, { installmentCreditIncreaseWhitelistHit: true }),
    alertLongerTerm: alert(() => ({ borrowCycleChange: true, borrowCycleInfo: { extendedDays: 16, termDays: 30 } })),
    alertCashOpen: alert(() => ({ cashOpen: true, businessInfo: { cashCreditQuota: accountOf(CASH_LOAN)?.limit } })),
    alertInstallmentOpen: alert(() => ({ installmentLoanOpen: true })),
    alertInstallmentChange: alert(() => ({
      installmentLoanOpen: true,
      installmentLoanInfo: { trafficChannel: 'REPAYMENT_OPEN_INSTALLMENT_LOAN_DEL' },
    })),
    alertDiscount: alert(() => ({ calcReturnSendCoupon: true, couponDto: { nominaValue: 2000 } })),
    alertVoucher: alert(() => ({ cashMarketingRepayCoupon: true, cashMarketingRepayCouponData: promotion(-3) })),
    alertRepayToRaise: alert(() => ({ cashMarketingNotifyOnlyA: true, cashMarketingNotifyOnlyAData: promotion(2) })),
    alertRepayForInstallments: alert(() => ({
      cashMarketingNotifyOnlyB: true,
      cashMarketingNotifyOnlyBData: promotion(8),
    })),
    alertDueSoon: due(2),
    alertDueToday: due(0),
    alertOverdue: due(-5),
    alertOverdueCoupon: due(-5, { repayCoupon: 120_000 }),
    alertTempQuota: due(-5, { tempQuota: 1_500_000 }),
    alertSendCoupon: alert(() => ({ hasAvailableCoupon: true })),
    alertCashUnfrozen: alert(() => ({ cashUnFrozen: true })),
    alertVeltoUnfrozen: alert(() => ({ veltoUnFrozen: true })),
    multiLoanOffer: alert(() => {
      // Lends first, so that the offer is worked out for an account that has a loan already.
      members.oneLoan()
      const popupSummary =
        '<font color="#202046">You can borrow up to</font> <font color="#00A49A">₦180,000</font> <font color="#202046">more, before your loan is repaid</font>'
      const offer = multiLoanOffer(accountOf(INSTALLMENT_LOAN) ?? newAccount(INSTALLMENT_LOAN))
      return { loanProduct: LOAN_PRODUCT.INSTALLMENT_LOAN, multiLoanInfo: { ...offer, showPopup: true, popupSummary } }
    }),
  },
}
