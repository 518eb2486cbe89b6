/*
 * Drives `useLoad` and `usePagedRows` through requests that stay open until a test settles them. A
 * test names a request by its place, counted from 0 in the order of asking, so answers can arrive
 * late, out of order or after a failure. `openLoad` and `openList` render a hook over such
 * requests and hand back its current result with helpers that act on it. The expectations then
 * compare what was asked with what the hook shows.
 */
import { act, renderHook } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { host } from '../../simulator/testing'
import { TRY_AGAIN } from './toasts'
import { type LoadOptions, useLoad } from './useLoad'
import { type Page, type PageQuery, type PagingOptions, usePagedRows } from './usePagedRows'

// Some tests switch to fake timers; without this, the tests after them would run on a clock that
// stands still.
afterEach(() => void vi.useRealTimers())

/** Requests that end when the test says so, each known by its place. */
function requests<Asked, Answer>() {
  // `asked` and `ends` grow together, because a promise runs its executor at once. So a place
  // means the same request in either list.
  const asked: Asked[] = []
  const ends: { resolve: (answer: Answer) => void; reject: (error: unknown) => void }[] = []
  return {
    asked,
    ask(what: Asked) {
      asked.push(what)
      return new Promise<Answer>((resolve, reject) => ends.push({ resolve, reject }))
    },
    // The async `act` lets the promise and the state updates that follow from it finish, so a test
    // can read the result directly after the `await`.
    answer: (place: number, answer: Answer) => act(async () => ends[place].resolve(answer)),
    refuse: (place: number) => act(async () => ends[place].reject('refused')),
  }
}

/**
 * Renders `useLoad` with a loader that asks for the current key. Unless the options prevent it,
 * the first load starts on mount and takes place 0.
 */
function openLoad(initialProps: LoadOptions<string> = {}) {
  const server = requests<unknown, string>()
  // One entry for each drawing, including those that are replaced at once. `result.current` would
  // show just the last one.
  const drawn: [key: unknown, data: unknown][] = []
  const { result, rerender, unmount } = renderHook(
    options => {
      const load = useLoad(() => server.ask(options.key), options)
      drawn.push([options.key, load.data])
      return load
    },
    { initialProps },
  )
  const call = (name: 'reload' | 'pull' | 'refresh') => act(() => void result.current[name]())
  // Merges with the first props, not with those of the change before: an option given in one
  // change is gone in the next unless it is repeated.
  const change = (options: LoadOptions<string>) => rerender({ ...initialProps, ...options })
  return { ...server, result, drawn, call, change, unmount }
}

// The places are 0 for the load on mount, 1 for the reload and 2 for the refresh. The failure of 1
// is ignored because 2 is already on its way, and the answer to 0 because 2 has been answered.
test('only the newest answer counts, and none after the screen has closed', async () => {
  const onData = vi.fn()
  const onFailure = vi.fn()
  const { result, asked, answer, refuse, call, unmount } = openLoad({ onData, onFailure })
  call('reload')
  call('refresh')
  await refuse(1)
  expect(result.current).toMatchObject({ isLoading: true, hasFailed: false })
  await answer(2, 'new')
  await answer(0, 'old')
  expect(result.current).toMatchObject({ data: 'new', isLoading: false })

  call('refresh')
  // A refresh over known data runs without the loading state.
  expect(result.current.isLoading).toBe(false)
  unmount()
  await answer(3, 'late')
  call('reload')
  // Four requests in all: the reload after unmounting asks for nothing, and the answer to place 3
  // calls neither callback.
  expect([asked.length, onData.mock.calls, onFailure.mock.calls]).toEqual([4, [['new']], []])
})

test.each([
  // What still shows says nothing of the failure; the failure view does.
  ['known', { data: 'first', hasFailed: false }, [TRY_AGAIN]],
  ['in doubt', { data: undefined, hasFailed: true }, []],
])('a failed load can be tried again; of what is %s, a later failure leaves %o', async (state, left, toasts) => {
  const { result, answer, refuse, call } = openLoad()
  await refuse(0)
  expect(result.current).toMatchObject({ isLoading: false, hasFailed: true })
  call('reload')
  expect(result.current).toMatchObject({ isLoading: true, hasFailed: false })
  await answer(1, 'first')
  // Once the data is in doubt, the failed pull takes it away and sets `hasFailed`. Otherwise the
  // data stays, and a toast is what tells of the failure.
  if (state === 'in doubt') act(() => result.current.doubt())
  call('pull')
  await refuse(2)
  expect(result.current).toMatchObject({ ...left, error: 'refused', isPulling: false })
  expect(host.toasts).toEqual(toasts)
})

