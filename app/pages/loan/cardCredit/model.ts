/*
 * Derives a bill's status, dates, amounts and percentages. The status functions yield keys of
 * `BILL_STATUS`, which supplies label and colour. Amounts stay in minor units until `owedText`
 * formats them.
 */
import { formatLocalTime, obtainDayInMonth } from 'app/utils'
import { palette } from 'design-kit'
import { amountText } from '../shared/amounts'
import { KovaloCardBillDebtStatus, KovaloCardBillIssueStatus } from './constants'
import type { CardBill } from './service'

/** Reads a bill, in the same way for all screens of the credit line. */

export const BILL_STATUS = {
  ongoing: { label: 'Ongoing', color: palette.green },
  overdue: { label: 'Overdue', color: palette.red },
  billed: { label: 'Billed', color: palette.orange },
  settled: { label: 'Settled', color: palette.grey },
  none: { label: '', color: '' },
}
export type BillStatus = keyof typeof BILL_STATUS

/**
 * An overdue debt outranks the issue status, so a bill that is both overdue and unbilled is
 * "overdue". The caller picks the answer for an unknown issue status.
 */
export function billStatusOf({ stauts, billStatus }: CardBill, whenUnknown: 'none' | 'billed'): BillStatus {
  if (stauts === KovaloCardBillDebtStatus.OVERDUE) return 'overdue'
  if (billStatus === KovaloCardBillIssueStatus.UNBILLED) return 'ongoing'
  return billStatus === KovaloCardBillIssueStatus.BILLED ? 'billed' : whenUnknown
}

/** For screens that also show past bills. */
export const recordStatusOf = (bill: CardBill) =>
  bill.stauts === KovaloCardBillDebtStatus.SETTLED ? 'settled' : billStatusOf(bill, 'none')

/** "Mar 5th, 2025"; nothing for a missing time. */
export function formatBillDay(time: number | undefined, withYear = true) {
  if (!time) return ''
  const day = `${formatLocalTime(time, 'MMM')} ${obtainDayInMonth(Number(formatLocalTime(time, 'D')))}`
  return withYear ? `${day}, ${formatLocalTime(time, 'YYYY')}` : day
}

export function formatBillDateRange({ beginTimeStamp, endTimeStamp }: CardBill) {
  // Years appear on both ends or on neither: "Dec 20th, 2024 - Jan 19th, 2025", but "Mar 5th - Apr
  // 4th".
  const spansYears = formatLocalTime(beginTimeStamp, 'YYYY') !== formatLocalTime(endTimeStamp, 'YYYY')
  return [beginTimeStamp, endTimeStamp].map(time => formatBillDay(time, spansYears) || '--').join(' - ')
}

/** In minor units. */
export interface Breakdown {
  principal: number
  serviceFee: number
  interest: number
  overdueInterest: number
}

/**
 * Returns a new object on each call, which `allocateRepayToBill` relies on when it overwrites the
 * parts.
 */
export const unpaidPartsOf = (bill: CardBill): Breakdown => ({
  principal: bill.unpaidPrincipal ?? 0,
  serviceFee: bill.unpaidServiceFee ?? 0,
  interest: bill.unpaidInterest ?? 0,
  overdueInterest: bill.unpaidPenalty ?? 0,
})

export const totalOf = (parts: Breakdown) => parts.principal + parts.serviceFee + parts.interest + parts.overdueInterest

export function getBillOutstandingAmount(bill: CardBill) {
  const { outstandingAmount = 0 } = bill
  // A missing or zero total is replaced by the sum of the unpaid parts.
  return outstandingAmount > 0 ? outstandingAmount : totalOf(unpaidPartsOf(bill))
}

/** What is owed on a bill; "--" if the reply does not tell. */
export const owedText = (bill: CardBill) => amountText(getBillOutstandingAmount(bill) || bill.outstandingAmount)

/** A whole percentage. Only a complete part is 100. */
export function percentOf(part = 0, whole = 0) {
  // A whole of 0 gives 0 instead of a division by zero, and an overpaid part stops at 100.
  const exact = whole > 0 ? Math.min(Math.max((part * 100) / whole, 0), 100) : 0
  // 995 of 1000 is 99.5, which rounding would show as 100; it becomes 99.
  return exact > 99 ? Math.floor(exact) : Math.round(exact)
}

/** A fraction as "0.05%"; "--" for none. */
export function formatRate(rate = 0) {
  const percent = rate * 100
  // `Number` drops trailing zeros, so 0.001 reads "0.1%" and not "0.10%".
  return Number.isFinite(percent) && percent > 0 ? `${Number(percent.toFixed(2))}%` : '--'
}

export const formatRecordTime = (time?: number) => formatLocalTime(time, 'HH:mm, MMM DD, YYYY')
