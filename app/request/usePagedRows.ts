import { keepAsker } from 'app/utils/interaction/byItself'
import { type LoadOptions, type Query, useLoader } from './useLoad'

/** One page, with the field that `end` names. Any other fields are available in `firstPage` and `lastPage`. */
export interface Page<Cursor = unknown> {
  /** Missing counts as empty. */
  rows: readonly unknown[] | null | undefined
  total?: number
  totalPages?: number
  hasMore?: boolean
  /** Passed to the request for the next page. */
  cursor?: Cursor
}

export interface PageQuery<Cursor = string> {
  /** From 1. */
  pageNum: number
  pageSize: number
  /** The `cursor` of the page before. */
  cursor?: Cursor
}

type Progress = { page: Page; pageNum: number; pageSize: number; count: number }

const isFull = ({ page, pageSize }: Progress) => (page.rows?.length ?? 0) >= pageSize

/** Whether another page follows, by the name of the end rule. None follows an empty page. */
const GOES_ON = {
  emptyPage: () => true,
  shortPage: isFull,
  // Without the number, a page that is not full is the last one.
  total: (now: Progress) => (now.page.total === undefined ? isFull(now) : now.count < now.page.total),
  totalPages: (now: Progress) => (now.page.totalPages === undefined ? isFull(now) : now.pageNum < now.page.totalPages),
  hasMore: ({ page }: Progress) => !!page.hasMore,
}

export interface PagingOptions extends Omit<LoadOptions<unknown>, 'given' | 'onData'> {
  pageSize: number
  /** What ends the list: an empty page, one that is not full, or the page's field of this name. */
  end: keyof typeof GOES_ON
}

type RowOf<P extends Page> = NonNullable<P['rows']>[number]

interface Pages<P extends Page> {
  rows: RowOf<P>[]
  first: P
  last: P
  pageNum: number
  /** How many rows the server has sent, whatever `setRows` has changed since. */
  count: number
}

const isSame = (page: Page, before: Page) => JSON.stringify(page.rows) === JSON.stringify(before.rows)

const NO_ROWS: never[] = []

export type PagedRows<Row> = ReturnType<typeof usePagedRows<{ rows: Row[] }>>

/**
 * Loads a list page by page; all else is as in `useLoad`. `reload`, `pull` and a new key start from the first page. A
 * background load reads all pages on screen again and replaces them together; a next page that was loading follows.
 * When a next page fails, `error` is set and `hasMore` stays true: `ListFoot` offers a retry, and the next `loadMore`
 * asks for that page again. A page with the same rows as the one before ends the list.
 */
export function usePagedRows<P extends Page<Cursor>, Cursor = string>(
  ask: (query: PageQuery<Cursor>) => Promise<P>,
  { pageSize, end, ...options }: PagingOptions,
) {
  async function withNextPage(before?: Pages<P>): Promise<Pages<P>> {
    const pageNum = (before?.pageNum ?? 0) + 1
    const reply = await ask({ pageNum, pageSize, cursor: before?.last.cursor })
    // A server that ignores `pageNum` sends the same rows for ever.
    const page = before && isSame(reply, before.last) ? { ...reply, rows: [] } : reply
    const found = page.rows ?? []
    const rows = [...(before?.rows ?? []), ...found]
    return { rows, first: before?.first ?? page, last: page, pageNum, count: (before?.count ?? 0) + found.length }
  }
  const goesOn = ({ last: page, pageNum, count }: Pages<P>) =>
    !!page.rows?.length && GOES_ON[end]({ page, pageNum, pageSize, count })

  async function read({ shown, isMore, isWanted }: Query<Pages<P>>) {
    // A background load may have reached the end of the list since.
    if (shown && isMore) return goesOn(shown) ? withNextPage(shown) : shown
    const readNext = keepAsker(withNextPage)
    let pages = await readNext()
    // As many pages as are on screen, so that the member keeps their place in the list.
    while (shown && pages.pageNum < shown.pageNum && goesOn(pages) && isWanted()) pages = await readNext(pages)
    return pages
  }

  const { load, isExtending, extend } = useLoader(read, options)
  const { data, setData, ...status } = load
  const hasMore = !!data && goesOn(data)

  return {
    ...status,
    rows: (data?.rows ?? NO_ROWS) as RowOf<P>[],
    firstPage: data?.first,
    lastPage: data?.last,
    /** The list has loaded, and has no rows. */
    isEmpty: data?.rows.length === 0,
    hasMore,
    isLoadingMore: isExtending,
    /** For `onEndReached`. It does nothing at the end, or while anything loads. */
    loadMore: () => hasMore && extend(),
    /** Replaces the rows. The result of a running load is then ignored. */
    setRows: (next: RowOf<P>[] | ((rows: RowOf<P>[]) => RowOf<P>[])) =>
      setData(pages => ({ ...pages, rows: Array.isArray(next) ? next : next(pages.rows) })),
  }
}
