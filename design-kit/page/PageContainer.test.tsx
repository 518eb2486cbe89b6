/*
 * Checks how the shared page loader comes and goes, and how much room a page leaves at the
 * system's bars. The loader belongs to no single test, so it is hidden after each one.
 */
import { act, screen } from '@testing-library/react'
import { Button, PageContainer, PageLoading } from 'design-kit'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { afterEach, expect, test, vi } from 'vitest'
import { host, renderInKit } from '../../simulator/testing'

/**
 * The `queryAll` form gives an empty list instead of throwing, so that no loader counts as 0.
 */
const loaders = () => screen.queryAllByRole('progressbar').length
const change = (action: () => void) => act(async () => action())

// Runs after a failed test as well, so neither an open loader nor the fake clock reaches the next
// one.
afterEach(() => {
  PageLoading.hide()
  vi.useRealTimers()
})

test('one loader for all who ask: one hide, the back button or its time ends it', async () => {
  vi.useFakeTimers()
  renderInKit(<div />)
  const first = PageLoading.show()
  await change(() => expect(PageLoading.show().key).toBe(first.key))
  expect(loaders()).toBe(1)
  // Two calls to show need only one hide: they are not counted.
  await change(PageLoading.hide)
  expect(loaders()).toBe(0)

  await change(() => void PageLoading.show())
  await host.back()
  expect(loaders()).toBe(0)

  await change(() => void PageLoading.show({ duration: 2000 }))
  await change(() => void vi.advanceTimersByTime(2000))
  expect(loaders()).toBe(0)
})

test('the back button takes the loader of a page away until its next load', async () => {
  const { rerender } = renderInKit(<PageContainer loading />)
  await host.back()
  expect(loaders()).toBe(0)
  // `loading` was still true after the back button, so it has to pass through false before it can
  // bring the loader back.
  rerender(<PageContainer loading={false} />)
  rerender(<PageContainer loading />)
  expect(loaders()).toBe(1)
})

// An inset of 59 is over 50 and loses 5, which gives 54; 47 stays. Without the safe area, the 12
// at the bottom is the button area's own padding.
test.each([
  ['ios', 59, {}, 54, 34],
  ['ios', 47, {}, 47, 34],
  ['ios', 59, { iosTopSafeArea: false, iosBottomSafeArea: false }, 0, 12],
  ['android', 59, {}, 0, 12],
] as const)(
  'on %s with %i on top and %o, bar and buttons keep their distance',
  (platform, top, props, barTop, bottom) => {
    host.facts.platform = platform
    renderInKit(
      <SafeAreaInsetsContext value={{ top, bottom: 34, left: 0, right: 0 }}>
        <PageContainer
          {...props}
          navigatorBar={{ title: 'Borrow' }}
          navigatorBottom={{ render: () => <Button title="Next" /> }}
        />
      </SafeAreaInsetsContext>,
    )
    const paddings = (element: Element | null | undefined) => element && getComputedStyle(element)
    // Up from the button to the row, then to the outer box, which carries the padding.
    const bar = screen.getByRole('button', { name: 'Back' }).parentElement?.parentElement
    expect(Number.parseFloat(paddings(bar)?.paddingTop || '0')).toBe(barTop)
    expect(paddings(screen.getByRole('button', { name: 'Next' }).parentElement)?.paddingBottom).toBe(`${bottom}px`)
  },
)
