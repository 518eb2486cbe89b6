import { getAmountWithCurrency, numToCents } from 'app/utils'
import { BELOW_MINIMUM_TEXT, MIN_REPAYMENT } from '../../repayment/constants'
import { billStatusOf, formatBillDateRange, getBillOutstandingAmount, totalOf, unpaidPartsOf } from '../model'
import type { CardBill } from '../service'

export const getRepaymentBillStatus = (bill: CardBill) => billStatusOf(bill, 'billed')

/** A payment settles the parts of a bill in this order. */
const PAID_FIRST = ['overdueInterest', 'interest', 'serviceFee', 'principal'] as const

/** Which parts of a bill `amount` pays, in minor units, and how much remains for the next bill. */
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

/** The error of an amount, if any. Repaying the whole debt is always allowed. */
export function amountErrorOf(amount: number, unpaid: number) {
  if (amount > unpaid) return `The maximum repayment amount is ${getAmountWithCurrency(unpaid)}`
  return amount < MIN_REPAYMENT && amount !== unpaid ? BELOW_MINIMUM_TEXT : undefined
}

/** Amounts to choose from, starting with the whole debt. */
export function amountTagsOf(unpaid: number, [first]: CardBill[] = []) {
  const earliest = first ? getBillOutstandingAmount(first) : 0
  const isPart = earliest >= MIN_REPAYMENT && earliest < unpaid
  return [{ label: 'Full Amount', amount: unpaid }, ...(isPart ? [{ label: 'Earliest Bill', amount: earliest }] : [])]
}
