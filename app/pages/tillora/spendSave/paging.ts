import dayjs from 'dayjs'
import { LATEST, queryTransactions, type Transaction } from './service'

/**
 * The back-end has no pages: it returns the entries before a time. The next request includes the time of the last
 * entry, because others may have the same one. So some entries arrive twice.
 */
export async function readBefore(endTime: number, pageSize: number) {
  const { data } = await queryTransactions({ ...LATEST, pageSize, endTime })
  const rows = data?.list ?? []
  const lastTime = rows.findLast(row => row.gmtCreated)?.gmtCreated ?? 0
  const cursor = dayjs(Number(lastTime) || lastTime).valueOf() + 1
  return { rows, cursor, hasMore: rows.length >= pageSize && cursor !== endTime }
}

export function withoutRepeats(rows: Transaction[]) {
  const seen = new Set<string>()
  return rows.filter(({ payId }) => !payId || (!seen.has(payId) && seen.add(payId)))
}
