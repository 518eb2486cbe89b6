/*
 * Checks what members see when there is nothing to show: the unknown page, the placeholder texts,
 * the foot of a list and the loads behind `WhenRead`. The first test opens a page by name and
 * looks at the calls to the host; the others render single components with fixed props and mock
 * callbacks.
 */
import { fireEvent, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { host, openPage, renderInKit } from '../../../simulator/testing'
import { EmptyPage } from './EmptyPage'
import { EmptyView, LoadState } from './EmptyView'
import { ListFoot } from './ListFoot'
import { together, WhenRead } from './WhenRead'

test('the way out of an unknown page closes the layer', async () => {
  await openPage('NoSuchPage')
  await screen.findByText('Refresh Required for New Feature Access')
  fireEvent.click(screen.getByLabelText('Back'))
  expect(host.calls('exit')).toHaveLength(1)
})

test.each([
  [LoadState.NoData, 'No Data', 'Please try again later', 'Go'],
  [LoadState.LoadFailed, 'Loading Failed', 'Please try again later', 'Retry'],
  [LoadState.NoNetwork, 'No Network Connection', 'Please check your network setting or refresh', 'Refresh'],
  [undefined, 'No Network Connection', 'Please try again later', 'Refresh'],
])('the placeholder of state %s', (status, title, hint, button) => {
  // The last row has no status: it must share title and button with `NoNetwork`, but not the hint.
  const onPress = vi.fn()
  renderInKit(<EmptyView status={status} onPress={onPress} />)
  screen.getByText(title)
  screen.getByText(hint)
  fireEvent.click(screen.getByRole('button', { name: button }))
  // One call with an empty list of arguments: the press event must not reach the handler.
  expect(onPress.mock.calls).toEqual([[]])
})

test('an empty page has a title of its own', () => {
  // An empty title counts as none and gets the default text.
  renderInKit(<EmptyPage title="" />)
  screen.getByText('No Data')
})

// The third row has an error but no further page. `ListFoot` looks at `hasMore` before `error`, so
// it shows the end and no "Retry".
test.each([
  ['a failed page', { error: new Error('offline'), hasMore: true }, 'Retry'],
  ['the end of the list', { error: undefined, hasMore: false }, '-End-'],
  ['a failed reload of a whole list', { error: new Error('offline'), hasMore: false }, '-End-'],
])('under the rows, after %s', (_case, list, shown) => {
  const loadMore = vi.fn()
  const { container } = renderInKit(<ListFoot list={{ ...list, isLoadingMore: false, loadMore }} />)
  expect(container.textContent).toBe(shown)
  fireEvent.click(screen.getByText(shown))
  // The end text is clicked as well, to show that it does not load anything.
  expect(loadMore).toHaveBeenCalledTimes(shown === 'Retry' ? 1 : 0)
})

test('an amount of 0 is shown, one that was not read is asked for again', () => {
  // Only a missing value counts as failed, so `read(0)` is a load that succeeded.
  const read = (data?: number) => ({ data, isLoading: false, hasFailed: data === undefined, reload: vi.fn() })
  const [fee, lost] = [read(0), read()]
  renderInKit(
    <>
      <WhenRead load={fee}>{amount => `Fee ${amount.toFixed(2)}`}</WhenRead>
      <WhenRead load={together(fee, lost)}>{([of, balance]) => `Fee ${of} of ${balance}`}</WhenRead>
      <WhenRead load={{ rows: [], isLoading: false, hasFailed: true, reload: lost.reload }}>Nothing here</WhenRead>
    </>,
  )
  screen.getByText('Fee 0.00')
  // Neither the combined text nor the children of the failed list may appear, although one of the
  // two combined loads has its data.
  expect(screen.queryByText(/of|Nothing/)).toBeNull()
  for (const retry of screen.getAllByRole('button', { name: 'Retry' })) fireEvent.click(retry)
  // There are two "Retry" buttons. The one of `together` repeats `lost` and skips `fee`, which has
  // not failed; the one of the list calls the same mock again. That makes 0 and 2.
  expect([fee, lost].map(load => load.reload.mock.calls.length)).toEqual([0, 2])
})
