/*
 * Drives the paged list against a fake back-end, to pin down when a page counts, when the list
 * ends and what is asked for again. `open` queues the answers and renders the hook for one
 * category. A test then loads or refreshes, waits until the hook is idle, and compares the rows,
 * the count or the page numbers that were requested.
 */
import { act, renderHook, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { fail, ok, post } from '../../../../simulator/backend/reply'
import { host, requests, server } from '../../../../simulator/testing'
import { TabType } from './constants'
import { useTransactionList } from './useTransactionList'

const PATH = '/api/scene-order-history-service/monthly/bill/listTransactionDetail'
const rows = (count: number) => Array.from({ length: count }, (_, index) => ({ title: `Row ${index}` }))

/** Each request gets the next answer. */
function open(...answers: (ReturnType<typeof ok> | undefined)[]) {
  // An `undefined` in the queue stands for a refused request, and so does a queue that has run
  // out: `??` puts the refusal in its place.
  server.use(post(PATH, () => answers.shift() ?? fail('BILL_0001', 'Busy')))
  const { result } = renderHook(() =>
    useTransactionList({ businessFlag: 'MARKET', tabType: TabType.EXPENSE, selectDate: '202606' }),
  )
  const settled = () =>
    waitFor(() => expect(result.current).toMatchObject({ isLoading: false, isPulling: false, isLoadingMore: false }))
  const loadNext = async () => {
    act(() => result.current.loadMore())
    await settled()
  }
  const refresh = () => act(() => void result.current.pull())
  return { list: () => result.current, settled, loadNext, refresh }
}
const pagesAsked = () => requests(PATH).map(request => (request as { pageNum: number }).pageNum)

test('pages follow one another up to the end; one that failed or lacks its list is asked for again', async () => {
  const { list, settled, loadNext } = open(
    ok({ count: 23, transactionDetailDTOList: rows(20) }),
    undefined,
    ok({ count: 23 }),
    ok({ count: 23, transactionDetailDTOList: rows(3) }),
  )
  await settled()
  // The first call is refused, the second gets a reply without a list, and the third brings 3
  // rows. As 3 is less than the page size of 20, the list has ended and the fourth call sends
  // nothing.
  for (const _ of [1, 2, 3, 4]) await loadNext()
  expect(list()).toMatchObject({ count: 23, hasMore: false })
  expect(list().rows).toHaveLength(23)
  expect(pagesAsked()).toEqual([1, 2, 2, 2])
})

test('an empty last page ends the list, and leaves the count', async () => {
  // The second reply has no count, which the hook reads as 0. The list still reports 20, because
  // it takes the count of the first page.
  const { list, settled, loadNext } = open(
    ok({ count: 20, transactionDetailDTOList: rows(20) }),
    ok({ transactionDetailDTOList: [] }),
  )
  await settled()
  await loadNext()
  expect(list()).toMatchObject({ count: 20, hasMore: false, rows: rows(20) })
})

test('a refresh without rows keeps those that show, without a word', async () => {
  // The second reply has no list although rows are showing, so the hook throws and the old page
  // stays, together with its count.
  const { list, settled, refresh } = open(ok({ count: 2, transactionDetailDTOList: rows(2) }), ok({ count: 0 }))
  await settled()
  refresh()
  await settled()
  expect(list()).toMatchObject({ count: 2, rows: rows(2) })
  expect(host.toasts).toEqual([])
})

test('without a first page nothing is known: neither an end nor that there is none', async () => {
  const { list, settled, loadNext, refresh } = open(undefined, ok({ count: 0, transactionDetailDTOList: [] }))
  await settled()
  await loadNext()
  expect(list()).toMatchObject({ rows: [], isEmpty: false })
  refresh()
  await waitFor(() => expect(list()).toMatchObject({ rows: [], isEmpty: true }))
  // The two requests are the first load and the refresh. `loadNext` sent none, as there was no
  // first page to continue from.
  expect(pagesAsked()).toEqual([1, 1])
})
