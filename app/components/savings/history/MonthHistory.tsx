import type { PagedRows } from 'app/request'
import type { Time } from 'app/utils'
import { Box, FlashList, Loading, px } from 'design-kit'
import type { ReactElement } from 'react'
import { EmptyPage } from '../../states/EmptyPage'
import { LoadFailed } from '../../states/EmptyView'
import { ListFoot } from '../../states/ListFoot'
import { constructorHeader, constructorList, type HistoryLine, MONTH_HEADER } from './months'

type ListState = 'isLoading' | 'hasFailed' | 'isPulling' | 'isEmpty' | 'hasMore' | 'isLoadingMore' | 'error'

export interface MonthHistoryProps<Row> {
  /** Of `usePagedRows`, with the filters and the picked month in its key. */
  list: Pick<PagedRows<Row>, 'rows' | 'loadMore' | ListState> & Record<'reload' | 'pull', () => unknown>
  timeOf: (row: Row) => Time
  keyOf: (row: Row) => string | undefined
  renderRow: (row: Row) => ReactElement
  /** As a rule a `MonthHeader`; `month` is "YYYY-MM". */
  renderMonth: (month: string) => ReactElement
  /** A time within the month that was picked, which an empty list still names; -1 while none was. */
  pickedTime?: number
  emptyText?: string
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
  emptyText = 'No Transaction',
  ignoresYear,
}: MonthHistoryProps<Row>) {
  const { rows, isEmpty } = list
  const lines: HistoryLine<Row>[] = isEmpty ? constructorHeader(pickedTime) : constructorList(rows, timeOf, ignoresYear)

  if (list.hasFailed) return <LoadFailed onRetry={list.reload} />
  if (list.isLoading) {
    return (
      <Box flex={1} alignItems="center" justifyContent="center">
        <Loading />
      </Box>
    )
  }
  return (
    <FlashList
      data={lines}
      keyExtractor={line => (line.itemType === MONTH_HEADER ? line.month : (keyOf(line.row) ?? ''))}
      getItemType={line => line.itemType}
      renderItem={({ item }) => (item.itemType === MONTH_HEADER ? renderMonth(item.month) : renderRow(item.row))}
      refreshing={list.isPulling}
      onRefresh={list.pull}
      onEndReached={list.loadMore}
      onEndReachedThreshold={0.5}
      ListFooterComponent={
        isEmpty ? (
          <EmptyPage title={emptyText} containerStype={{ paddingTop: px(96) }} />
        ) : (
          <ListFoot list={list} hasEnded={!list.hasMore} />
        )
      }
    />
  )
}
