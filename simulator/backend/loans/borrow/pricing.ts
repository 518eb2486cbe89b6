/*
 * Prices an amount on an account for the borrow screens and for the examples of orders.
 * priceGroups checks the amount and asks pricePlan for each tenure of each product. pricePlan
 * takes the bills from the book, lets discountOn choose one discount, and takes it off the first
 * bill. The coupons are shared state: couponFor reads them, and a paid order removes the one it
 * used.
 */
import { ACCOUNT_TYPE, PRODUCT_TYPE } from 'app/constants'
import type { BorrowCoupon, DiscountWish, PlanGroup, RepaymentPlan } from 'app/pages/loan/borrow/service'
import { DAY } from 'app/utils'
import { sum } from '../../lists'
import { remember } from '../../reply'
import { type Account, availableOn, priceBills } from '../book'
import { RECEIVING_ACCOUNT, STAMP_DUTY_TEXT } from '../records'

// The price of an amount on an account. Amounts are minor units.

const { CASH_LOAN, INSTALLMENT_LOAN, BUSINESS_LOAN } = ACCOUNT_TYPE
const { CASH, INSTALLMENT, SHORT_CASH } = PRODUCT_TYPE

/**
 * A tenth of the interest, capped: the cap is reached at an interest of 10,000,000.
 */
export const BORROW_ALL = { ratio: 0.1, limit: 1_000_000 }

/**
 * The extra fields are spread last, so a coupon can have its own dates. CP303 does so, and cannot
 * be used for another six days.
 */
const coupon = (couponId: string, couponName: string, more: BorrowCoupon): BorrowCoupon => ({
  couponId,
  couponName,
  startTime: Date.now() - 3 * DAY,
  endTime: Date.now() + 18 * DAY,
  ...more,
})

export const offers = remember(() => ({
  coupons: [
    coupon('CP301', 'Welcome back', { discountType: 1, couponDiscountInfo: 3, nominaValue: 300_000 }),
    coupon('CP302', 'Loyal borrower', {
      discountType: 2,
      couponDiscountInfo: 15,
      nominaValue: 500_000,
      limitAmt: 2_000_000,
    }),
    coupon('CP303', 'New month deal', {
      discountType: 2,
      couponDiscountInfo: 25,
      nominaValue: 400_000,
      startTime: Date.now() + 6 * DAY,
    }),
  ],
  hasBorrowAllDiscount: true,
}))

/**
 * The lower bound for plans, standings and better offers alike, so a change here moves them
 * together.
 */
export const leastOn = ({ accountType }: Account) =>
  accountType === BUSINESS_LOAN ? 5_000_000 : accountType === INSTALLMENT_LOAN ? 1_000_000 : 50_000

/**
 * Rounds down to a multiple of 10,000: with 3,456,789 available the full amount is 3,450,000.
 */
const mostOn = (account: Account) => Math.floor(availableOn(account) / 10_000) * 10_000

/**
 * A length, with marks that pricePlan copies into the plan.
 */
type Tenure = { terms: number; termDays: number } & Pick<RepaymentPlan, 'select' | 'available' | 'tag'>

const inMonths = (terms: number, more?: Partial<Tenure>): Tenure => ({ terms, termDays: 30, ...more })

/** The products of each type of account, and their tenures. */
export const PRODUCTS: Record<number, [productSubId: number, tenures: Tenure[]][]> = {
  [CASH_LOAN]: [
    [CASH, [{ terms: 1, termDays: 14 }, { terms: 1, termDays: 21 }, inMonths(1, { select: true })]],
    [INSTALLMENT, [inMonths(2, { select: true }), inMonths(3), inMonths(4, { available: false })]],
  ],
  [INSTALLMENT_LOAN]: [
    [
      SHORT_CASH,
      [
        inMonths(1),
        inMonths(2),
        inMonths(3, { select: true, tag: 'Popular' }),
        inMonths(4),
        inMonths(6, { available: false }),
      ],
    ],
  ],
  [BUSINESS_LOAN]: [[CASH, [inMonths(2), inMonths(3, { select: true }), inMonths(6)]]],
}

/** If the request does not mention coupons, the first valid one is applied. */
function couponFor(amount: number, { ifUseCoupon, couponId }: Partial<DiscountWish>) {
  // Only an explicit false turns coupons off; a missing flag leaves them on.
  if (ifUseCoupon === false) return undefined
  // Takes the first match in list order, not the best one. A named coupon must still meet its
  // minimum: CP302 gives nothing for 1,000,000, because it needs 2,000,000.
  return offers.coupons.find(
    one =>
      amount >= (one.limitAmt ?? 0) && Number(one.startTime) <= Date.now() && (!couponId || one.couponId === couponId),
  )
}

/**
 * Chooses at most one discount. Borrowing the full amount on request comes before the coupons, and
 * the two are never added up.
 */