test('a failure may be followed by another try, with its loader', async () => {
  // Reloads from inside the failure callback, and just the first time; a second failure must end
  // the loading. The state set by the failure must not overwrite that of the reload it has
  // started.
  const tryAgain = vi.fn().mockImplementationOnce(() => void result.current.reload())
  const { result, refuse } = openLoad({ onFailure: tryAgain })
  await refuse(0)
  expect(result.current).toMatchObject({ isLoading: true, hasFailed: false })
  await refuse(1)
  expect(result.current).toMatchObject({ isLoading: false, hasFailed: true })
})

// The numbers are the requests expected after 1000 ms, twice the delay. `reload` asks at once and
// the waiting load must not ask again, which makes 1. `setData` cancels the waiting load, which
// makes 0.
test.each([
  ['reload', 1],
  ['setData', 0],
] as const)('%s ends the wait for what is typed', (name, times) => {
  // Has to come before the hook is rendered, or its delay would run on a real timer.
  vi.useFakeTimers()
  const { result, asked } = openLoad({ delay: 500 })
  act(() => void result.current[name]('known'))
  act(() => void vi.advanceTimersByTime(1000))
  expect(asked).toHaveLength(times)
})

// "1" is replaced after 400 of the 500 ms and never asked for. "12" and "123" each wait their 500
// ms and take places 0 and 1. The second "12" has waited 100 ms when the answer to "123" comes, so
// that answer must not show. The empty text switches loading off, and 1000 ms later there are
// still two requests.
test('what is typed quickly is asked for once, and no drawing shows the answer to another text', async () => {
  vi.useFakeTimers()
  const { result, asked, drawn, answer, change } = openLoad({ key: '', enabled: false, delay: 500 })
  const type = (key: string, pause: number) => {
    change({ key, enabled: key !== '' })
    act(() => void vi.advanceTimersByTime(pause))
  }
  expect(result.current.isLoading).toBe(false)
  type('1', 400)
  type('12', 500)
  await answer(0, '12')
  type('123', 500)
  type('12', 100)
  await answer(1, '123')
  expect(result.current).toMatchObject({ data: undefined, isLoading: true })
  type('', 1000)
  expect(asked).toEqual(['12', '123'])
  // The answers in this test equal their keys, so data that differs from the key of the same
  // drawing belongs to another text.
  expect(drawn.filter(([key, data]) => data !== undefined && data !== key)).toEqual([])
})

// With `keepsPrevious`, May stays visible while June loads. When June fails, May has to go, or it
// would pass for the data of June.
test('the answer to the old key may stay while the new one loads, but not once that has failed', async () => {
  const { result, answer, refuse, change } = openLoad({ key: 'May', keepsPrevious: true })
  await answer(0, 'May')
  change({ key: 'June' })
  expect(result.current).toMatchObject({ data: 'May', isLoading: true })
  await refuse(1)
  expect(result.current).toMatchObject({ data: undefined, hasFailed: true })
})

test('a load may be dropped during another one that shows; a new key never is', async () => {
  const { asked, answer, call, change } = openLoad({ key: 1, dropsWhileBusy: true })
  // Dropped, since the load on mount is still open. The new key is asked for all the same, and so
  // takes place 1.
  call('reload')
  change({ key: 2 })
  expect(asked).toEqual([1, 2])
  await answer(1, 'read')
  call('refresh')
  call('refresh')
  call('pull')
  // Two requests were there before, so of the last three calls two have asked and one was dropped.
  expect(asked).toHaveLength(4)
})

// Given data takes the place of the first load, so place 0 is the refresh here. Its failure leaves
// the data alone; after `doubt` the same failure removes it.
test('what was handed over shows until it is read again, and goes with a failure once it is in doubt', async () => {
  const { result, asked, refuse, call } = openLoad({ given: 'handed over' })
  expect([asked, result.current]).toMatchObject([[], { data: 'handed over', isLoading: false }])
  call('refresh')
  await refuse(0)
  expect(result.current.data).toBe('handed over')
  act(() => result.current.doubt())
  call('refresh')
  await refuse(1)
  expect(result.current).toMatchObject({ data: undefined, hasFailed: true })
})

test('what the screen has saved is not undone by a read from before', async () => {
  const { result, answer, call } = openLoad()
  // Nothing has been read yet, so this change must not make the first answer count as outdated. If
  // it did, "read" would be missing from the final data.
  act(() => result.current.setData(shown => `${shown}!`))
  await answer(0, 'read')
  call('reload')
  // Comes while the reload is open. The answer to place 1 is older than the saved change and is
  // ignored, yet the loading still ends.
  act(() => result.current.setData(shown => `${shown} and saved`))
  await answer(1, 'read')
  expect(result.current).toMatchObject({ data: 'read and saved', isLoading: false })
})

/**
 * Renders a list with two rows to a page. The key is the hook's only prop, so `filter` draws it
 * again with another key.
 */
