import { getAmountWithCurrency, numToCents } from 'app/utils'
import { BELOW_MINIMUM_TEXT, MIN_REPAYMENT } from '../../repayment/constants'
import { billStatusOf, formatBillDateRange, getBillOutstandingAmount, totalOf, unpaidPartsOf } from '../model'
import type { CardBill } from '../service'

export const getRepaymentBillStatus = (bill: CardBill) => billStatusOf(bill, 'billed')

/** In which order a payment reaches the parts of a bill. */
const PAID_FIRST = ['overdueInterest', 'interest', 'serviceFee', 'principal'] as const

/** What `amount`, in minor units, pays of a bill, and what is left for the next. */
export function allocateRepayToBill(bill: CardBill, amount: number) {
  const breakdown = unpaidPartsOf(bill)
  let remaining = amount
  for (const part of PAID_FIRST) {
    breakdown[part] = Math.max(Math.min(remaining, breakdown[part]), 0)
    remaining -= breakdown[part]
  }
  return { breakdown, covered: totalOf(breakdown), remaining }
}

/** Spreads `repayAmount`, in naira, over the bills in their order. */
export function buildRepaymentBreakdownItems(bills: CardBill[] = [], repayAmount: number | string = 0) {
  let left = numToCents(repayAmount) ?? 0
  return bills.map(bill => {
    const { breakdown, covered, remaining } = allocateRepayToBill(bill, left)
    const total = getBillOutstandingAmount(bill)
    left = remaining
    return {
      id: String(bill.id ?? ''),
      dateRange: formatBillDateRange(bill),
      status: getRepaymentBillStatus(bill),
      totalAmount: total,
      coveredAmount: covered,
      coveredTotal: total,
      breakdown,
      remainingNotice: covered > 0 && covered < total ? total - covered : undefined,
    }
  })
}

/** Why an amount cannot be repaid, if it cannot. All that is owed always can. */
export function amountErrorOf(amount: number, unpaid: number) {
  if (amount > unpaid) return `The maximum repayment amount is ${getAmountWithCurrency(unpaid)}`
  return amount < MIN_REPAYMENT && amount !== unpaid ? BELOW_MINIMUM_TEXT : undefined
}

/** The amounts to pick from, the whole debt first. */
export function amountTagsOf(unpaid: number, [first]: CardBill[] = []) {
  const earliest = first ? getBillOutstandingAmount(first) : 0
  const isPart = earliest >= MIN_REPAYMENT && earliest < unpaid
  return [{ label: 'Full Amount', amount: unpaid }, ...(isPart ? [{ label: 'Earliest Bill', amount: earliest }] : [])]
}
