/*
 * Checks that the long list draws rows with equal keys, and that it may shrink while size reports
 * are under way. Rows are plain strings that serve as their own keys, so a repeated string is a
 * repeated key.
 */
import { act } from '@testing-library/react'
import { FlashList, Text } from 'design-kit'
import { expect, test, vi } from 'vitest'
import { renderInKit } from '../../simulator/testing'

const list = (rows: string[]) => (
  <FlashList data={rows} keyExtractor={row => row} renderItem={({ item }) => <Text>{item}</Text>} />
)

test('a row that two pages brought is drawn twice, not left blank once', () => {
  const { container } = renderInKit(list(['Access', 'Fidelity', 'Fidelity', 'Zenith']))
  expect(container.textContent).toBe('AccessFidelityFidelityZenith')
})

test('a list may shrink while the sizes of its rows are being told', () => {
  // Collects the callbacks of the observers that the list creates, so the test decides when sizes
  // are reported.
  const listeners: ((entries: { target: Element }[]) => void)[] = []
  class ResizeObserver {
    constructor(listener: (typeof listeners)[number]) {
      listeners.push(listener)
    }
    observe() {}
    unobserve() {}
    disconnect() {}
  }
  vi.stubGlobal('ResizeObserver', ResizeObserver)
  vi.useFakeTimers()

  const { container, rerender } = renderInKit(list(['Access', 'Fidelity', 'Zenith']))
  expect(container.textContent).toBe('AccessFidelityZenith')

  // Three rows become one, then none; [].join() is '', so the empty list must show no text.
  for (const rows of [['Zenith'], []]) {
    const parts = [...container.querySelectorAll('*')]
    for (const tell of listeners) tell(parts.map(target => ({ target })))
    rerender(list(rows))
    // Work put off by the reports above runs only now, when the list is already shorter.
    act(() => vi.runAllTimers())
    expect(container.textContent).toBe(rows.join())
  }
})
