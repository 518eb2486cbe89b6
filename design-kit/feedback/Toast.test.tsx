/*
 * Checks how long toasts stay, which of two wins and which container shows them, with fake timers
 * in place of waiting. Calls in separate `act` blocks have a drawing between them, while calls in
 * the same block do not, and several results depend on this.
 */
import { act, screen } from '@testing-library/react'
import { Toast } from 'design-kit'
import { AccessibilityInfo } from 'react-native'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { host, renderInKit } from '../../simulator/testing'

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
})

/**
 * Undefined when no toast shows; the query throws if there are two, so it also proves that just
 * one is up.
 */
const text = () => screen.queryByRole('alert')?.textContent
const pass = (ms: number) => act(() => vi.advanceTimersByTime(ms))

test('a toast stays for its time, and one asked for meanwhile is dropped', () => {
  renderInKit(<div />)
  act(() => void Toast.middle({ content: 'Copied' }))
  act(() => void Toast.bottom({ content: 'Saved', duration: Toast.LONG }))
  pass(1400)
  expect(text()).toBe('Copied')
  // 1600 ms have passed in all, so the default time ends between 1400 and 1600 ms. The second
  // message was not queued, as nothing follows.
  pass(200)
  expect(text()).toBeUndefined()
  act(() => void Toast.bottom({ content: 'Saved', duration: Toast.LONG }))
  pass(2900)
  expect(text()).toBe('Saved')
  pass(200)
  expect(text()).toBeUndefined()
})

test('a message shows right after the loader that it follows, for its whole time', () => {
  renderInKit(<div />)
  act(() => void Toast.loading({ duration: Toast.LONG }))
  pass(2000)
  act(() => {
    Toast.hide()
    Toast.failed({ content: 'Photo refused' })
  })
  // 3400 ms after the loader began, past its own `LONG` time: its timer must not end the message.
  pass(1400)
  expect(text()).toBe('Photo refused')
  pass(200)
  expect(text()).toBeUndefined()
})

test('a loader that ends before it is drawn leaves nothing behind', () => {
  renderInKit(<div />)
  act(() => Toast.loading({ duration: Toast.INFINITY })?.hide())
  expect(text()).toBeUndefined()
  // Neither toast is drawn before the block ends, so here the later one shows instead of being
  // dropped.
  act(() => {
    Toast.middle({ content: 'First' })
    Toast.success()
  })
  expect(text()).toBe('Submitted successfully')
})

test('an iPhone reads toasts out, and an empty one does not get in the way of the next', () => {
  const read = vi.spyOn(AccessibilityInfo, 'announceForAccessibility')
  host.facts.platform = 'ios'
  renderInKit(<div />)
  act(() => void Toast.middle({ content: '' }))
  act(() => void Toast.failed({ content: 'Photo refused' }))
  // The empty toast is not read out, and the next one is not dropped on its account.
  expect(read.mock.calls).toEqual([['Photo refused']])
})

test('the newest container shows a toast, and `hide` also ends a loader beneath it', () => {
  // Without a container there is nowhere to draw, and the call returns no handle.
  expect(Toast.middle({ content: 'Nowhere' })).toBeUndefined()
  const below = renderInKit(<div />)
  act(() => void Toast.loading({ duration: Toast.INFINITY }))
  const newest = renderInKit(<div />)
  act(() => void Toast.middle({ content: 'Copied' }))
  expect([below, newest].map(({ container }) => container.textContent)).toEqual(['loading', 'Copied'])

  // One call clears both containers: a loader left below would still be found as an alert.
  act(Toast.hide)
  expect(text()).toBeUndefined()
  newest.unmount()
  act(() => void Toast.middle({ content: 'Below' }))
  expect(text()).toBe('Below')
})
