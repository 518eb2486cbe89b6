import type { Navigation } from 'app/bridge'
import { MonthHistory, SavingsPage } from 'app/components/savings'
import { usePagedRows } from 'app/request'
import dayjs from 'dayjs'
import { useState } from 'react'
import { RenderItemView, SSHistoryHeaderItem } from './components/history'
import { queryTransactions, type Transaction } from './service'
import { useMonthTotals } from './useMonthTotals'

/**
 * The back-end knows no pages, only the entries before a time. The next request takes in the last entry's own instant,
 * which others may share, so entries come twice.
 */
async function readBefore(endTime: number, pageSize: number) {
  const filters = { transactionStatus: 0, transactionType: 0, transactionDirection: 0, startTime: -1 }
  const { data } = await queryTransactions({ ...filters, pageSize, endTime })
  const rows = data?.list ?? []
  const lastTime = rows.findLast(row => row.gmtCreated)?.gmtCreated ?? 0
  const cursor = dayjs(Number(lastTime) || lastTime).valueOf() + 1
  return { rows, cursor, hasMore: rows.length >= pageSize && cursor !== endTime }
}

function withoutRepeats(rows: Transaction[]) {
  const seen = new Set<string>()
  return rows.filter(({ payId }) => !payId || (!seen.has(payId) && seen.add(payId)))
}

export default function SpendSaveHistoryPage({ navigation }: { navigation: Navigation }) {
  const [endTime, setEndTime] = useState(-1)
  const totals = useMonthTotals()
  const list = usePagedRows(
    ({ cursor, pageSize }: { cursor?: number; pageSize: number }) => readBefore(cursor ?? endTime, pageSize),
    { key: endTime, pageSize: 20, end: 'hasMore' },
  )

  function pull() {
    totals.forget()
    return list.pull()
  }

  return (
    <SavingsPage
      isWhite
      isNotUseScroll
      navigation={navigation}
      title="Transaction History"
      viewStyle={{ paddingHorizontal: 0 }}
    >
      <MonthHistory
        list={{ ...list, rows: withoutRepeats(list.rows), pull }}
        pickedTime={endTime > 0 ? endTime - 1 : -1}
        timeOf={row => row.gmtCreated}
        keyOf={row => row.payId}
        renderRow={row => RenderItemView(navigation, row, true)}
        renderMonth={month => <SSHistoryHeaderItem item={{ month }} totals={totals} selectMonthMethod={setEndTime} />}
      />
    </SavingsPage>
  )
}
