import { usePagedRows } from 'app/request'
import { useRef } from 'react'
import { getListTransaction, type TransactionQuery } from './service'

type Category = Pick<TransactionQuery, 'businessFlag' | 'tabType' | 'selectDate'>

/** The transactions of a category, page by page. Only one request runs at a time. */
export function useTransactionList(category: Category) {
  const hasRows = useRef(false)
  const list = usePagedRows(
    async ({ pageNum, pageSize }) => {
      const { data } = await getListTransaction({ ...category, pageNum, pageSize, sortType: 0 })
      const rows = data?.transactionDetailDTOList
      // Transactions do not disappear, so an unexpected empty page counts as a failure: the rows stay, and the page can
      // be loaded again.
      if (hasRows.current && (pageNum === 1 ? !rows?.length : !rows)) throw new Error('The transactions are missing')
      if (rows?.length) hasRows.current = true
      return { rows, count: data?.count ?? 0 }
    },
    // No failure shows a toast, nor does an empty page after a pull.
    { pageSize: 20, end: 'shortPage', dropsWhileBusy: true, onFailure: () => {} },
  )
  return { ...list, count: list.firstPage?.count }
}
