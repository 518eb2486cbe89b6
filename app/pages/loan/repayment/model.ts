import { REPAYMENT_STATUS } from 'app/constants'
import { amountFormat, DAY, formatLocalTime, is_num, nn_num, type Time } from 'app/utils'
import type { LoanCosts, LoanDetail } from '../api/recordsService'
import { percentText } from '../shared/amounts'

/** The sum of amounts in minor units; one that is missing counts as 0. */
export const sumOf = (...amounts: (number | undefined)[]) =>
  amounts.reduce<number>((sum, amount) => sum + nn_num(amount), 0)

/** What was paid of each cost, and what is still due, together. */
export const costsOf = (record: LoanCosts) => ({
  interest: sumOf(record.paidInterest, record.unpaidInterest),
  serviceFee: sumOf(record.paidServiceFee, record.unpaidServiceFee),
  penalty: sumOf(record.paidPenalty, record.unpaidPenalty),
})

/** A loan's figures as its statement writes them. That of a financed phone has a blank behind the sign. */
export function statementTexts(loan: LoanDetail, sign = '₦') {
  const { interest, serviceFee, penalty } = costsOf(loan)
  const days = [loan.loanStartDate, loan.loanEndDate].map(day => formatLocalTime(day, 'MMM DD,YYYY'))
  return {
    loanAmount: `₦${amountFormat(loan.loanAmount)}`,
    interest: sign + amountFormat(interest),
    serviceFee: sign + amountFormat(serviceFee),
    penalty: sign + amountFormat(penalty),
    coupon: `- ${sign}${amountFormat(loan.discountInterestSum)}`,
    receivingAccount: loan.loanAccount,
    startAndEndTime: days.filter(Boolean).join(' - '),
    loanDays: loan.loanDays === undefined ? '' : `${loan.loanDays} Days`,
    dailyInterestFee: percentText(loan.interestRatio),
  }
}

/** Whole periods of 24 hours that have passed. */
export const daysSince = (time?: number) => (time ? Math.trunc((Date.now() - new Date(time).getTime()) / DAY) : 0)

type TermState = 'paid' | 'overdue' | 'unpaid'

export const termStateOf = (status?: number): TermState =>
  status === REPAYMENT_STATUS.Overdue ? 'overdue' : status === REPAYMENT_STATUS.Unpaid ? 'unpaid' : 'paid'

/** A link can only carry texts: "false" must not repay everything. */
export const readRepayAllFlag = (flag: unknown) => flag === true || flag === 'true' || flag === 1 || flag === '1'

type LockTime = number | string | null | undefined

/** When a financed phone locks, in ms. The back-end sends ms, seconds or a date text. */
export function parseLockDate(value: LockTime) {
  if (is_num(value)) return value > 1e12 ? value : value * 1000
  const local: Time = formatLocalTime(value, 'YYYY-MM-DDTHH:mm:ssZ')
  return local ? new Date(local).getTime() : undefined
}

/** A text that is no date stays as it is. */
export function formatLockDate(value: LockTime, withTime = false) {
  if (value == null || value === '') return undefined
  const time = parseLockDate(value)
  return time === undefined ? String(value) : formatLocalTime(time, withTime ? 'MMM D, h:mm A' : 'MMM D, YYYY')
}

export const formatLockLabel = (value: LockTime) => formatLockDate(parseLockDate(value), true) ?? ''
