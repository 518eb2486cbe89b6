/*
 * Builds the page on which merchants see how much of their business credit is in use. The figures
 * come from the loan book and the approved account. One overdue bill is enough to switch the page
 * to its overdue form; otherwise it shows the limit, with a notice when the credit is about to
 * expire or has expired. The examples set the days left, add a loan if needed and can replace the
 * whole reply.
 */
import { ACCOUNT_TYPE, staticFile } from 'app/constants'
import { CHANNEL_ENUM } from 'app/pages/businessLoan/shared/channels'
import { DAY, formatLocalTime, getAmountWithCurrency as naira, shortNaira } from 'app/utils'
import type { Example, Examples } from '..'
import { sum } from '../lists'
import { availableOn, currentBills, daysUntil, isOverdue, openBills, owedOn } from '../loans/book'
import { borrowed } from '../loans/members'
import { fail, get, ok, type Reply, remember } from '../reply'
import { approvedAccount, TERM_OF_CREDIT, validity } from './account'
import { guarantorStatus, linkTo } from './boosts'
import { BASIC_STEP, CONTACT_STEP } from './businessInfo'
import { APPLY_ID, merchant } from './merchant'
import { recordsOf } from './records'

const { BUSINESS_LOAN } = ACCOUNT_TYPE

/** Data about the merchant's limit that is not in the loan book. */
export const usage = remember(() => ({
  /** No reassessment is possible. */
  isLocked: false,
  /** Replaces the usage. */
  reply: undefined as Reply | undefined,
}))

const icon = (name: string, ink = '6A35FF') => staticFile(`icons/${name}.png?ink=${ink}`)
const day = (time: number) => formatLocalTime(time, 'DD MMM, YYYY')

/**
 * More than 14 days left is phase 1, 14 down to 0 is phase 2, and below 0 is phase 3. With 5 days
 * left the notice counts them, and borrowing stays possible. With -2 the date lies in the past and
 * borrowing is disabled. Day 0 still counts as valid.
 */
function expiry() {
  const { daysLeft } = validity
  const creditExpireDate = Date.now() + daysLeft * DAY
  // Returns without any notice, so `isLocked` has no effect while more than 14 days are left.
  if (daysLeft > 14) return { creditExpireDate, creditValidityPhase: 1 }
  const isExpired = daysLeft < 0
  // The records are sorted newest first, so the first one is the latest reassessment; its id is
  // undefined if there is none. The fields of the second button are added just for a locked
  // merchant.
  return {
    creditExpireDate,
    creditValidityPhase: isExpired ? 3 : 2,
    creditValidityNotice: isExpired ? 'Your credit limit has expired' : `Your credit limit expires in ${daysLeft} days`,
    creditValidityNoticeDesc: `Have it reassessed to ${isExpired ? 'borrow again' : 'keep borrowing'}. Loans that you have taken are not affected.`,
    borrowDisabled: isExpired,
    reassessmentVisible: true,
    reassessmentApplyId: recordsOf(CHANNEL_ENUM.CREDIT_REASSESSMENT)[0]?.applyId,
    ...(usage.isLocked && { secondaryButtonText: 'Reassess again in 30 days', secondaryButtonDisabled: true }),
  }
}

const WAYS_TO_MORE = [
  {
    title: 'Limit Increase',
    subTitle: 'Tell us how your business has grown.',
    logo: icon('limit'),
    jumpUrl: linkTo('BusinessLoanCreditLimit'),
  },
  {
    title: 'Guarantor Boost',
    tag: 'Up to ₦2M',
    subTitle: 'Name someone who vouches for your business.',
    logo: icon('person'),
    jumpUrl: linkTo('BusinessLoanGuarantorStatus'),
  },
  {
    title: 'Bank Statement Boost',
    tips: 'Most merchants get an answer within a day',
    subTitle: 'Show the sales that reach your other banks.',
    logo: icon('receipt'),
    buttonText: 'Add',
    jumpUrl: linkTo('BusinessLoanFinancialProofBoostLanding'),
  },
]

