/*
 * Loads rows page by page through the caller's ask function and shows them in a scrolling list
 * with one shared loader and empty view. usePagedRows owns the loaded rows. On each render they
 * are stripped of duplicates and checked against the total before PagedList gets them.
 */
import { type DeviceEvent, onDeviceEvent } from 'app/bridge/notices'
import { PagedList } from 'app/components'
import { listIn, type ResponseEnvelope, usePagedRows } from 'app/request'
import { Box, PageLoading, px } from 'design-kit'
import { type ReactElement, useEffect } from 'react'
import { tellFailure } from '../actions'
import { Body, Hint, StorePicture } from './parts'

export const DefaultEmptyView = ({ imageUri, title }: { imageUri?: string; title?: string }) => (
  <Box alignItems="center" gap="spacingX4">
    <StorePicture name="no-history" uri={imageUri} width={120} height={120} />
    {!!title && <Body variant="fontT4">{title}</Body>}
  </Box>
)

interface StoreListProps<Item> {
  ask: (page: { pageNum: number; pageSize: number }) => Promise<ResponseEnvelope<Item[]>>
  /** A change starts again from the first page. */
  filter?: unknown
  /**
   * Goes both to the request and to usePagedRows, so that the two work with the same page length.
   */
  pageSize: number
  /** No further page loads once the list has this many rows. */
  total?: number
  /** Identifies a row, to leave out duplicates. */
  idOf: (item: Item) => string | undefined
  renderRow: (item: Item) => ReactElement
  emptyTitle: string
  /** Reloads from the first page at this notice. */
  refreshesOn?: DeviceEvent
}

/**
 * Keeps the first row of each id and the order of the rows. Ids a, b, a become a, b. This matters
 * when entries shift between two page requests and one arrives twice.
 */
function distinct<Item>(rows: Item[], idOf: (item: Item) => string | undefined) {
  const seen = new Set<string>()
  return rows.filter(row => {
    const id = idOf(row)
    // A row without an id cannot be compared, so it stays. For a new id, add returns the set
    // itself, which is truthy and keeps the row.
    return !id || (!seen.has(id) && seen.add(id))
  })
}

/** The paged lists of the store. */
export function StoreList<Item>(props: StoreListProps<Item>) {
  const { ask, filter, pageSize, total, idOf, renderRow, emptyTitle, refreshesOn } = props
  const list = usePagedRows(async ({ pageNum }) => ({ rows: listIn((await ask({ pageNum, pageSize })).data) }), {
    key: filter,
    pageSize,
    end: 'shortPage',
    keepsFresh: true,
    onFailure: tellFailure,
  })
  // The result of onDeviceEvent becomes the effect's cleanup, so it has to end the subscription.
  // Without a notice name nothing is subscribed.
  useEffect(() => refreshesOn && onDeviceEvent(refreshesOn, () => void list.refresh()), [refreshesOn])

  const rows = distinct(list.rows, idOf)
  // Counts distinct rows: 20 loaded rows with one duplicate are 19, so a total of 20 does not stop
  // the loading yet. A total of 0 does, whereas undefined leaves the decision to usePagedRows.
  const hasMore = list.hasMore && (total === undefined || rows.length < total)

  // PagedList is told that it is not loading because PageLoading already covers the first load,
  // pulling and further pages. Its loadMore repeats the hasMore check, so the total also holds for
  // calls made at the end of the list.
  return (
    <Box flex={1}>
      <PageLoading loading={list.isLoading || list.isPulling || list.isLoadingMore} />
      <PagedList
        list={{ ...list, rows, hasMore, isLoading: false, loadMore: () => hasMore && list.loadMore() }}
        empty={
          <Box style={{ marginTop: px(80) }}>
            <DefaultEmptyView title={emptyTitle} />
          </Box>
        }
        keyExtractor={(row, index) => idOf(row) ?? String(index)}
        renderItem={({ item }) => <Box marginBottom="spacingX6">{renderRow(item)}</Box>}
        contentContainerStyle={{ paddingHorizontal: px(16), paddingTop: px(12) }}
        showsVerticalScrollIndicator={false}
        onEndReachedThreshold={0.1}
        {...(list.isLoadingMore && {
          ListFooterComponent: (
            <Hint color="colorTextAssist" textAlign="center" height={px(56)}>
              loading...
            </Hint>
          ),
        })}
      />
    </Box>
  )
}
