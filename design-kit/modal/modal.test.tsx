import { act, fireEvent, renderHook, screen } from '@testing-library/react'
import { Modal, ThemeProvider, whenDialogGone } from 'design-kit'
import { Animated } from 'react-native'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { host, renderInKit } from '../../simulator/testing'

/** In tests animations jump to their end; here they take their time. */
function timing(_: unknown, { duration }: { duration?: number }) {
  let timer: ReturnType<typeof setTimeout>
  return {
    start(onEnd?: (result: { finished: boolean }) => void) {
      timer = setTimeout(() => onEnd?.({ finished: true }), duration)
    },
    // Drops the end callback, where the real animation would report `finished: false`. `useModal`
    // passes on finished animations only, so its owner sees no difference.
    stop: () => clearTimeout(timer),
  }
}

beforeEach(() => {
  vi.useFakeTimers()
  vi.spyOn(Animated, 'timing').mockImplementation(timing as never)
})
// The slots belong to the module and outlive a test: an alert left open could keep the next test's
// alert from showing.
afterEach(() => {
  Modal.hide()
  vi.useRealTimers()
  vi.restoreAllMocks()
})

/**
 * The async `act` also lets promise callbacks run, so a handler that resolves at once has settled
 * when this returns.
 */
const press = (name: string) => act(async () => void fireEvent.click(screen.getByRole('button', { name })))
const pass = (ms: number) => act(async () => void (await vi.advanceTimersByTimeAsync(ms)))
const shows = (text: string) => screen.queryByText(text) !== null

test('one alert at a time: the next one can open when the first has closed', async () => {
  renderInKit(<div />)
  await act(async () => void Modal.alert({ title: 'First' }))
  const second = Modal.alert({ title: 'Second' })
  await act(async () => void Modal.confirm({ title: 'Another kind' }))
  expect([shows('First'), shows('Second'), shows('Another kind')]).toEqual([true, false, true])
  // A handle closes its slot, not one particular dialog: the second alert never showed, and its
  // handle removes the first.
  await act(async () => second.close())
  expect(shows('First')).toBe(false)

  await act(async () => void Modal.alert({ title: 'Third', okText: 'Got it' }))
  await pass(400)
  await press('Got it')
  // 100 of the 300 ms have passed, so the third alert still holds the slot. The next call is
  // dropped, not queued: 400 ms later neither is there.
  await pass(100)
  await act(async () => void Modal.alert({ title: 'Too early' }))
  await pass(400)
  expect([shows('Third'), shows('Too early')]).toEqual([false, false])
  await act(async () => void Modal.alert({ title: 'Fourth' }))
  expect(shows('Fourth')).toBe(true)
})

test('alerts that follow from the button of another one show in turn, as soon as it has left', async () => {
  renderInKit(<div />)
  const follow = () => {
    // Runs while the first alert is still open, when a direct `Modal.alert` would be dropped. Both
    // actions wait for a free slot; the second alert takes it first, so the third waits for that
    // one to close too.
    for (const title of ['Second', 'Third']) whenDialogGone('alert', () => void Modal.alert({ title }))
  }
  await act(async () => void Modal.alert({ title: 'First', onPress: follow }))
  await press('Confirm')
  await pass(200)
  expect([shows('First'), shows('Second')]).toEqual([true, false])
  await pass(200)
  expect([shows('First'), shows('Second'), shows('Third')]).toEqual([false, true, false])
  await press('Confirm')
  await pass(400)
  expect(shows('Third')).toBe(true)
})

test('a quick second tap does nothing, and neither does any control of a closing dialog', async () => {
  renderInKit(<div />)
  const [onOk, onCancel, onClose] = [vi.fn(), vi.fn(), vi.fn()]
  await act(async () => void Modal.confirm({ onOk, onCancel, onClose, maskClosable: true }))
  const [close, cancel, ok] = screen.getAllByRole('button')
  // `onOk` returns undefined, which is no promise, so the first tap closes the dialog at once.
  // Each later tap, and the back button, then meets a dialog that is no longer open.
  for (const control of [ok, ok, cancel, close, screen.getByTestId('mask')]) fireEvent.click(control as HTMLElement)
  await host.back()
  expect([onOk, onCancel, onClose].map(action => action.mock.calls.length)).toEqual([1, 0, 0])
})

// The last column tells whether the dialog closes. A plain false closes it, since only a promise
// is judged by its value: true or a reason such as `{ respMsg: 'Busy' }` closes, undefined does
// not. A thrown error keeps it open.
test.each([
  ['a plain result', () => false, true],
  ['a promise of true', async () => true, true],
  ['a promise of nothing', async () => {}, false],
  ['a refusal with a reason', () => Promise.reject({ respMsg: 'Busy' }), true],
  ['a refusal without one', () => Promise.reject(), false],
  [
    'an error',
    () => {
      throw new Error('broken')
    },
    false,
  ],
])('%s of a button decides whether its dialog closes', async (_, onOk, closes) => {
  vi.spyOn(console, 'error').mockReturnValue()
  renderInKit(<div />)
  await act(async () => void Modal.confirm({ title: 'Sure?', onOk }))
  await press('Confirm')
  await pass(400)
  expect(shows('Sure?')).toBe(!closes)
  if (!closes) expect(shows('Confirm')).toBe(true)
})

