/*
 * Lists the entries month by month, newest reading point first, with totals in the month headers.
 * Picking a month sets endTime, which is where the list starts reading backwards. Rows and totals
 * load separately, and a pull refreshes the totals after the rows.
 */
import type { Navigation } from 'app/bridge'
import { MonthHistory, SavingsPage } from 'app/components/savings'
import { toastFailure, usePagedRows } from 'app/request'
import { useState } from 'react'
import { RenderItemView, SSHistoryHeaderItem } from './components/history'
import { readBefore, withoutRepeats } from './paging'
import { useMonthTotals } from './useMonthTotals'

export default function SpendSaveHistoryPage({ navigation }: { navigation: Navigation }) {
  // The time before which entries are read; -1 means that no month was picked. The picker is given
  // endTime - 1, a moment just inside the chosen span.
  const [endTime, setEndTime] = useState(-1)
  const totals = useMonthTotals()
  // The first page has no cursor and reads from endTime; later pages go on from the cursor.
  const list = usePagedRows(
    ({ cursor, pageSize }: { cursor?: number; pageSize: number }) => readBefore(cursor ?? endTime, pageSize),
    { key: endTime, pageSize: 20, end: 'hasMore', keepsFresh: true },
  )

  /** Reloads the totals only after the list has loaded, so that a lost network is reported once. */
  async function pull() {
    if (await list.pull()) totals.readAll().catch(toastFailure)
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
