import { ListFoot, LoadFailed } from 'app/components'
import { FlashList } from 'design-kit'
import type { ComponentProps, ReactElement } from 'react'
import type { useRequest } from '../useRequest'

type HistoryListProps<Line> = ComponentProps<typeof FlashList<Line>> & {
  history: Omit<ReturnType<typeof useRequest>, 'run'> & { run: () => void }
  /** Shows when there are no records. */
  empty: ReactElement | null
}

/** Draws the pages of a `useRequest`: the pull, the next page, the end, and a first page that has failed. */
export function HistoryList<Line>({ history, empty, ...list }: HistoryListProps<Line>) {
  const note = history.hasFailed ? <LoadFailed onRetry={() => history.run()} /> : empty
  return (
    <FlashList
      {...list}
      refreshing={history.refreshing}
      onRefresh={history.refresh}
      onEndReached={history.loadMore}
      onEndReachedThreshold={0.1}
      ListEmptyComponent={history.isFirstLoad ? null : note}
      ListFooterComponent={
        <ListFoot
          minHeight={0}
          paddingVertical="spacingX5"
          hasEnded={history.isEnd && history.list.length > 0}
          list={{
            isLoadingMore: history.loadMoreing,
            error: history.error,
            hasMore: !history.isEnd && history.list.length > 0,
            loadMore: history.loadMore,
          }}
        />
      }
    />
  )
}