test('while an action runs its button is busy, and the dialog can still be left', async () => {
  renderInKit(<div />)
  // Never settles, so the button stays busy and ignores the second press. "Cancel" keeps a running
  // flag of its own and still works.
  const onOk = vi.fn(() => new Promise(() => {}))
  await act(async () => void Modal.confirm({ title: 'Sure?', onOk }))
  await press('Confirm')
  await press('Confirm')
  expect(onOk).toHaveBeenCalledOnce()
  await press('Cancel')
  await pass(400)
  expect(shows('Sure?')).toBe(false)
})

test('the close control, the back button and an open mask call onClose', async () => {
  renderInKit(<div />)
  const onClose = vi.fn()
  const tapMask = () => act(async () => void fireEvent.click(screen.getByTestId('mask')))
  for (const leave of [() => press('Close'), host.back, tapMask]) {
    await act(async () => void Modal.alert({ title: 'Notice', onClose, maskClosable: true }))
    // The second half of a double tap on what opens the dialog.
    await tapMask()
    expect(shows('Notice')).toBe(true)
    await pass(400)
    await leave()
    await pass(400)
  }
  expect(onClose).toHaveBeenCalledTimes(3)

  await act(async () => void Modal.alert({ title: 'Notice', onClose }))
  await tapMask()
  expect(onClose).toHaveBeenCalledTimes(3)
})

test('a layer that closes under its dialogs can open them again', async () => {
  const { unmount } = renderInKit(<div />)
  await act(async () => void Modal.alert({ title: 'Leaving' }))
  await press('Confirm')
  unmount()
  const early = Modal.alert({ title: 'Nowhere' })
  renderInKit(<div />)
  await act(async () => void Modal.alert({ title: 'Back again' }))
  // With no container mounted, the early call got no key and a `close` that does nothing. Were it
  // tied to the slot, it would remove "Back again" here.
  await act(async () => early.close())
  expect([shows('Leaving'), shows('Nowhere'), shows('Back again')]).toEqual([false, false, true])
})

test('a dialog beneath another container neither hinders the dialogs there nor goes with them', async () => {
  renderInKit(<div />)
  await act(async () => void Modal.alert({ title: 'Beneath' }))
  const above = renderInKit(<div />)
  await act(async () => void Modal.alert({ title: 'Above', okText: 'Got it' }))
  await press('Got it')
  await pass(400)
  expect([shows('Beneath'), shows('Above')]).toEqual([true, false])
  above.unmount()
  await act(async () => void Modal.alert({ title: 'Dropped' }))
  expect(shows('Dropped')).toBe(false)
})

test('the one who opened a dialog can change and close it', async () => {
  const { result } = renderHook(() => Modal.useConfirmModal(), { wrapper: ThemeProvider })
  const [onOk, other, onClose] = [vi.fn(async () => {}), vi.fn(), vi.fn()]
  await act(async () => result.current.show({ title: 'One', onOk, onClose }))
  // The cast gets `onOk` past the type of a patch. The title changes but the handler does not: the
  // press below still reaches the first one.
  await act(async () => result.current.update({ title: 'Two', onOk: other } as object))
  expect(shows('Two')).toBe(true)
  await press('Confirm')
  expect([onOk.mock.calls.length, other.mock.calls.length]).toEqual([1, 0])
  await act(async () => result.current.close())
  await pass(400)
  expect([shows('Two'), onClose.mock.calls.length]).toEqual([false, 1])
})

test('a prompt closes on a true value only', async () => {
  renderInKit(<div />)
  // The false for "Bob" keeps the prompt open, though a confirm would close on it: `usePrompt`
  // wraps the handler in a promise, whose value counts.
  const onOk = vi.fn((value: string) => value === 'Ada')
  await act(async () => void Modal.prompt({ title: 'Name', input: <Field />, onOk }))
  for (const [name, stays] of [
    ['Bob', true],
    ['Ada', false],
  ] as const) {
    await act(async () => void fireEvent.change(screen.getByRole('textbox'), { target: { value: name } }))
    await press('Confirm')
    await pass(400)
    expect(shows('Name')).toBe(stays)
  }
})
const Field = ({ value, onChange }: { value?: string; onChange?: (text: string) => void }) => (
  <input value={value} onChange={event => onChange?.(event.target.value)} />
)

test('a modal reports each opening and closing once, also when its owner changes his mind', async () => {
  const onAnimationEnd = vi.fn()
  const modal = (visible: boolean) => (
    <Modal visible={visible} onAnimationEnd={onAnimationEnd}>
      <div>Plans</div>
    </Modal>
  )
  const { rerender } = renderInKit(modal(true))
  await pass(100)
  rerender(modal(false))
  await pass(100)
  // Each change of `visible` stops the running animation, at 100 and at 200 ms. Only the last
  // opening runs to its end, hence a single true.
  rerender(modal(true))
  await pass(400)
  expect(onAnimationEnd.mock.calls).toEqual([[true]])
  rerender(modal(false))
  expect(shows('Plans')).toBe(true)
  await pass(400)
  expect(onAnimationEnd.mock.calls).toEqual([[true], [false]])
  expect(shows('Plans')).toBe(false)
})

test('the close control of a sheet with fields works even when its mask does not', async () => {
  const onClose = vi.fn()
  renderInKit(<Modal.WithInput visible maskClosable={false} onClose={onClose} />)
  await act(async () => void fireEvent.click(screen.getByTestId('mask')))
  expect(onClose).not.toHaveBeenCalled()
  await press('Close')
  expect(onClose).toHaveBeenCalledOnce()
})
