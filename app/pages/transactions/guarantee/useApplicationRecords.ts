import { useEffect, useRef, useState } from 'react'
import { type ApplicationRecord, describeRecord } from './model'
import { pageFeedbackCompensation } from './service'

const PAGE_SIZE = 10
const NO_PAGES = { shown: 0, total: 0 }

/** The claims of one tab, page by page. They load anew each time the screen comes to the front. */
export function useApplicationRecords(isFocused: boolean) {
  const [closeFlag, setCloseFlag] = useState(0)
  const [records, setRecords] = useState<ApplicationRecord[]>()
  const [hasFailed, setHasFailed] = useState(false)
  /** The page that the user waits for; nothing while the list loads anew by itself. */
  const [awaited, setAwaited] = useState<number>()

  /** The request under way: what an earlier one brings comes too late. */
  const running = useRef<{ isAwaited: boolean }>(undefined)
  /** The last page in the list, of as many as there are. None until a tab's first page has come. */
  const pages = useRef(NO_PAGES)

  async function load(tab: number, pageNum: number, isAwaited: boolean) {
    const own = { isAwaited }
    running.current = own
    setAwaited(isAwaited ? pageNum : undefined)
    setHasFailed(false)
    const reply = await pageFeedbackCompensation({ source: 1, closeFlag: tab, pageNum, pageSize: PAGE_SIZE }).catch(
      () => undefined,
    )
    if (running.current !== own) return
    running.current = undefined
    setAwaited(undefined)

    const { list, totalPage = 1 } = reply?.data ?? {}
    setHasFailed(!list)
    if (!list) return
    const page = list.map(describeRecord)
    setRecords(known => (pageNum === 1 ? page : [...(known ?? []), ...page]))
    pages.current = { shown: pageNum, total: totalPage }
  }

  useEffect(() => {
    if (isFocused) void load(closeFlag, 1, false)
  }, [isFocused])

  return {
    data: {
      isLoading: awaited !== undefined,
      tab: closeFlag,
      /** Nothing while the first page of a tab is on its way, or when none has ever come. */
      list: awaited === 1 ? undefined : records,
      hasFailed,
    },
    /** The tab that is shown loads anew: the way on after a failure. */
    onTab(tab: number) {
      if (running.current?.isAwaited) return
      if (tab !== closeFlag) pages.current = NO_PAGES
      setCloseFlag(tab)
      void load(tab, 1, true)
    },
    onEndReached() {
      const { shown, total } = pages.current
      if (!running.current && shown < total) void load(closeFlag, shown + 1, true)
    },
    /** The first page is as fresh as the list can be. */
    onRefresh() {
      if (!running.current && pages.current.shown > 1) void load(closeFlag, 1, false)
    },
  }
}
