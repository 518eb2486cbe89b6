import { type ResponseEnvelope, usePagedRows } from 'app/request'
import { useRef, useState } from 'react'

interface PageParams {
  /** From 1. */
  pageNum: number
  pageSize: number
}

interface HistoryPage<Row> {
  list?: Row[]
  total?: number
  current?: number
}

export interface RequestOptions {
  /** Nothing loads before `run`. */
  manual?: boolean
  /** Each enables the function of its name. */
  refresh?: boolean
  loadMore?: boolean
  /** Whether no page follows this one, with `count` rows loaded in all. */
  isLast?: (page: HistoryPage<unknown> | undefined, count: number, pageSize: number) => boolean
  /** Scrolling asks on behind the last page, until one comes empty. */
  asksBeyondEnd?: boolean
}

const isAllThere: RequestOptions['isLast'] = (page, count, pageSize) =>
  typeof page?.total === 'number' ? count >= page.total : (page?.list?.length ?? 0) < pageSize

/** The pages of a history. A load that is asked for during another one is dropped. */
export function useRequest<Row, Params extends PageParams>(
  service: (params: Params) => Promise<ResponseEnvelope<HistoryPage<Row>>>,
  defaultParams: Params,
  options: RequestOptions = {},
) {
  const { manual, asksBeyondEnd } = options
  const isLast = options.isLast ?? isAllThere
  const { pageSize } = defaultParams
  const [isStarted, setIsStarted] = useState(!manual)
  const nextRun = useRef<{ params?: Params; callback?: () => void }>(undefined)

  async function ask({ cursor = 1 }: { cursor?: number }) {
    const own = nextRun.current
    nextRun.current = undefined
    const params = own?.params ?? { ...defaultParams, pageNum: cursor }
    const { data } = await service(params).finally(own?.callback)
    return { rows: data?.list, data, pageNum: params.pageNum, cursor: params.pageNum + 1 }
  }
  const pages = usePagedRows<Awaited<ReturnType<typeof ask>>, number>(ask, {
    pageSize,
    end: 'emptyPage',
    enabled: isStarted,
    dropsWhileBusy: true,
  })

  const { rows, lastPage, error } = pages
  const loading = pages.isLoading || pages.isPulling || pages.isLoadingMore
  const isEnd = !!lastPage && (!pages.hasMore || !!isLast?.(lastPage.data, rows.length, pageSize))

  return {
    loading,
    isFirstLoad: pages.isLoading,
    refreshing: pages.isPulling,
    loadMoreing: pages.isLoadingMore,
    hasFailed: pages.hasFailed,
    data: lastPage?.data,
    error,
    list: rows,
    isEnd,
    pageNum: lastPage?.pageNum ?? 1,
    /** Replaces the rows, behind the loader. */
    run(params?: Params, callback?: () => void) {
      if (loading) return
      nextRun.current = { params, callback }
      if (isStarted) void pages.reload()
      else setIsStarted(true)
    },
    refresh() {
      if (options.refresh) void pages.pull()
    },
    loadMore() {
      if (options.loadMore && (asksBeyondEnd || !isEnd)) pages.loadMore()
    },
  }
}
