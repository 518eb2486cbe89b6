import { SaveFrequency } from 'app/components/savings'
import { savingFrequencyType, UNLIMITED } from 'app/constants'
import { amountFormat, formatLocalTime, getDayWithCode, numToCents, obtainDayInMonth, twoDigits } from 'app/utils'
import dayjs from 'dayjs'
import type { AutoSavePlan, InterestProjection } from './service'

/** A fraction as a number in per cent: 0.005 is 0.5. */
export const percentOf = (rate: number | undefined) => numToCents(rate) ?? 0

export const feeRule = (rate: number | undefined) =>
  `When you withdraw outside of your Free Withdrawal Days, an early withdrawal fee of ${percentOf(rate)}% of the amount will be charged (minimum ₦0.01).\nThis is to promote savings discipline and help you meet your savings goals faster.`

const LEAST = `Min ₦${amountFormat(1)}`

export const limitsText = (limit: number) => (limit === UNLIMITED ? `${LEAST}- Unlimited` : limitError(limit))

/** Shows the limit even if it is so high that it means "unlimited": a higher amount is refused nevertheless. */
export const limitError = (limit: number) => `${LEAST}- Max ₦${amountFormat(limit)}`

/** Without a projection the values are unknown. */
export const interestCells = (projection: InterestProjection | undefined) => [
  { title: '1 month', value: projection && (projection.oneMonthIncome ?? 0) },
  { title: '3 months', value: projection && (projection.threeMonthIncome ?? 0) },
  { title: '1 year', value: projection && (projection.oneYearIncome ?? 0) },
]

/** "Daily", "Weekly" or "Monthly"; empty for any other. */
export const frequencyWord = (plan: AutoSavePlan) =>
  savingFrequencyType.find(({ key }) => key === plan.savingFrequencyType)?.value ?? ''

/** A weekly plan without a day saves on Mondays. */
export const dayOfPlan = ({ savingFrequencyType, savingFrequencyDate }: AutoSavePlan) =>
  Number(savingFrequencyDate) || (savingFrequencyType === SaveFrequency.Weekly ? 1 : 0)

export function frequencyText(plan: AutoSavePlan) {
  const type = plan.savingFrequencyType
  if (type === SaveFrequency.Daily) return 'Daily'
  if (type === SaveFrequency.Weekly) return `Every ${getDayWithCode(dayOfPlan(plan))} of the week`
  return type === SaveFrequency.Monthly ? `Every ${obtainDayInMonth(dayOfPlan(plan))} of the month` : 'Unknown'
}

/** The hour of a plan without one. */
export const USUAL_HOUR = 6

/** "6:00 AM", "18:00 PM". */
export const timeText = (hour: number | string = USUAL_HOUR) => `${hour}:00 ${Number(hour) >= 12 ? 'PM' : 'AM'}`

export const periodText = (months: number) => `Withdrawal ${months === 1 ? 'Once a Month' : `Every ${months} Months`}`

/** "5th Mar, 2025". */
export const dayText = (day: string) => `${obtainDayInMonth(dayjs(day).date())} ${formatLocalTime(day, 'MMM, YYYY')}`

/** "03-05" is "05 Mar."; empty if the text is not a date. */
export function formatDate(monthAndDay: string) {
  const [, month, day] = /^(0?[1-9]|1[0-2])[-/](\d{1,2})$/.exec(monthAndDay) ?? []
  if (!month || !day) return ''
  const name = dayjs(new Date(2000, Number(month) - 1)).format('MMM')
  return `${twoDigits(day)} ${name}${name === 'May' ? '' : '.'}`
}
