/*
 * Covers the two states of a paged list around its rows: `ListPlaceholder` while there are none,
 * and `ListEnd` below them once there are some.
 */
import { EmptyPage, ListFoot, LoadFailed } from 'app/components'
import type { PageLoad } from 'app/components/savings'
import type { PagedRows } from 'app/request'
import { Box, Loading, px } from 'design-kit'

/** Stands in a list that has no rows. */
export function ListPlaceholder({ list }: { list: PageLoad }) {
  // Failure is tested first, because a list that failed and is no longer loading would otherwise
  // pass for an empty one.
  if (list.hasFailed) return <LoadFailed onRetry={list.reload} style={{ marginTop: px(24) }} />
  if (!list.isLoading) return <EmptyPage containerStype={{ paddingTop: px(64) }} />
  return (
    <Box alignItems="center" style={{ paddingTop: px(96) }}>
      <Loading />
    </Box>
  )
}

interface ListEndProps {
  list: Pick<PagedRows<unknown>, 'rows' | 'hasMore' | 'isLoadingMore' | 'error' | 'loadMore'>
  /** Shows under the last row. */
  text?: string
}

/**
 * Without rows it gives false, which React renders as nothing. The list counts as ended only if
 * there is also a `text` to show for it.
 */
export const ListEnd = ({ list, text }: ListEndProps) =>
  list.rows.length > 0 && <ListFoot list={list} hasEnded={!list.hasMore && !!text} endText={text} />
