import { REPAY_FLAG } from 'app/constants'
import {
  accMul,
  amountFormat,
  decimalToCents,
  formatLocalTime,
  isToday,
  isYesterday,
  numberFmt,
  payableNaira,
  sumOf,
  type Time,
  type Today,
} from 'app/utils'
import { percentText } from '../../shared/amounts'
import { costsOf } from '../model'
import type { MobileInstallmentRepaymentInfo as Info, MobileInstallmentLoanDetail } from './service'

// Days of use

/** From this many days of arrears on, only one day is selected at first. */
const LONG_OVERDUE = 15

export const isLocked = (info?: Info) => info?.overDueStatus === 1

/** The route parameter takes precedence. */
export function resolveOverdueDays(info: Info | undefined, routeOverdueDays?: number | string | null) {
  if (routeOverdueDays != null && !Number.isNaN(Number(routeOverdueDays))) return Number(routeOverdueDays)
  return isLocked(info) ? (info?.lockDay ?? 0) : 0
}

export const resolveDefaultUnlockDays = (overdueDays: number) => (overdueDays >= LONG_OVERDUE ? 1 : 7)

export const resolveThreeDayUnlockCents = (unpaidCents: number, dayRepayCents: number) =>
  unpaidCents + 2 * dayRepayCents

export const shouldShowKeepActiveModal = (overdueDays: number, unlockDay: number) =>
  overdueDays > 0 && overdueDays < LONG_OVERDUE && unlockDay === 1

/** An amount in minor units as whole naira, rounded up, in digits. */
export const toWholeNaira = (cents: number) => String(payableNaira(cents))

export const toRepayAmountCents = (naira: string) => (decimalToCents(naira) > 0 ? decimalToCents(naira) : undefined)

/** The whole naira that pay everything may exceed the debt by some kobo. */
export const exceedsTotalUnpaid = (amountNaira: string, totalUnpaidCents?: number) =>
  totalUnpaidCents !== undefined && decimalToCents(amountNaira) > payableNaira(totalUnpaidCents) * 100

export const formatAmountLabel = (value?: string | number) => numberFmt(Math.round(Number(value)), 0)

export const formatNairaLabel = (value?: string | number) => `₦${formatAmountLabel(value)}`

export const dayCount = (days: number) => `${days} ${days > 1 ? 'Days' : 'Day'}`

/** The number of days that the whole debt would pay for. */
export const daysOwed = ({ totalUnpaidAmount = 0, dayRepayAmount }: Info) =>
  dayRepayAmount ? Math.ceil(totalUnpaidAmount / dayRepayAmount) : 0

// The temporary unlock

const MOST_TEMP_UNLOCK_DAYS = 10

export function calcTempUnlockDays(amountNaira: string, { tempUnlock, dayRepayAmount }: Info) {
  if (tempUnlock !== 1 || !dayRepayAmount) return undefined
  const days = Math.min(Math.floor(decimalToCents(amountNaira) / dayRepayAmount), MOST_TEMP_UNLOCK_DAYS)
  return days >= 1 ? days : undefined
}

export const mostTempUnlockDays = (info: Info) => Math.min(MOST_TEMP_UNLOCK_DAYS, daysOwed(info))

/**
 * The price of `count` days, in naira. In the last term the highest count pays off the term, or the loan if little is
 * left.
 */
export function recalculateRepayAmount(count: number, info: Info) {
  const { totalUnpaidAmount: total = 0, repayPlanAmount = 0, dayRepayAmount = 0, loanTermSpanUnit: unit } = info
  const naira = (amount: number) => amountFormat(Math.min(amount, total), 2, false)
  if (!info.lastTerm || count !== mostTempUnlockDays(info)) return naira(count * dayRepayAmount)
  const isLittleLeft = (unit === REPAY_FLAG.WEEK && count < 7) || (unit === REPAY_FLAG.MONTH && count < 4)
  return naira(isLittleLeft ? total : repayPlanAmount)
}

// The loan and its history

export function feesOf(loan: MobileInstallmentLoanDetail) {
  const { interest, serviceFee } = costsOf(loan)
  const processingFee = sumOf(loan.managementFee, loan.membershipFee)
  return {
    loanAmount: amountFormat(loan.loanAmount),
    /** The interest. */
    serviceFee: amountFormat(interest),
    /** Both in percent. */
    interestRatio: accMul(loan.interestRatio, 100),
    serviceFeeRatio: accMul(loan.serviceFeeRatio, 100),
    /** The management fee. */
    emiFee: amountFormat(serviceFee),
    reschedulingFee: amountFormat(sumOf(loan.unPaidReschedulingFee, loan.paidReschedulingFee)),
    coupon: amountFormat(loan.discountInterestSum),
    total: amountFormat(loan.totalAmount),
    downPayment: amountFormat(loan.downPayment),
    processingFee: amountFormat(processingFee),
    guaranteeDepositFee: amountFormat(loan.guaranteeDepositFee),
    /** The payments at the purchase. */
    oneSiteTotal: amountFormat(sumOf(loan.downPayment, processingFee, loan.guaranteeDepositFee)),
    mobilePrice: amountFormat(loan.orderAmount),
  }
}

/** The dialog about the management fee ("service"), or about the interest. */
export function describeFee(kind: string, loan: MobileInstallmentLoanDetail) {
  if (kind !== 'service') {
    return { title: 'Interest Description', content: loan.interestPrompt?.split(/\\n\\n|\n\n/) ?? [] }
  }
  const [most, least] = [loan.maxServiceFee, loan.minServiceFee].map(fee => amountFormat(fee, 0))
  return {
    title: 'Management Fee Description',
    content: `It shall be charged according to the borrowing amount * ${percentText(loan.serviceFeeRate)}, with the maximum of ₦${most}, and the minimum of ₦${least}`,
  }
}

export const formatPaidAt = (time: Time, withAt = false) =>
  formatLocalTime(time, withAt ? 'MMM D, YYYY, [at] h:mm A' : 'MMM D, YYYY, h:mm A')

export function formatTransactionTime(time: Time, today: Today = Date.now()) {
  const day = isToday(time, today) ? '[Today], ' : isYesterday(time, today) ? '[Yesterday], ' : 'MMM DD, YYYY,'
  return formatLocalTime(time, `${day}hh:mm A`)
}

// The virtual account

export const normalizeVirtualAccountNo = (value?: string | number | null) => String(value ?? '').replace(/\s/g, '')

export function formatVirtualAccountNo(value?: string | number | null) {
  const digits = normalizeVirtualAccountNo(value)
  return [digits.slice(0, 4), digits.slice(4, 7), digits.slice(7)].filter(Boolean).join(' ') || '-'
}

export const displayVirtualAccountLabel = (value?: string | null) => value?.trim() || '-'
