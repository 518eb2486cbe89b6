import type { BillDetailData, BillDetailItem } from 'app/components'
import { formatLocalTime } from 'app/utils'

/** The groups of a transaction in the server's order. Empty if there are none. */
export const groupsOf = (data: BillDetailData | null | undefined): BillDetailItem[][] =>
  (data?.component ?? []).map(group => (group ?? []).filter(Boolean))

/**
 * Formats the value of a time row, ms as text, in the phone's time zone: "Jun 05, 2024 9:05:00 AM". Empty unless it is
 * a number.
 */
export const timeText = (content: string | undefined) =>
  formatLocalTime(new Date(Number.parseInt(content ?? '', 10)), 'MMM DD, YYYY h:mm:ss A')
