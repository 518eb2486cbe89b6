import { REPAYMENT_STATUS } from 'app/constants'
import { decimalToCents, numToYuan, readDecimal, sumOf } from 'app/utils'
import { runningWaiverOf } from '../../waiver'
import { BELOW_MINIMUM_TEXT, MIN_REPAYMENT } from '../constants'
import type { Debts, RepayData, StampDuty } from '../service'

export const isBelowMinimum = (amount: number) => amount > 0 && amount < MIN_REPAYMENT

export const proposedAmount = (info: RepayData, repaysAll: boolean) =>
  (repaysAll ? info.totalUnpaidAmount : info.unpaidAmount) ?? 0

interface Terms {
  info: RepayData
  isPhone: boolean
  hasWaiver: boolean
  /** The debt is less than the minimum repayment. */
  owesLittle: boolean
}

/**
 * Whether the typed naira can be paid. Before its last term a loan accepts up to the current period's amount, or
 * exactly the whole debt. A financed phone and a loan with a waiver accept any amount up to the whole debt.
 */
export function judgeAmount(text: string, terms: Terms): { isLegal: boolean; error?: string } {
  const { info, isPhone, hasWaiver, owesLittle } = terms
  const { unpaidAmount: current = 0, totalUnpaidAmount: total = current } = info
  if (!readDecimal(text)) return { isLegal: false }
  const amount = decimalToCents(text)
  const ceiling = hasWaiver || isPhone || amount === total ? total : Math.min(current, total)
  if (amount > ceiling) return { isLegal: false, error: `Exceed outstanding amount ₦${numToYuan(ceiling)}` }
  return amount >= MIN_REPAYMENT || owesLittle ? { isLegal: true } : { isLegal: false, error: BELOW_MINIMUM_TEXT }
}

/** The parts of a payment: first the late fee, then interest and service fee. The rest is principal. */
export function allocate(amount: number, info: RepayData) {
  if (amount === info.totalUnpaidAmount) {
    return {
      principal: info.totalUnpaidPrincipal,
      interest: info.totalUnpaidInterest,
      serviceFee: info.totalUnpaidServiceFee,
      penalty: info.totalUnpaidPenalty,
    }
  }
  const penalty = Math.min(amount, info.unpaidPenalty ?? 0)
  const interest = Math.min(amount - penalty, info.unpaidInterest ?? 0)
  const serviceFee = Math.min(amount - penalty - interest, info.unpaidServiceFee ?? 0)
  return { principal: amount - penalty - interest - serviceFee, interest, serviceFee, penalty }
}

const less = (owed: number | undefined, part = 0) => owed && owed - part

/**
 * The debt after a partial waiver. If the amount due is the offer's original amount, it still includes the waived part.
 * Any other amount stays as it is: with two bills due, the member would pay too little.
 */
export function lessWaived(info: RepayData): RepayData {
  const offer = runningWaiverOf(info)
  if (offer?.waiverType !== 'PARTIAL' || offer.originalOutstandingAmount !== info.unpaidAmount) return info
  const waived = info.unpaidAmount - offer.currentOutstandingAmount
  if (waived <= 0) return info
  const { principal, interest, serviceFee, penalty } = allocate(waived, info)
  return {
    ...info,
    unpaidAmount: offer.currentOutstandingAmount,
    unpaidPrincipal: less(info.unpaidPrincipal, principal),
    unpaidInterest: less(info.unpaidInterest, interest),
    unpaidServiceFee: less(info.unpaidServiceFee, serviceFee),
    unpaidPenalty: less(info.unpaidPenalty, penalty),
    totalUnpaidAmount: less(info.totalUnpaidAmount, waived),
    totalUnpaidPrincipal: less(info.totalUnpaidPrincipal, principal),
    totalUnpaidInterest: less(info.totalUnpaidInterest, interest),
    totalUnpaidServiceFee: less(info.totalUnpaidServiceFee, serviceFee),
    totalUnpaidPenalty: less(info.totalUnpaidPenalty, penalty),
    // The terms would no longer add up to the total.
    repaymentPlanBOList: undefined,
  }
}

function sumsOf(terms: Debts[]) {
  if (!terms.length) return undefined
  const sum = (field: keyof Debts) => sumOf(...terms.map(term => term[field]))
  const parts = {
    principal: sum('unpaidPrincipal'),
    interest: sum('unpaidInterest'),
    serviceFee: sum('unpaidServiceFee'),
    penalty: sum('unpaidPenalty'),
  }
  return { ...parts, total: sumOf(...Object.values(parts)) }
}

export function splitPeriods({ repaymentPlanBOList: terms = [] }: RepayData) {
  const overdue = terms.filter(term => term.repaymentStatus === REPAYMENT_STATUS.Overdue)
  return { current: sumsOf(terms.filter(term => !overdue.includes(term))), overdue: sumsOf(overdue) }
}

/** Splits the note into plain and highlighted parts; `start` identifies them. */
export function stampDutySegments({ promptText: text = '', highlightRanges = [] }: StampDuty) {
  const ranges = highlightRanges.filter(
    ({ startIndex = -1, endIndex = 0 }) => startIndex >= 0 && endIndex > startIndex && endIndex <= text.length,
  )
  const segments: { start: number; text: string; isHighlighted: boolean }[] = []
  text.split('').forEach((unit, index) => {
    const isHighlighted = ranges.some(({ startIndex = 0, endIndex = 0 }) => index + 1 >= startIndex && index < endIndex)
    const last = segments.at(-1)
    if (last?.isHighlighted === isHighlighted) last.text += unit
    else segments.push({ start: index, text: unit, isHighlighted })
  })
  return segments
}