function openList(end: PagingOptions['end'] = 'emptyPage', dropsWhileBusy = false) {
  const server = requests<PageQuery, Page<string>>()
  const { result, rerender } = renderHook(key => usePagedRows(server.ask, { key, pageSize: 2, end, dropsWhileBusy }), {
    initialProps: 'all',
  })
  return { ...server, result, filter: rerender, more: () => act(() => result.current.loadMore()) }
}

// Each row has a first page that must not end the list and a second that must. A single row out of
// two does not end an `emptyPage` list, while it does end a `shortPage` list. By `total`, 2 of 4
// rows go on and 4 of 4 end; without that field, the short second page ends it. A `hasMore` list
// also ends when the field is missing, or when the page is empty although it says true.
test.each([
  ['emptyPage', { rows: [1] }, { rows: undefined }],
  ['shortPage', { rows: [1, 2] }, { rows: [3] }],
  ['total', { rows: [1, 2], total: 4 }, { rows: [3, 4], total: 4 }],
  ['total', { rows: [1, 2] }, { rows: [3] }],
  ['totalPages', { rows: [1], totalPages: 2 }, { rows: [2, 3], totalPages: 2 }],
  ['hasMore', { rows: [1], hasMore: true }, { rows: [2, 3] }],
  ['hasMore', { rows: [1], hasMore: true }, { rows: [], hasMore: true }],
] as const)('a list that ends by %s goes on after %j and ends with %j', async (end, first, last) => {
  const { result, asked, answer, more } = openList(end)
  await answer(0, first)
  more()
  await answer(1, last)
  more()
  // The second `more()` must not ask, as the list has ended.
  expect(asked).toHaveLength(2)
  expect(result.current).toMatchObject({ rows: [...first.rows, ...(last.rows ?? [])], hasMore: false })
})

// The second page holds new objects with equal content. It adds no rows and ends the list, as a
// back-end that repeats its page would otherwise be asked forever.
test('a page that comes twice ends the list, whatever its fields say', async () => {
  const { result, answer, more } = openList('hasMore')
  await answer(0, { rows: [{ id: 1 }, { id: 2 }], hasMore: true })
  more()
  await answer(1, { rows: [{ id: 1 }, { id: 2 }], hasMore: true })
  expect(result.current).toMatchObject({ rows: [{ id: 1 }, { id: 2 }], hasMore: false })
})

test('a page is asked for once, with the cursor of the one before, and again when it has failed', async () => {
  const { result, asked, answer, refuse, more } = openList()
  // Ignored, because the first page is still open; the request after it would need its cursor.
  more()
  await answer(0, { rows: [1], cursor: 'a' })
  more()
  more()
  expect(result.current.isLoadingMore).toBe(true)
  await refuse(1)
  // A failed next page leaves the rows and does not count as a failure of the list. The page
  // number does not advance either, so the next call asks for page 2 with cursor "a" again.
  expect(result.current).toMatchObject({ rows: [1], hasFailed: false, isLoadingMore: false })
  more()
  const second = { pageNum: 2, pageSize: 2, cursor: 'a' }
  expect(asked).toEqual([{ pageNum: 1, pageSize: 2 }, second, second])
})

// The pull sends no request of its own, but its indicator has to end some time. It ends with the
// page that caused the drop.
test('a pull that is dropped because the next page is loading shows its indicator until that page has come', async () => {
  const { result, asked, answer, more } = openList('emptyPage', true)
  await answer(0, { rows: [1] })
  more()
  act(() => void result.current.pull())
  expect(result.current.isPulling).toBe(true)
  await answer(1, { rows: [2] })
  expect(result.current).toMatchObject({ rows: [1, 2], isPulling: false, isLoadingMore: false })
  expect(asked).toHaveLength(2)
})

test.each(['before', 'during'])('a page asked for %s a refresh follows it; another filter drops it', async when => {
  const { result, asked, answer, more, filter } = openList()
  await answer(0, { rows: [1] })
  if (when === 'before') more()
  act(() => void result.current.refresh())
  if (when === 'during') more()
  // The last request is the refresh in either case: a page asked for during it waits for its
  // answer, and one asked for before it has an earlier place.
  await answer(asked.length - 1, { rows: [10] })
  expect(result.current).toMatchObject({ rows: [10], isLoadingMore: true })
  // Replacing the rows by hand does not cancel the page that is loading.
  act(() => result.current.setRows([11]))
  expect(result.current).toMatchObject({ rows: [11], isLoadingMore: true })
  filter('open')
  // Despite its name, this is the place of the new filter's first page. The loop answers the
  // places from 1 up to it; settling one a second time has no effect.
  const answersBefore = asked.length - 1
  for (let place = 1; place < answersBefore; place++) await answer(place, { rows: [20] })
  // An empty list counts as empty only after its answer, not while it loads.
  expect(result.current).toMatchObject({ rows: [], isLoading: true, isEmpty: false })
  await answer(answersBefore, { rows: [] })
  expect(result.current.isEmpty).toBe(true)
})