function discountOn(account: Account, amount: number, interest: number, wish: Partial<DiscountWish>): RepaymentPlan {
  // The amount must equal the rounded maximum exactly; a smaller one falls through to the coupons.
  if (wish.ifUseBorrowAllDiscount && amount === mostOn(account)) {
    const discountInterestSum = Math.min(Math.round(interest * BORROW_ALL.ratio), BORROW_ALL.limit)
    return { reductionWay: 2, discountType: 2, discountRatio: BORROW_ALL.ratio, discountInterestSum }
  }
  const applied = couponFor(amount, wish)
  if (!applied) return { reductionWay: 0 }
  const { discountType, couponDiscountInfo = 0, nominaValue = 0 } = applied
  // Type 1 gives days free of interest, the other a percentage of it. Three days on 4,000,000 at
  // 0.005 a day are worth 60,000; 15 percent of 400,000 interest is also 60,000.
  const worth = couponDiscountInfo * (discountType === 1 ? amount * account.dailyRate : interest / 100)
  // The nominal value is the cap: with 300,000, a worth of 450,000 still gives 300,000.
  const actualDiscountAmount = Math.min(Math.round(worth), nominaValue)
  return { reductionWay: 1, discountType: Number(discountType), coupon: { ...applied, actualDiscountAmount } }
}

/**
 * The two kinds of discount keep their amount in different fields. This reads either, and gives 0
 * if there is none.
 */
const discountOf = (plan: RepaymentPlan) => plan.discountInterestSum ?? plan.coupon?.actualDiscountAmount ?? 0

/**
 * Builds one plan as the screens show it. The amount is not checked here, so callers have to keep
 * it within the limits of the account.
 */
export function pricePlan(
  account: Account,
  amount: number,
  tenure: Tenure,
  wish: Partial<DiscountWish>,
): RepaymentPlan {
  const { terms, termDays, ...marks } = tenure
  const { accountType, dailyRate } = account
  const bills = priceBills(account, amount, { terms, termDays })
  const interest = sum(bills, bill => bill.interest)
  const discount = discountOn(account, amount, interest, wish)
  const repaymentPlanList = bills.map((bill, index) => {
    // The whole discount comes off the first bill. Interest of 120,000 and 80,000 with 60,000 off
    // becomes 60,000 and 80,000.
    const own = bill.interest - (index ? 0 : discountOf(discount))
    const { dueAt: repaymentDate, principal, fee: serviceFee } = bill
    return { repaymentDate, principal, interest: own, serviceFee, outstandingAmount: principal + own + serviceFee }
  })
  const total = sum(repaymentPlanList, row => row.outstandingAmount)
  const loanDays = terms * termDays
  // Spreads 80 percent of the discounted total over the days of the loan, rounded to whole
  // hundreds. A total of 90,000,000 over 90 days gives 800,000 daily or 5,600,000 weekly.
  const early = (earlyDeductType: number, days: number) => ({
    earlyDeductType,
    earlyDeductRatio: 0.8,
    earlyDeductAmount: Math.round((total * 0.8 * days) / loanDays / 100) * 100,
  })
  // The marks of the tenure follow the defaults and so override them. The field interest is that
  // of one day, while interestSum is that of the whole loan after the discount.
  return {
    ...{ select: false, available: true, ...marks, ...discount },
    ...{ loanAmount: amount, loanDays, loanTerm: terms, term: terms, termSpan: termDays, termSpanUnit: 'D' },
    repaymentPlanList,
    repaymentDate: repaymentPlanList.at(-1)?.repaymentDate,
    outstandingAmountSum: total,
    interestSum: interest - discountOf(discount),
    interest: Math.round(amount * dailyRate),
    interestRatio: dailyRate,
    originInterestRatio: dailyRate,
    penaltyRatio: 0.01,
    ...payoutChargesOn(accountType, amount),
    stampDutyText: STAMP_DUTY_TEXT,
    loanAccount: RECEIVING_ACCOUNT,
    ...(accountType === BUSINESS_LOAN && { earlyDeductInfo: [early(1, 1), early(2, 7)] }),
  }
}

/**
 * Also used when a loan is paid out, so its terms repeat the charges of the plan. For 6,000,000
 * they are 60,000 and 5000; a cash loan has no management fee, but still has the duty from
 * 1,000,000.
 */
export const payoutChargesOn = (accountType: number, amount: number) => ({
  managementFeeSum: accountType === CASH_LOAN ? 0 : Math.round(amount * 0.01),
  stampDuty: amount >= 1_000_000 ? 5000 : 0,
})

/** Returns no plans for an amount that the account does not lend. */
export function priceGroups(account: Account, amount: number, wish: Partial<DiscountWish>): PlanGroup[] {
  // Both bounds are included: the minimum and the full available amount can be borrowed.
  if (amount < leastOn(account) || amount > availableOn(account)) return []
  // An account type without products gives an empty list.
  return (PRODUCTS[account.accountType] ?? []).map(([productSubId, tenures]) => ({
    accountType: account.accountType,
    productSubId,
    calcRepayPlanForFCAndCouponDTOS: tenures.map(tenure => ({
      productSubId,
      ...pricePlan(account, amount, tenure, wish),
    })),
  }))
}
