/*
 * Tests the list of claims, partly through the opened page and partly through its hook alone,
 * against a simulated back-end. asked() reduces the recorded requests to pairs of closeFlag and
 * pageNum, so a repeated or needless request shows up as well as a wrong list. refuse() makes the
 * list requests fail until server.resetHandlers() brings the usual replies back.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { fail, ok, post } from '../../../../simulator/backend/reply'
import { host, later, openPage, requests, server } from '../../../../simulator/testing'
import { describeRecord } from './model'
import { useApplicationRecords } from './useApplicationRecords'

const LIST = '/api/c-bff-product/kovalo/api/cfront/customer/pageFeedbackCompensation'
const asked = () =>
  (requests(LIST) as { closeFlag: number; pageNum: number }[]).map(({ closeFlag, pageNum }) => [closeFlag, pageNum])
const refuse = () => server.use(post(LIST, () => fail('KS_0001', 'Busy')))

test('a claim is chosen, and its tab is fresh when the user comes back', async () => {
  await openPage('KovaSafeApplicationRecord')
  await screen.findByText('KS240618002')
  expect(requests(LIST)).toEqual([{ source: 1, closeFlag: 0, pageNum: 1, pageSize: 10 }])
  fireEvent.click(screen.getByText('Completed'))
  const ended = await screen.findByText('KS240618024')
  expect(screen.queryByText(/Successful|Rejected|Processing/)).toBeNull()
  fireEvent.click(ended)
  await screen.findByText('Details')
  await host.back()
  // The second [1, 1] is the reload on coming back; the other tab is not asked again.
  await waitFor(() =>
    expect(asked()).toEqual([
      [0, 1],
      [1, 1],
      [1, 1],
    ]),
  )
})

test('a tab that could not be loaded is loaded by another tap', async () => {
  refuse()
  await openPage('KovaSafeApplicationRecord')
  await screen.findByText('Loading Failed')
  server.resetHandlers()
  // This tab is already the open one, so the tap has to load it again rather than switch.
  fireEvent.click(screen.getByText('In Progress'))
  await screen.findByText('KS240618002')
})

/** The completed claims fill three pages. */
async function openCompleted() {
  const { result } = renderHook(useApplicationRecords)
  const settled = (count: number) =>
    waitFor(() => {
      // The length alone could pass while a request is still out, for a load that leaves the count
      // as it is.
      expect(result.current.data.isLoading).toBe(false)
      expect(result.current.data.list).toHaveLength(count)
    })
  // Two claims are in progress; the ten after the switch are the first page of the completed ones.
  await settled(2)
  act(() => result.current.onTab(1))
  await settled(10)
  return { result, settled }
}

test('pages follow one another without a gap, also after one has failed', async () => {
  const { result, settled } = await openCompleted()
  refuse()
  act(() => result.current.onEndReached())
  // This call and the tap on the other tab come while page 2 is still loading. Neither sends a
  // request: below there is one [1, 2] for the failure, one for the repeat, and no second [0, 1].
  act(() => result.current.onEndReached())
  act(() => result.current.onTab(0))
  await settled(10)
  server.resetHandlers()
  // Page 2 gives 10 + 10 = 20 and page 3 the last 3. The third call finds no further page and asks
  // for nothing.
  for (const count of [20, 23, 23]) {
    act(() => result.current.onEndReached())
    await settled(count)
  }
  expect(asked()).toEqual([
    [0, 1],
    [1, 1],
    [1, 2],
    [1, 2],
    [1, 3],
  ])
  expect(new Set(result.current.data.list?.map(({ feedbackNo }) => feedbackNo)).size).toBe(23)
})

test('a tab that has failed shows no claims of the one before, and asks again only when it is tapped', async () => {
  const { result, settled } = await openCompleted()
  refuse()
  act(() => result.current.onTab(0))
  await waitFor(() => expect(result.current.data).toMatchObject({ list: undefined, pages: { hasFailed: true } }))
  // Reaching the end does not repeat a failed first page, so nothing starts loading.
  act(() => result.current.onEndReached())
  expect(result.current.data.isLoading).toBe(false)
  server.resetHandlers()
  act(() => result.current.onTab(0))
  await settled(2)
  expect(asked()).toEqual([
    [0, 1],
    [1, 1],
    [0, 1],
    [0, 1],
  ])
})

test('pulling the list loads it anew, unless its first page is all there is of it', async () => {
  const { result, settled } = await openCompleted()
  // With just the first page loaded the pull sends nothing, and the next request is [1, 2].
  act(() => result.current.onRefresh())
  act(() => result.current.onEndReached())
  await settled(20)
  // Now two pages are loaded, so the pull asks for page 1 and the list goes from 20 back to 10.
  // The two calls after it come during that load and add no request.
  act(() => result.current.onRefresh())
  act(() => result.current.onRefresh())
  act(() => result.current.onEndReached())
  await settled(10)
  expect(asked()).toEqual([
    [0, 1],
    [1, 1],
    [1, 2],
    [1, 1],
  ])
})

test('a further page that was asked for before the list was read again shows once', async () => {
  const { result, settled } = await openCompleted()
  const page = (pageNum: number) => ok({ list: [{ feedbackNo: `page ${pageNum}` }], totalPage: 3 })
  const second = later(page(2))
  // Page 1 is answered at once, while page 2 waits for second.answer().
  server.use(post(LIST, ({ body }) => (body.pageNum === 2 ? second.reply() : page(1))))
  act(() => result.current.onEndReached())
  // void keeps the promise from act, which would otherwise turn asynchronous and have to be
  // awaited.
  act(() => void result.current.data.pages.refresh())
  second.answer()
  await settled(2)
  expect(result.current.data.list).toMatchObject([{ feedbackNo: 'page 1' }, { feedbackNo: 'page 2' }])
})

// Amounts are in hundredths: 1000000 / 100 = 10000.00. A missing amount reads as zero, a missing
// date as an empty text.
test.each([
  [1000000, '₦10000.00'],
  [5, '₦0.05'],
  [undefined, '₦0.00'],
])('an application for %s reads %s', (totalAmount, text) => {
  expect(describeRecord({ totalAmount })).toMatchObject({
    applicationAmount: text,
    applicationDate: '',
    createTime: '',
  })
})
