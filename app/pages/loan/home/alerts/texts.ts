import { daysFromToday, formatLocalTime, numToCents, parseFiniteNumber, type Today, twoDigits } from 'app/utils'
import { palette } from 'design-kit'
import type { LoanHomePopUps } from '../../api/financeService'
import { figure } from './figures'
import type { InstallmentOpenPayload } from './openingPayloads'

/** The alerts look the same in the light and the dark theme. */
export const INK = {
  main: palette.navy,
  grey: palette.slate,
  teal: palette.teal,
  wash: '#EBFDFC',
  red: palette.red,
  orange: palette.orange,
  white: '#FFFFFF',
}

/** A fraction as a percentage without trailing zeros: 0.003 is "0.3%". */
export const percentOf = (ratio: number) => `${numToCents(ratio) ?? 0}%`

// The installment loan's terms

/** The server sends the daily rate as a fraction. A value from 1 on is already a percentage. */
export function loanRatioLabel({ interestRatio }: InstallmentOpenPayload) {
  const ratio = parseFiniteNumber(interestRatio)
  if (ratio === undefined) return '0.3%'
  return `${Number((ratio > 0 && ratio < 1 ? ratio * 100 : ratio).toFixed(2))}%`
}

export const loanPeriodsLabel = ({ maxLoanDays, term, termSpan }: InstallmentOpenPayload) =>
  String(parseFiniteNumber(maxLoanDays) ?? figure(term) * figure(termSpan))

const termUnit = ({ termSpanUnit }: InstallmentOpenPayload) => (termSpanUnit === 'D' ? 'days' : 'month')

/** If the back-end has no number of days, the payload contains the length of all terms, in their own unit. */
export function periodUnit(payload: InstallmentOpenPayload) {
  const { maxLoanDays, term, termSpan } = payload
  const isDays = maxLoanDays !== undefined && maxLoanDays !== figure(term, 1) * figure(termSpan)
  return isDays ? 'days' : termUnit(payload)
}

export function termsDetailLabel(payload: InstallmentOpenPayload) {
  const { term, termSpan } = payload
  return term == null || termSpan == null ? undefined : `${term} Terms, ${termSpan} ${termUnit(payload)}/term`
}

// Coupons and reminders to repay

export const resolveCouponGuideFlags = (type: string) => ({
  isCoupon: type === 'calcReturnSendCoupon' || type === 'cashMarketingRepayCoupon',
  isRepay: type !== 'calcReturnSendCoupon',
  isNotifyA: type === 'cashMarketingNotifyOnlyA',
})
type GuideFlags = ReturnType<typeof resolveCouponGuideFlags>

export function promotionOf(pop: LoanHomePopUps, { isCoupon, isRepay, isNotifyA }: GuideFlags) {
  if (isCoupon) return isRepay ? pop.cashMarketingRepayCouponData : undefined
  return isNotifyA ? pop.cashMarketingNotifyOnlyAData : pop.cashMarketingNotifyOnlyBData
}

export function resolveGuideAmounts(pop: LoanHomePopUps, flags: GuideFlags) {
  const promotion = promotionOf(pop, flags)
  const ofPromotion = flags.isCoupon
    ? [promotion?.couponDiscountAmount]
    : [promotion?.amountToBeRepaid, promotion?.mayBeIncreaseAmount]
  const [amount, most] = flags.isRepay ? ofPromotion : [pop.couponDto?.nominaValue, pop.couponDto?.maxReduceValue]
  return {
    amount: figure(amount),
    maxReduceAmount: figure(most),
    overdueDays: figure(promotion?.overdueDays),
    fee: figure(promotion?.overdueFee),
    timestamp: figure(promotion?.repaymentDate),
    buttonTitle: flags.isRepay ? 'Repay Now' : 'Borrow',
  }
}

/** The text about a due date; empty once it has passed. */
export function getDayInfo(timestamp: number | undefined, today: Today) {
  const days = daysFromToday(timestamp, today)
  if (days === undefined || days < 0) return undefined
  const text = `Due Date ${formatLocalTime(timestamp, 'MMM DD')}`
  if (days > 3) return { color: INK.teal, text }
  if (days === 0) return { color: INK.red, text: `${text} (Today)` }
  return { color: INK.orange, text: `${text} (in ${days} ${days > 1 ? 'Days' : 'Day'})` }
}

export const stripCurrencySymbol = (text: string) => text.replace(/^₦ ?/, '')

// Countdowns

export function splitSeconds(seconds: number) {
  const total = Math.max(seconds, 0)
  return { hour: Math.floor(total / 3600), min: Math.floor((total % 3600) / 60), sec: total % 60 }
}

export const pad2 = twoDigits
