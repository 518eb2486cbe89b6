import type { Time } from 'app/utils'
import { px } from 'design-kit'
import type { ReactElement } from 'react'
import { EmptyPage } from '../../states/EmptyPage'
import { PagedList, type PagedListProps } from '../../states/PagedList'
import { constructorHeader, constructorList, type HistoryLine, MONTH_HEADER } from './months'

export interface MonthHistoryProps<Row> {
  /** From `usePagedRows`, with the filters and the picked month in its key. */
  list: PagedListProps<Row>['list']
  timeOf: (row: Row) => Time
  keyOf: (row: Row) => string | undefined
  renderRow: (row: Row) => ReactElement
  /** As a rule a `MonthHeader`; `month` is "YYYY-MM". */
  renderMonth: (month: string) => ReactElement
  /** A time within the month that was picked, which an empty list still names; -1 while none was. */
  pickedTime?: number
  /** Months are told apart by their name alone. */
  ignoresYear?: boolean
}

/** A history that loads page by page, under a header for each month. It fills its parent. */
export function MonthHistory<Row>({
  list,
  timeOf,
  keyOf,
  renderRow,
  renderMonth,
  pickedTime = -1,
  ignoresYear,
}: MonthHistoryProps<Row>) {
  const lines: HistoryLine<Row>[] = list.isEmpty
    ? constructorHeader(pickedTime)
    : constructorList(list.rows, timeOf, ignoresYear)

  return (
    <PagedList
      list={{ ...list, rows: lines }}
      empty={<EmptyPage title="No Transaction" containerStype={{ paddingTop: px(96) }} />}
      keyExtractor={line => (line.itemType === MONTH_HEADER ? line.month : (keyOf(line.row) ?? ''))}
      getItemType={line => line.itemType}
      renderItem={({ item }) => (item.itemType === MONTH_HEADER ? renderMonth(item.month) : renderRow(item.row))}
    />
  )
}
