/*
 * Checks how rows are loaded page by page, first through the `usePageRequests` hook alone, then
 * through the rendered `InfiniteDataList` and its ref handle. Each test passes in a fake service
 * that records every request in `asked` and leaves its promise pending, so the test picks the
 * order and outcome of the replies. Entries keep the order of sending: `asked[1]` is the second
 * request, whichever is answered first.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react'
import { Text, Toast } from 'design-kit'
import { createRef } from 'react'
import { expect, test, vi } from 'vitest'
import { renderInKit } from '../../simulator/testing'
import { InfiniteDataList, type InfiniteDataListHandle } from '.'
import { usePageRequests } from './usePageRequests'

/** A service whose replies come when the test says so. */
function service() {
  // `asked[n]?.` does nothing if that request was never sent, so a missing one shows up only in
  // the expectations that follow.
  const asked: {
    params: Record<string, unknown>
    reply: (reply: unknown) => Promise<void>
    fail: (why: unknown) => Promise<void>
  }[] = []
  const ask = (params: Record<string, unknown>) =>
    new Promise<unknown>((resolve, reject) => {
      asked.push({
        params,
        // Awaiting `act` lets the hook's promise chain run and its state updates render before the
        // test goes on.
        reply: reply => act(async () => resolve(reply)),
        fail: why => act(async () => reject(why)),
      })
    })
  return { asked, ask }
}
const page = (...list: string[]) => ({ data: { list } })
/**
 * `haveNext` says yes to any reply, so only an empty page can end the paging.
 */
const paging = { responseDataKeys: ['data', 'list'], haveNext: () => true }

test('pages follow one another; one that fails or is malformed is asked for again', async () => {
  const { asked, ask } = service()
  const { result } = renderHook(() => usePageRequests<string, unknown>({ ...paging, service: ask }))
  act(() => result.current.reload({ status: 2 }))
  await asked[0]?.reply(page('a', 'b'))
  act(() => result.current.loadNext())
  // The call before has set `isBusy` at once, so this one sends nothing.
  act(() => result.current.loadNext())
  // Without `data`, reading `list` throws, which counts as a failure: the page index stays at 1
  // and page 2 is due again.
  await asked[1]?.reply({ respMsg: 'No data' })
  act(() => result.current.loadNext())
  await asked[2]?.fail({ respMsg: 'Busy' })
  expect(result.current.rows).toEqual(['a', 'b'])
  act(() => result.current.loadNext())
  await asked[3]?.reply(page('c'))
  expect(result.current.rows).toEqual(['a', 'b', 'c'])
  act(() => result.current.loadNext())
  // A list missing at the very end of the way is an empty page, not a failure. `hasNext` turns
  // false and the last `loadNext` sends nothing, which leaves five requests.
  await asked[4]?.reply({ data: {} })
  act(() => result.current.loadNext())
  expect(asked.map(({ params }) => params)).toEqual(
    [1, 2, 2, 2, 3].map(pageIndex => ({ status: 2, pageSize: 10, pageIndex })),
  )
})

test('a reload overrules the request under way', async () => {
  const { asked, ask } = service()
  const { result } = renderHook(() =>
    usePageRequests<string, unknown>({
      ...paging,
      service: ask,
      queryPageParams: { indexKey: '', sizeKey: 'size', sizeValue: 5 },
    }),
  )
  const cb = vi.fn()
  act(() => result.current.loadPage({ status: 1, reload: true, cb }))
  act(() => result.current.loadPage({ status: 2, reload: true }))
  await asked[1]?.reply(page('new'))
  // This is run 1 while the newest is run 2: its rows are dropped, but its `cb` is still called.
  await asked[0]?.reply(page('old'))
  expect(result.current.rows).toEqual(['new'])
  expect(cb).toHaveBeenCalledOnce()
  // One empty name is enough to leave out both paging fields, so `size` is missing too.
  expect(asked[1]?.params).toEqual({ status: 2 })
})

test('the parent reloads under a loader that always goes, with the text of the search bar', async () => {
  const { asked, ask } = service()
  const list = createRef<InfiniteDataListHandle>()
  const afterQuery = vi.fn()
  const cb = vi.fn()
  renderInKit(
    <InfiniteDataList
      {...paging}
      ref={list}
      service={ask}
      keyExtractor="id"
      renderItem={() => null}
      showSearchBar
      searchValueKey="keyword"
      afterQuery={afterQuery}
    />,
  )
  await asked[0]?.reply(page())
  screen.getByText('No information')

  fireEvent.change(screen.getByPlaceholderText('Search'), { target: { value: 'Ada' } })
  act(() => list.current?.refreshByParent({ status: 2, keyword: 'mine' }))
  // The typed text wins over the `keyword` the parent passes.
  expect(asked[1]?.params).toEqual({ status: 2, keyword: 'Ada', pageSize: 10, pageIndex: 1 })
  screen.getByRole('alert')
  await asked[1]?.fail({ respMsg: 'Service unavailable' })
  expect(afterQuery).toHaveBeenCalledOnce()
  // `getByRole` throws on several matches, so the loader must be gone by the time the error shows.
  expect(screen.getByRole('alert').textContent).toBe('Service unavailable')

  // Removes the error, so that the next alert found can only be the loader.
  act(() => Toast.hide())
  act(() => list.current?.refreshByParent({ cb }))
  screen.getByRole('alert')
  await asked[2]?.reply(page())
  expect(screen.queryByRole('alert')).toBeNull()
  // The request with its own `cb` did not call `afterQuery`, whose count stays at 1.
  expect([cb, afterQuery].map(({ mock }) => mock.calls.length)).toEqual([1, 1])
})

test('rows that take the place of others are read from the top, further ones from where the user is', async () => {
  const { asked, ask } = service()
  const list = createRef<InfiniteDataListHandle>()
  const rows = (...ids: string[]) => ({ data: { list: ids.map(id => ({ id })) } })
  const { container } = renderInKit(
    <InfiniteDataList
      {...paging}
      ref={list}
      service={ask}
      keyExtractor="id"
      renderItem={({ id }: { id: string }) => <Text>{id}</Text>}
    />,
  )
  await asked[0]?.reply(rows('Ada', 'Bola'))
  const scroller = [...container.querySelectorAll('*')].find(
    part => getComputedStyle(part).overflowY === 'auto',
  ) as Element
  scroller.scrollTop = 300
  // With `reload: false` the rows are appended, so the position of 300 has to survive.
  act(() => list.current?.refreshByParent({ _pageIndex: 2, reload: false }))
  await asked[1]?.reply(rows('Chidi'))
  expect([screen.queryByText('Chidi')?.textContent, scroller.scrollTop]).toEqual(['Chidi', 300])
  act(() => list.current?.refreshByParent())
  await asked[2]?.reply(rows('Dayo'))
  expect([screen.queryByText('Ada'), scroller.scrollTop]).toEqual([null, 0])
})