const GUIDE = {
  title: 'How to Grow Your Limit',
  guideList: [
    { title: 'Business Identity', subTitle: 'Your registration and your address', logo: icon('location') },
    { title: 'Financial Proof', subTitle: 'Statements from your other banks', logo: icon('bank') },
    { title: 'Kovalo Activity', subTitle: 'Sales that you take with Kovalo', logo: icon('phone'), vip: true },
  ].map(item => ({ ...item, jumpUrl: linkTo('BusinessLoanCreditIncreaseGuide') })),
}

/**
 * Covers the cases without an overdue bill. A frozen account is 4 even with an open loan, an open
 * loan is 2, and an account without one is 1.
 */
function healthy() {
  const { limit, dailyRate, terms, standing } = approvedAccount()
  const available = availableOn(approvedAccount())
  // The first bill is presented as the next repayment, so the text depends on the order in which
  // `openBills` returns them.
  const [bill] = openBills(BUSINESS_LOAN)
  const status = standing === 'frozen' ? 4 : bill ? 2 : 1
  // An open bill replaces the rows about interest and term. `dailyRate` is a fraction: 0.002 is
  // shown as 0.2%.
  const list = bill
    ? [
        { label: 'Next repayment', value: naira(owedOn(bill)) },
        { label: 'Latest Loan Due Day', value: day(bill.dueAt) },
      ]
    : [
        { label: 'Daily interest', value: `${dailyRate * 100}%` },
        { label: 'Longest term', value: `${terms} months` },
      ]
  // The used amount is worked out as the limit minus what is available. The button loses its text
  // when the credit has expired and the status is 1. With an open loan it keeps "Borrow Now", and
  // `borrowDisabled` from `expiry` blocks it instead.
  return {
    creditUsageStatus: status,
    core: {
      upTitle: 'Available Limit',
      amount: shortNaira(available),
      bottomText: `Used ${shortNaira(limit - available)}`,
      list: [{ label: 'Total limit', value: shortNaira(limit) }, ...list],
      buttonText: status === 1 && validity.daysLeft < 0 ? '' : 'Borrow Now',
      jumpUrl: linkTo('LoanBorrowHome'),
    },
    common: {
      title: `Welcome, ${merchant.businessInfo.businessName ?? BASIC_STEP.businessName}`,
      subTitle: 'Your business credit is ready when you need it.',
      marqueeList: [
        'Repay on time to grow your limit.',
        'Interest counts only for the days on which you use the money.',
      ],
      cardInfoList: WAYS_TO_MORE,
      guide: GUIDE,
    },
    guarantorBoostStatus: guarantorStatus(),
    cardInfoTitle: 'Get a Higher Limit',
    bottomLink: bill
      ? { title: 'Repay my loan', jumpUrl: linkTo('LoanRepayHome') }
      : { title: 'Increase Record', jumpUrl: linkTo('BusinessLoanCreditLimitRecord') },
    ...expiry(),
  }
}

const CONSEQUENCES = [
  { title: 'Late fees grow', subTitle: 'A fee is added for each day of delay.', logo: icon('limit', 'FE5455') },
  {
    title: 'Your limit is frozen',
    subTitle: 'You cannot borrow until you have repaid.',
    logo: icon('padlock', 'FE5455'),
  },
  {
    title: 'Your credit record suffers',
    subTitle: 'Other lenders can see overdue loans.',
    logo: icon('flag', 'FE5455'),
  },
]

/**
 * Needs at least one current bill, because `Math.min` of nothing is Infinity; the handler ensures
 * this by checking for an overdue bill first. `daysUntil` is negative for a late bill, so the
 * smallest value belongs to the latest one: -6 and 24 give "6 days". The amount and the late fee
 * are sums over all current bills.
 */
