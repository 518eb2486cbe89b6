/*
 * Sorts commission records into month sections for the history list, in one pass over a Map.
 */
import { formatLocalTime } from 'app/utils'
import type { BucketDataCommissionRecord } from './service'

export interface MonthSection {
  title: { key: string; showTitle: string }
  data: BucketDataCommissionRecord[]
}

/** By month, in the order in which the months first appear. */
export function groupByList(records: BucketDataCommissionRecord[]): MonthSection[] {
  const sections = new Map<string, MonthSection>()
  for (const record of records) {
    // The key holds the year, so March 2024 and March 2025 stay apart although both show "Mar".
    const key = formatLocalTime(record.gmtCreated, 'YYYY-MM')
    const section = sections.get(key) ?? {
      title: { key, showTitle: formatLocalTime(record.gmtCreated, 'MMM') },
      data: [],
    }
    section.data.push(record)
    sections.set(key, section)
  }
  return [...sections.values()]
}
