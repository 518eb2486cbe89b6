/*
 * Checks the word splitter directly, and the button, label and sheet through taps on their
 * rendered texts. Mock callbacks record what each tap caused.
 */
import { fireEvent, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { host, renderInKit } from '../../../simulator/testing'
import { VXBottomPopBox, VXButton, VXLabel } from '.'
import { piecesOf } from './richWords'

const WORD = (text: string) => ({ text, isBreak: false })
const BREAK = { text: '', isBreak: true }

// The first text splits at its blanks into "one", "\n" and "two". The middle word matches both as
// leading and as trailing breaks, so its single "\n" gives a break on each side of a blank piece.
test.each([
  ['one \n two', [WORD('one '), BREAK, WORD(' '), BREAK, WORD('two')]],
  ['one\ntwo', [WORD('onetwo')]],
  ['one\n\n two', [WORD('one '), BREAK, BREAK, WORD('two')]],
])('the words of %j can wrap', (text, pieces) => {
  expect(piecesOf(text)).toEqual(pieces)
})

test('a button takes one tap in each interval', () => {
  // The clock stands still between two taps, so both fall in one interval until the test moves it
  // on.
  vi.useFakeTimers()
  const onAction = vi.fn()
  renderInKit(
    <>
      <VXButton title="Guarded" assocObj="a" onAction={onAction} />
      <VXButton title="Open" assocObj="b" waitInterval={0} onAction={onAction} />
    </>,
  )
  const tapTwice = (title: string) => {
    fireEvent.click(screen.getByText(title))
    fireEvent.click(screen.getByText(title))
  }
  tapTwice('Guarded')
  tapTwice('Open')
  expect(onAction.mock.calls).toEqual([['a'], ['b'], ['b']])
  vi.advanceTimersByTime(300)
  tapTwice('Guarded')
  // Three calls came before; after 300 ms the guarded button takes the first tap of the new pair
  // and drops the second.
  expect(onAction).toHaveBeenCalledTimes(4)
  vi.useRealTimers()
})

test('the touchable words of a label act, the others do not', () => {
  const onAction = vi.fn()
  renderInKit(<VXLabel>{[{ text: 'I agree to ' }, { str: 'the terms', color: '#6A35FF', onAction }]}</VXLabel>)
  // An exact search finds one word, because the label draws each word as a text of its own.
  fireEvent.click(screen.getByText('agree'))
  expect(onAction).not.toHaveBeenCalled()
  fireEvent.click(screen.getByText('terms'))
  expect(onAction).toHaveBeenCalledOnce()
})

test('a sheet opens when asked, and its button and the back button only ask to close it', async () => {
  const closeCb = vi.fn()
  const autoHideCb = vi.fn()
  const sheet = (visible: boolean) => (
    <VXBottomPopBox visible={visible} fixHei={300} closeCb={closeCb} autoHideCb={autoHideCb}>
      <VXLabel text="Terms" />
    </VXBottomPopBox>
  )
  const { rerender } = renderInKit(sheet(false))
  expect(screen.queryByText('Terms')).toBeNull()

  rerender(sheet(true))
  fireEvent.click(screen.getByRole('button', { name: 'Close' }))
  await host.back()
  // Nobody sets `visible` to false here, so the sheet stays and can ask a second time.
  expect(closeCb.mock.calls).toEqual([[false], [false]])
  expect(autoHideCb).not.toHaveBeenCalled()
  expect(screen.getByText('Terms')).toBeTruthy()
})
