import { REPAYMENT_STATUS } from 'app/constants'
import { dataOf, type ResponseEnvelope, toastFailure } from 'app/request'
import { amountFormat, daysFromToday, formatLocalTime, is_num, sumOf, type Time, type Today } from 'app/utils'
import type { LoanCosts, LoanDetail, LoanTerm } from '../api/recordsService'
import { percentText } from '../shared/amounts'

export const toastRepayFailure = (error?: unknown) => toastFailure(error, 'Unknown error, please try again.')

/** The debt in a reply. Throws if the reply has no amount: that does not mean a debt of 0. */
export function debtOf<Debt extends { unpaidAmount?: number; totalUnpaidAmount?: number }>(
  reply: ResponseEnvelope<Debt>,
) {
  const debt = dataOf(reply)
  if ((debt.unpaidAmount ?? debt.totalUnpaidAmount) === undefined) throw new Error('The reply names no debt')
  return debt
}

/** The total of each cost, paid and unpaid. */
export const costsOf = (record: LoanCosts) => ({
  interest: sumOf(record.paidInterest, record.unpaidInterest),
  serviceFee: sumOf(record.paidServiceFee, record.unpaidServiceFee),
  penalty: sumOf(record.paidPenalty, record.unpaidPenalty),
})

/** A loan's figures as texts for its statement. For a financed phone, pass a `sign` that ends in a blank. */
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

/** The number of calendar days since then. */
export const daysSince = (time: number | undefined, today: Today) => Math.max(0, -(daysFromToday(time, today) ?? 0))

type TermState = 'paid' | 'overdue' | 'unpaid'

const STATES: Record<number, TermState> = {
  [REPAYMENT_STATUS.Unpaid]: 'unpaid',
  [REPAYMENT_STATUS.Overdue]: 'overdue',
  [REPAYMENT_STATUS['Paid Off']]: 'paid',
  [REPAYMENT_STATUS['Overdue Paid Off']]: 'paid',
}

/** A term with an unknown status counts as paid only if it has a settlement time. */
export const termStateOf = ({ repaymentStatus = 0, settlementTime }: LoanTerm): TermState =>
  STATES[repaymentStatus] ?? (settlementTime ? 'paid' : 'unpaid')

/** In a link every value is text: "false" must not repay everything. */
export const readRepayAllFlag = (flag: unknown) => flag === true || flag === 'true' || flag === 1 || flag === '1'

type LockTime = number | string | null | undefined

/** The time at which a financed phone locks, in ms. The back-end sends ms, seconds or a date text. */
export function parseLockDate(value: LockTime) {
  if (is_num(value)) return value > 1e12 ? value : value * 1000
  const local: Time = formatLocalTime(value, 'YYYY-MM-DDTHH:mm:ssZ')
  return local ? new Date(local).getTime() : undefined
}

/** Returns a text unchanged if it is not a date. */
export function formatLockDate(value: LockTime, withTime = false) {
  if (value == null || value === '') return undefined
  const time = parseLockDate(value)
  return time === undefined ? String(value) : formatLocalTime(time, withTime ? 'MMM D, h:mm A' : 'MMM D, YYYY')
}

export const formatLockLabel = (value: LockTime) => formatLockDate(parseLockDate(value), true) ?? ''
