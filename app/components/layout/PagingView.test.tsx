/*
 * Runs the pager on fake time and checks which pages it reports. A stubbed `scroll` stands in for
 * the browser's, so each automatic turn comes back as a scroll event.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { Text } from 'design-kit'
import { afterEach, expect, test, vi } from 'vitest'
import { layOut, renderInKit } from '../../../simulator/testing'
import { PagingView } from './PagingView'

afterEach(() => void vi.useRealTimers())

test.each([
  [true, [1, 2, 0, 1]],
  [false, [1, 2]],
])('it turns by itself; with loop %s the pages are %j', async (loop, pages) => {
  layOut(300)
  vi.useFakeTimers()
  const onIndexChanged = vi.fn()
  renderInKit(
    <PagingView autoplay autoplayTimeout={0} loop={loop} accessibilityLabel="Pages" onIndexChanged={onIndexChanged}>
      <Text>One</Text>
      <Text>Two</Text>
      <Text>Three</Text>
    </PagingView>,
  )
  const scroller = screen.getByLabelText('Pages')
  // The event fires in a later task, after `scrollLeft` has changed.
  scroller.scroll = ((to: ScrollToOptions) => {
    scroller.scrollLeft = to.left ?? 0
    setTimeout(() => fireEvent.scroll(scroller))
  }) as Element['scroll']

  // The timeout of 0 is raised to 1 second, so 4.8 seconds hold four turns.
  for (let tenth = 0; tenth < 48; tenth++) await act(() => vi.advanceTimersByTimeAsync(100))
  expect(onIndexChanged.mock.calls.flat()).toEqual(pages)
})
