/*
 * Fetches the applications page by page and reports the paging state in one object. The channel
 * and the two range values go into each request and into the key of the paged load.
 */
import { LOAN_PRODUCT } from 'app/constants'
import { type PageQuery, toastFailure, usePagedRows } from 'app/request'
import { useState } from 'react'
import { queryLoanRoutePage } from '../../api'
import { listOf } from '../../creditUse/readers'
import { CHANNEL_ENUM } from '../../shared/channels'

const LOAD_FAILED = 'Load failed'

/** The merchant's applications in one channel, ten at a time. */
export function useCreditLimitRecordPager(channelEnum: string = CHANNEL_ENUM.INCREASE_AMOUNT) {
  const [start, setStart] = useState<number>()
  const [end, setEnd] = useState<number>()

  // The cursor is the page number in the server's last reply.
  async function ask({ cursor = 0, pageSize }: PageQuery<number>) {
    // The first request has no cursor and asks for page 1. After a reply with `curPage` 1 the next
    // one asks for page 2.
    const pageNum = cursor + 1
    const product = LOAN_PRODUCT.KOVALO_BUSINESS_LOAN
    const { data } = await queryLoanRoutePage({ pageNum, pageSize, product, channelEnum, start, end })
    // Throwing turns a reply without data into a failed load instead of an empty list.
    if (!data) throw new Error(LOAD_FAILED)
    // `||` also replaces 0 and NaN. Without a usable total the count is 1, so `hasMore` is false
    // and paging ends.
    const curPage = Number(data.curPage) || pageNum
    const totalPage = Number(data.totalPage) || 1
    return { rows: listOf(data.list), cursor: curPage, totalPage, hasMore: curPage < totalPage }
  }

  const pages = usePagedRows(ask, {
    key: [channelEnum, start, end],
    pageSize: 10,
    end: 'hasMore',
    keepsFresh: true,
    onFailure: failure => toastFailure(failure, LOAD_FAILED),
  })

  return {
    pages,
    list: pages.rows,
    pageNum: pages.lastPage?.cursor ?? 1,
    totalPage: pages.lastPage?.totalPage ?? 1,
    loading: pages.isLoading || pages.isPulling || pages.isLoadingMore,
    refreshing: pages.isPulling,
    hasFailed: pages.hasFailed,
    refresh: pages.pull,
    loadMore: pages.loadMore,
    setStart,
    setEnd,
  }
}
