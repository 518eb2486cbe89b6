import { useEffect, useRef, useState } from 'react'
import { Toast } from '../feedback/Toast'

export type Paging<Reply> = {
  /** Requests one page. If it rejects, a toast shows the error's `respMsg`. */
  service: (params: Record<string, unknown>) => Promise<Reply>
  /** The request's fields for the number and the size of a page; an empty name leaves both out. */
  queryPageParams?: { indexKey: string; sizeKey: string; sizeValue: number }
  /** The way from a reply to its rows. */
  responseDataKeys?: string[]
  /** Whether another page follows. */
  haveNext?: (reply: Reply) => boolean
}

export type PageRequest = {
  _pageIndex?: number
  _pageSize?: number
  /** The page's rows replace those shown; otherwise they follow them. */
  reload?: boolean
  /** Called when the request has settled. */
  cb?: () => void
  [param: string]: unknown
}

const PAGING = { indexKey: 'pageIndex', sizeKey: 'pageSize', sizeValue: 10 }

/** Fails where the way breaks off; a list that is missing at its end counts as empty. */
function rowsOf<Row>(reply: unknown, keys: string[]) {
  const list = keys.reduce((node, key) => (node as Record<string, unknown>)[key], reply) as Row[] | null | undefined
  return [...(list ?? [])]
}

/** Loads rows page by page. A newer request replaces a running one, whose late reply is ignored. */
export function usePageRequests<Row, Reply>({
  service,
  queryPageParams: { indexKey, sizeKey, sizeValue } = PAGING,
  responseDataKeys = [],
  haveNext,
}: Paging<Reply>) {
  const [rows, setRows] = useState<Row[]>([])
  const [isFirstPage, setIsFirstPage] = useState(true)
  const [isLoadingMore, setIsLoadingMore] = useState(false)
  const list = useRef({
    run: 0,
    isBusy: false,
    isClosed: false,
    pageIndex: 0,
    hasNext: false,
    /** The parameters of the last reload: pulling the list down sends them again. */
    asked: {} as PageRequest,
    /** The parameters of the rows on screen: the next pages use them too. */
    answered: {} as PageRequest,
  })

  useEffect(() => {
    list.current.isClosed = false
    return () => {
      list.current.isClosed = true
    }
  }, [])

  function loadPage({ _pageIndex = 1, _pageSize = sizeValue, reload = false, cb, ...params }: PageRequest) {
    const state = list.current
    const run = ++state.run
    const question = { ...params, _pageSize }
    if (reload) state.asked = question
    state.isBusy = true
    setIsLoadingMore(!reload)

    function take(reply: Reply) {
      if (state.isClosed || run !== state.run) return
      if (responseDataKeys.length > 0) {
        const found = rowsOf<Row>(reply, responseDataKeys)
        const isMore = haveNext?.(reply)
        state.hasNext = found.length > 0 && !!isMore
        setRows(shown => (reload ? found : [...shown, ...found]))
      }
      state.pageIndex = _pageIndex
      state.answered = question
    }
    function settle(failure?: { respMsg?: string }) {
      if (state.isClosed) return
      const isNewest = run === state.run
      if (isNewest) {
        state.isBusy = false
        setIsFirstPage(false)
        setIsLoadingMore(false)
      }
      cb?.()
      if (failure && isNewest) Toast.failed({ content: failure.respMsg, duration: 3000 })
    }
    const paging = indexKey && sizeKey ? { [sizeKey]: _pageSize, [indexKey]: _pageIndex } : {}
    service({ ...params, ...paging })
      .then(take)
      .then(
        () => settle(),
        failure => settle(failure ?? {}),
      )
  }

  return {
    rows,
    /** True until the first request has settled. */
    isFirstPage,
    isLoadingMore,
    loadPage,
    reload: (request?: PageRequest) => loadPage({ ...list.current.asked, ...request, reload: true }),
    loadNext() {
      const { hasNext, isBusy, pageIndex, answered } = list.current
      if (hasNext && !isBusy) loadPage({ ...answered, _pageIndex: pageIndex + 1 })
    },
  }
}