function overdue() {
  const bills = currentBills(BUSINESS_LOAN)
  return {
    creditUsageStatus: 3,
    core: {
      upTitle: 'Overdue Amount',
      amount: naira(sum(bills, owedOn)),
      list: [
        { label: 'Days overdue', value: `${-Math.min(...bills.map(daysUntil))} days` },
        { label: 'Late fee', value: naira(sum(bills, ({ penalty }) => penalty)) },
      ],
      buttonText: 'Repay Now',
    },
    common: {
      title: 'Your loan is overdue',
      subTitle: 'Repay today to stop further late fees.',
      marqueeList: ['Repay only in the Kovalo app.'],
      overdueCollectionNotice: {
        title: 'Our collection team will call you',
        subTitle: 'Cannot pay it all? Talk to us first.',
        jumpUrl: '/main/echat',
      },
      guide: { title: 'What happens if you do not repay', guideList: CONSEQUENCES },
    },
  }
}

const ANTI_FRAUD = {
  display: true,
  bodyContents: ['Kovalo never asks you to pay before a loan.', 'Never share your PIN or a code with anyone.'],
}

/**
 * A prepared `usage.reply` comes first, so neither the loan book nor the account is read in that
 * case.
 */
export const handlers = [
  get(
    '/api/sme-bff-product/merchant/loan/credit/usage',
    () =>
      usage.reply ??
      ok({
        applyId: APPLY_ID,
        antiFraud: ANTI_FRAUD,
        ...(openBills(BUSINESS_LOAN).some(isOverdue) ? overdue() : healthy()),
      }),
  ),
]

/** A merchant with a saved address. With `dueInDays` they also have a loan. */
const credit = (
  { daysLeft = TERM_OF_CREDIT, ...state }: Partial<typeof usage & typeof validity>,
  dueInDays?: number,
  given?: () => unknown,
): Example => ({
  // `daysLeft` is split off because it belongs to `validity`, not to `usage`; when omitted it is
  // set to the full term. `dueInDays` is compared with undefined so that 0 also creates a loan,
  // and a negative number makes that loan overdue. `given` runs last and can therefore change the
  // finished state.
  given() {
    Object.assign(usage, state)
    Object.assign(validity, { daysLeft })
    Object.assign(merchant.businessInfo, CONTACT_STEP)
    if (dueInDays !== undefined) borrowed(BUSINESS_LOAN, 90_000_000, dueInDays)
    given?.()
  },
})

/**
 * Five days left lies within the 14 that make the reassessment visible. The refusal is stored as
 * the pre-check's, so the usage page itself loads normally.
 */
const refused = (preCheckRefusal: Reply) =>
  credit({ daysLeft: 5 }, 12, () => Object.assign(merchant, { preCheckRefusal }))

/**
 * `unavailable` passes undefined for the loan in order to reach the third argument. `expired` has
 * no loan and so shows no button text, while `lockPeriod` has one and keeps it. `noData` is a
 * successful reply with status 0, whereas `frozen` is a failed request and not the frozen account
 * of `unavailable`.
 */
export const examples: Examples = {
  BusinessLoanCreditUseInfo: {
    inUse: credit({}, 12),
    overdue: credit({}, -6),
    unavailable: credit({}, undefined, () => Object.assign(approvedAccount(), { standing: 'frozen' })),
    nearExpiry: credit({ daysLeft: 5 }, 12),
    expired: credit({ daysLeft: -2 }),
    lockPeriod: credit({ daysLeft: -2, isLocked: true }, 12),
    addressDiffers: refused(fail('50100053', 'You do not seem to be at your business address.')),
    notEligible: refused(fail('50100060', 'Your credit can be reassessed once you have repaid one loan.')),
    noData: credit({ reply: ok({ creditUsageStatus: 0 }) }),
    frozen: credit({ reply: fail('50100061', 'Your credit is frozen. Please contact customer service.') }),
  },
  BusinessLoanGuaranteeCreditLimitDetail: {
    default: credit({}, 12),
    nearExpiry: credit({ daysLeft: 5 }, 12),
    expired: credit({ daysLeft: -2 }),
  },
}
