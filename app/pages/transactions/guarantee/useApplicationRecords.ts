import { dataOf, usePagedRows } from 'app/request'
import { useState } from 'react'
import { describeRecord } from './model'
import { pageFeedbackCompensation } from './service'

/** The claims of one tab, page by page. */
export function useApplicationRecords() {
  /** Each tap loads again, even on the current tab. */
  const [tab, setTab] = useState({ closeFlag: 0, taps: 0 })
  const records = usePagedRows(
    async ({ pageNum, pageSize }) => {
      const query = { source: 1, closeFlag: tab.closeFlag, pageNum, pageSize }
      const { list, totalPage = 1 } = dataOf(await pageFeedbackCompensation(query))
      if (!list) throw new Error('The list is missing')
      return { rows: list.map(describeRecord), totalPages: totalPage }
    },
    { key: tab, pageSize: 10, end: 'totalPages', keepsFresh: true },
  )
  /** Show the loader after a tap: the user waits for the new list. */
  const isLoading = (tab.taps > 0 && records.isLoading) || records.isLoadingMore

  return {
    data: {
      isLoading,
      tab: tab.closeFlag,
      list: records.firstPage && records.rows,
      pages: records,
    },
    onTab(closeFlag: number) {
      if (!isLoading) setTab({ closeFlag, taps: tab.taps + 1 })
    },
    onEndReached: records.loadMore,
    /** Does nothing if only the first page has loaded: that counts as fresh. */
    onRefresh() {
      if (!isLoading && !records.isPulling && records.lastPage !== records.firstPage) void records.pull()
    },
  }
}
