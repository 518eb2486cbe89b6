/*
 * Feeds a list that can be pulled down to refresh and scrolled for more. Both ways end in
 * `getList`; its results go to state for rendering, while the page position and the in-flight flag
 * sit in a ref, so that a second call sees them before the next render.
 */
import { toastFailure } from 'app/request'
import { useEffect, useRef, useState } from 'react'
import { type OutboundTask, queryOutboundTaskList } from './service'

const PAGE_SIZE = 20

/** The member's cases, page by page. What is asked for during a request is dropped, and nothing clears the end mark. */
export function useCases() {
  /** Missing until the first request has ended. */
  const [cases, setCases] = useState<OutboundTask[]>()
  const [isRefreshing, setIsRefreshing] = useState(true)
  const [hasEnded, setHasEnded] = useState(false)
  const paging = useRef({ isInFlight: false, current: 1, last: 1 })

  async function getList(pageNum = 1) {
    if (paging.current.isInFlight) return
    // With `last` at 3, asking for page 4 sends nothing and marks the end.
    if (pageNum > paging.current.last) return setHasEnded(true)
    paging.current.isInFlight = true
    const reply = await queryOutboundTaskList({ pageNum, pageSize: PAGE_SIZE }).catch(error => void toastFailure(error))
    paging.current.isInFlight = false
    setIsRefreshing(false)

    const { list, totalPage, curPage } = reply?.data ?? {}
    if (reply && pageNum === 1 && !list?.length) return setCases([])
    // A failed request keeps the shown cases and the page position, so the next `loadMore` asks
    // for the same page.
    if (!list) return setCases(shown => shown ?? [])
    Object.assign(paging.current, { current: curPage ?? pageNum, last: totalPage || pageNum })
    setCases((shown = []) => (pageNum === 1 ? list : [...shown, ...list]))
    if (list.length < PAGE_SIZE) setHasEnded(true)
  }
  useEffect(() => void getList(), [])

  return {
    cases,
    isRefreshing,
    hasEnded,
    pull() {
      setIsRefreshing(paging.current.isInFlight)
      void getList()
    },
    loadMore: () => void (cases?.length && getList(paging.current.current + 1)),
  }
}
