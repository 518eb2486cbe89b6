import { amountFormat } from 'app/utils'
import dayjs from 'dayjs'
import type { MonthSummary } from './chart/months'
import type { TotalOverview } from './service'

/** Kobo as a short text: "₦9,999.99", from there on thousands of naira, "₦12.35k". "--" for a missing amount. */
export function formatNaira(amount: number | null | undefined): string {
  if (amount == null) return '--'
  const kobo = Math.abs(amount)
  const sign = amount < 0 ? '-₦' : '₦'
  if (kobo <= 1_000_000) return sign + amountFormat(kobo)
  // Whole numbers throughout: a division would round some halves down.
  const hundredthsOfThousands = Math.floor((kobo + 500) / 1000)
  return `${sign}${amountFormat(hundredthsOfThousands).replace(/\.?0+$/, '')}k`
}

/** Months travel as "YYYYMM". */
export const toMonth = (time?: number) => dayjs(time).format('YYYYMM')

/** The first day of a "YYYYMM" month, by the phone's own clock; nothing when the text is no month. */
export const readMonth = (month: string) => (/^\d{4}(0[1-9]|1[0-2])$/.test(month) ? dayjs(`${month}01`) : undefined)

export interface Totals {
  months: MonthSummary[]
  insight?: string
}

/** The one place that knows how the back-end names the totals. The chart goes from the oldest month to the newest. */
export const readTotals = ({ monthlyBillSummaryDTOList, aiInsight }: TotalOverview): Totals => ({
  months: [...(monthlyBillSummaryDTOList ?? [])].sort((one, other) => one.yearMonth - other.yearMonth),
  insight: aiInsight,
})
