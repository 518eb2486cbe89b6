import { useEffect, useRef, useState } from 'react'
import { getListTransaction, type TransactionDetailDTO, type TransactionQuery } from './service'

type Category = Pick<TransactionQuery, 'businessFlag' | 'tabType' | 'selectDate'>

const PAGE_SIZE = 20

/** A category's transactions, page by page. One request runs at a time; a page that failed is asked for again. */
export function useTransactionList(category: Category) {
  const [list, setList] = useState({
    rows: [] as TransactionDetailDTO[],
    count: 0,
    isEnd: false,
    /** The first page had no rows. */
    isEmpty: false,
  })
  const [refreshing, setRefreshing] = useState(true)
  const [isLoadingMore, setIsLoadingMore] = useState(false)
  const request = useRef({ isBusy: false, lastPage: 1 })

  async function getList(pageNum = 1, pageSize = PAGE_SIZE) {
    if (request.current.isBusy) return
    request.current.isBusy = true
    setIsLoadingMore(pageNum > 1)
    const reply = await getListTransaction({ ...category, pageNum, pageSize, sortType: 0 }).catch(() => undefined)
    request.current.isBusy = false
    setRefreshing(false)
    setIsLoadingMore(false)
    const found = reply?.data?.transactionDetailDTOList
    if (found && (found.length > 0 || pageNum > 1)) request.current.lastPage = pageNum
    setList(shown => {
      if (!reply) return { ...shown, isEmpty: false }
      const next = { ...shown, count: reply.data ? (reply.data.count ?? 0) : shown.count }
      if (pageNum === 1 && !found?.length) return { ...next, isEmpty: true }
      if (!found) return next
      return {
        ...next,
        isEnd: next.isEnd || found.length < pageSize,
        rows: pageNum === 1 ? found : [...shown.rows, ...found],
      }
    })
  }
  useEffect(() => void getList(), [])

  return {
    ...list,
    refreshing,
    isLoadingMore,
    refresh() {
      setRefreshing(request.current.isBusy)
      setList(shown => ({ ...shown, isEnd: false }))
      void getList()
    },
    /** Without the first page there is no end that could be reached. */
    loadNext() {
      if (list.rows.length > 0 && !list.isEnd) void getList(request.current.lastPage + 1)
    },
  }
}
