import type { PagedRows } from 'app/request'
import { FlashList, type FlashListProps, px } from 'design-kit'
import type { ReactNode } from 'react'
import { ListFoot } from './ListFoot'
import { WhenRead } from './WhenRead'

type ListState = 'rows' | 'isLoading' | 'hasFailed' | 'isPulling' | 'isEmpty' | 'hasMore' | 'isLoadingMore' | 'error'

export interface PagedListProps<Row> extends Omit<FlashListProps<Row>, 'data'> {
  /** From `usePagedRows`. To draw other rows than it has loaded, such as months: `{ ...history, rows: lines }`. */
  list: Pick<PagedRows<Row>, ListState | 'loadMore'> &
    Record<'reload' | 'pull', () => unknown> & { firstPage?: unknown }
  /** Shows when the list has loaded and has no rows. */
  empty: ReactNode
  endText?: string
}

/** A list that loads page by page, with its loader, failure view, empty state and end. It fills its parent. */
export function PagedList<Row>({ list, empty, endText, ...props }: PagedListProps<Row>) {
  return (
    <FlashList
      data={list.rows}
      refreshing={list.isPulling}
      onRefresh={list.pull}
      onEndReached={list.loadMore}
      onEndReachedThreshold={0.2}
      ListFooterComponent={
        <WhenRead load={list} style={{ paddingTop: px(72) }}>
          {list.isEmpty ? empty : <ListFoot list={list} endText={endText} />}
        </WhenRead>
      }
      {...props}
    />
  )
}
