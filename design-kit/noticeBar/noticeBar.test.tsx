/*
 * Takes one bar through a press on its notice, a double press on its close button and a change to
 * a mode without presses.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { NoticeBar } from 'design-kit'
import { expect, test, vi } from 'vitest'
import { renderInKit } from '../../simulator/testing'

test('a closable bar folds away once, without being pressed; a plain one takes no press', async () => {
  const [onPress, onClose, outdated] = [vi.fn(), vi.fn(), vi.fn()]
  const bar = (mode: string, close = onClose) => (
    <NoticeBar text="Notice" mode={mode} onPress={onPress} onClose={close} />
  )
  const { rerender } = renderInKit(bar('close', outdated))
  rerender(bar('close'))
  fireEvent.click(screen.getByText('Notice'))
  expect(onPress).toHaveBeenCalledTimes(1)

  const close = screen.getByRole('button', { name: 'Close' })
  // The second click sets a flag that is already true, so no second fold starts and `onClose` runs
  // once.
  await act(async () => {
    fireEvent.click(close)
    fireEvent.click(close)
  })
  await vi.waitFor(() => expect(onClose).toHaveBeenCalled())
  // `outdated` belonged to the first render only; the rerender replaced it before the close.
  expect([onPress, onClose, outdated].map(action => action.mock.calls.length)).toEqual([1, 1, 0])

  rerender(bar(''))
  fireEvent.click(screen.getByText('Notice'))
  expect(onPress).toHaveBeenCalledTimes(1)
})
