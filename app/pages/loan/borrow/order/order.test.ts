/*
 * Checks how a typed amount is judged against several accounts, which plan is selected first, and
 * what reaches the order and the contract. The replies are small literals that go through
 * `groupsOf` before a plan is chosen, so the choice and the amount handling are tested together.
 * `toMatchObject` compares only the named fields, so a new field in a result does not break these
 * cases.
 */
import { expect, test } from 'vitest'
import type { RepaymentPlan } from '../service'
import { normalizeAmountInput, resolveManualAmountCardLoanItems } from './amounts'
import { agreementParamsOf, getOrderReq } from './order'
import { chooseVeltoPlan, formatDailyInterestPct, groupsOf, tenureOptionOf } from './plans'

/**
 * The last account has no card number and must not count: 2,010,000 is above all maxima although
 * this account would allow 9,000,000.
 */
const accounts = [
  { accountType: 7, cardNo: 'A', minLoanAmt: 50_000, maxLoanAmt: 504_567 },
  { accountType: 9, cardNo: 'B', minLoanAmt: 1_000_000, maxLoanAmt: 2_000_000 },
  { accountType: 9, maxLoanAmt: 9_000_000 },
]

// 500,000 already counts as the whole of A, whose maximum is 504,567. 700,000 lies between A's
// maximum and B's minimum and needs both cards.
test.each([
  [90_000, { errorType: 'below_all_min' }],
  [500_000, { valid: true, useBorrowAll: true }],
  [700_000, { valid: true, useBorrowAll: false, cardLoanItems: [{ cardNo: 'A' }, { cardNo: 'B' }] }],
  [2_010_000, { errorType: 'above_all_max' }],
])('the amount %i across accounts', (amount, verdict) =>
  expect(resolveManualAmountCardLoanItems(accounts, amount)).toMatchObject(verdict),
)

test.each([
  ['2,500.00', '2500'],
  ['₦00250', '250'],
  ['.5', ''],
])('%s is pasted as "%s"', (text, digits) => expect(normalizeAmountInput(text)).toBe(digits))

const group = (productSubId: number, ...plans: RepaymentPlan[]) => ({
  accountType: 7,
  productSubId,
  calcRepayPlanForFCAndCouponDTOS: plans,
})

// No previous plan or account is passed, so only the fallbacks run: proposed plans in order of
// product, then the first group with an open plan. In the last case group 1 is empty and the first
// plan of group 3 is locked, which leaves the one of 2 days.
test.each([
  ['terms come first', [group(1, { select: true, loanDays: 1 }), group(2, { select: true, loanDays: 2 })], 2],
  ['a group without a proposal is passed', [group(2, { loanDays: 1 }), group(1, { select: true, loanDays: 2 })], 2],
  ['without any, the first open plan', [group(1), group(3, { available: false }, { loanDays: 2 })], 2],
])('the first plan: %s', (_case, repayPlanAndCouponList, loanDays) =>
  expect(chooseVeltoPlan(groupsOf({ repayPlanAndCouponList }, 100))?.loanDays).toBe(loanDays),
)

test('a plan is for the amount that it names, in kobo or naira, otherwise for the one that was asked', () => {
  // The three plans cover a missing amount, one that matches in neither unit, and 1024.1, which
  // times 100 rounds to the 102,410 that was asked.
  const plansOf = group(1, {}, { loanAmount: 50 }, { loanAmount: 1024.1 })
  const [{ plans = [] } = {}] = groupsOf({ repayPlanAndCouponList: [plansOf] }, 102_410)
  expect(plans).toMatchObject([{ loanAmount: 102_410 }, { loanAmount: 50 }, { loanAmount: 102_410 }])
})

test('the contract of a plan in terms names no discount, but its order does', () => {
  const schedule = { term: 2, repaymentPlanList: [{ repaymentDate: 1 }, { repaymentDate: 2 }] }
  const plan = { ...schedule, productSubId: 2, reductionWay: 2, discountType: 2, discountRatio: 0.07 }
  const loan = { amount: 100, plan, accountType: 7, discount: { discountLimit: 9 } }
  expect(getOrderReq(loan, null)).toMatchObject({ repaymentDate: 2, couponDiscountInfo: 7, nominaValue: 9 })
  expect(agreementParamsOf(loan)?.contractInfo).toMatchObject({ largeLoanTerm: 2, couponDiscountInfo: null })
  // With product 1 on the same account the plan has no terms, so the term becomes null and the
  // discount of 0.07 appears as 7.
  expect(agreementParamsOf({ ...loan, plan: { ...plan, productSubId: 1 } })?.contractInfo).toMatchObject({
    largeLoanTerm: null,
    couponDiscountInfo: 7,
  })
})

test('what a tenure says of itself', () => {
  const plan = {
    loanDays: 90,
    loanTerm: 4,
    outstandingAmountSum: 100_001,
    repaymentPlanList: [{ outstandingAmount: 7 }],
  }
  // 90 days over 4 terms are 22.5, rounded to 23; 100,001 over 4 is 25,000.25, rounded to 25,000.
  expect(tenureOptionOf(plan)).toMatchObject({ daysPerTerm: 23, paymentPerTerm: 25_000 })
  expect(tenureOptionOf(plan, true).paymentPerTerm).toBe(7)
  // Only one trailing zero is dropped, so 1.00 becomes 1.0 and not 1.
  expect([0.0003, 0.002, 0.01].map(formatDailyInterestPct)).toEqual(['0.03', '0.2', '1.0'])
})
