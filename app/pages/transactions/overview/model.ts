import { listIn } from 'app/request'
import { amountFormat } from 'app/utils'
import dayjs from 'dayjs'
import type { MonthSummary } from './chart/months'
import type { TotalOverview } from './service'

/**
 * Formats kobo as a short text: "₦9,999.99", and above that in thousands of naira, "₦12.35k". "--" for a missing
 * amount.
 */
export function formatNaira(amount: number | null | undefined): string {
  if (amount == null) return '--'
  const kobo = Math.abs(amount)
  const sign = amount < 0 ? '-₦' : '₦'
  if (kobo <= 1_000_000) return sign + amountFormat(kobo)
  // Only whole numbers: a division would round some halves down.
  const hundredthsOfThousands = Math.floor((kobo + 500) / 1000)
  return `${sign}${amountFormat(hundredthsOfThousands).replace(/\.?0+$/, '')}k`
}

/** The format in which months are sent: "YYYYMM". */
export const toMonth = (time?: number) => dayjs(time).format('YYYYMM')

/** The first day of a "YYYYMM" month, on the phone's clock; undefined if the text is not a month. */
export const readMonth = (month: string) => (/^\d{4}(0[1-9]|1[0-2])$/.test(month) ? dayjs(`${month}01`) : undefined)

export interface Totals {
  months: MonthSummary[]
  insight?: string
}

/** Parses the back-end's names for the totals. The chart shows the oldest month first. */
export const readTotals = (overview: TotalOverview): Totals => ({
  months: [...(listIn(overview, 'monthlyBillSummaryDTOList') ?? [])].sort(
    (one, other) => one.yearMonth - other.yearMonth,
  ),
  insight: overview.aiInsight,
})
