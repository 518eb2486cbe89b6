/*
 * Drives the checkout hook against the simulated host, from the press that creates an order to the
 * return that tells its outcome. A test presses by calling `pay`, then lets the host answer, leave
 * or send a notice, and looks at the two shared callbacks and at what the host shows. The
 * callbacks are module-wide mocks, so they are cleared before each test.
 */
import { act, render, renderHook, waitFor } from '@testing-library/react'
import { wait } from 'app/utils'
import { ThemeProvider } from 'design-kit'
import { beforeEach, expect, test, vi } from 'vitest'
import { ask } from '../../simulator/host/stage'
import { host } from '../../simulator/testing'
import { openNewCashier, pageToCashier } from './cashier'
import RNBridge from './index'
import { useCheckout } from './useCheckout'

const onReturn = vi.fn()
const onResult = vi.fn()

beforeEach(() => {
  onReturn.mockClear()
  onResult.mockClear()
  void ask('layer', { pageName: 'Form', params: {} })
})

const open = () => openNewCashier(5000, 'A1', 'bf')
const openForm = () => renderHook(() => useCheckout({ onReturn, onResult }), { wrapper: ThemeProvider })

test.each(['android', 'ios'] as const)(
  'on %s an order is placed once, and the return says how it ended',
  async platform => {
    host.facts.platform = platform
    const { result } = openForm()
    // All four rounds use the same mounted form, so each also shows that the round before has left
    // nothing behind that blocks a new order. The last has no answer: the member just leaves, and
    // the outcome is undefined.
    for (const [answer, outcome] of [
      ['paid', 'success'],
      ['refused', 'failed'],
      ['running', 'pending'],
      [undefined, undefined],
    ]) {
      const create = vi.fn(async () => ({ orderNo: 'A1', open }))
      let ended!: Promise<unknown>
      // Both presses fall into one `act`, before the form can render again as running, so the
      // second has to be dropped by the hook itself. The promise is kept and not awaited here,
      // because `pay` settles only after the checkout has had time to cover the form.
      act(() => {
        ended = Promise.all([result.current.pay(create), result.current.pay(create)])
      })
      expect(result.current.isRunning).toBe(true)
      await (answer ? host.answer(answer) : host.leave())
      await waitFor(() => expect(onReturn).toHaveBeenLastCalledWith(outcome))
      await act(() => ended)
      expect(create).toHaveBeenCalledOnce()
    }
    // Four returns but three results: leaving without an answer still calls `onReturn`, while
    // `onResult` needs a notice from the host.
    expect([onReturn.mock.calls.length, onResult.mock.calls.length]).toEqual([4, 3])
  },
)

test('a press that a slow phone hears of before the return orders nothing; the next one does', async () => {
  const { result } = openForm()
  const create = vi.fn(async () => ({ orderNo: 'A1', open }))
  await act(() => result.current.pay(create))
  await host.answer('paid')
  expect(onReturn).not.toHaveBeenCalled()
  // The first order still counts as opened, so this press waits for the return to be noticed. The
  // return clears the order during that wait, and the press ends without calling `create`.
  await act(() => result.current.pay(create))
  expect([onReturn.mock.calls, create.mock.calls.length]).toEqual([[['success']], 1])
  // Nothing is marked as opened any more, so this press goes straight on to `create`.
  act(() => void result.current.pay(create))
  await host.leave()
  expect(create).toHaveBeenCalledTimes(2)
})

test.each(['has unmounted', 'is still mounted'])('a screen that has closed, and %s, opens no checkout', async state => {
  const { result, unmount } = openForm()
  await host.show('this app')
  // A placeholder until `create` runs and puts the promise's `resolve` here; the test can then
  // close the screen while the order is still being created.
  let answer = (_: { orderNo: string; open: () => void }) => {}
  act(
    () =>
      void result.current.pay(
        () =>
          new Promise(resolve => {
            answer = resolve
          }),
      ),
  )
  // A screen can close in two ways: its component goes, or the host closes the page while the
  // component stays mounted. The hook must notice both once the order arrives.
  if (state === 'has unmounted') unmount()
  else {
    act(RNBridge.exit)
    await wait(1100)
  }
  await act(async () => answer({ orderNo: 'A1', open }))
  expect(host.showing).toBeUndefined()
})

test('an order without a number opens no checkout', async () => {
  const { result } = openForm()
  // The order number is checked before the hook starts to listen for a result or opens anything,
  // and the error reaches the caller of `pay`.
  await act(() => expect(result.current.pay(async () => ({ open }))).rejects.toThrow('names no order'))
  expect(host.showing).toBeUndefined()
})

test('while another page of the host covers the form, the checkout waits for the return', async () => {
  const { result } = openForm()
  let answer = (_: { orderNo: string; open: () => void }) => {}
  const order = new Promise<Parameters<typeof answer>[0]>(resolve => {
    answer = resolve
  })
  act(() => void result.current.pay(() => order))
  // While this second tree is mounted, `pay` holds the finished order at `untilInFront`.
  // Unmounting it lets the checkout open, and only then is there something for the host to answer.
  const above = render(<ThemeProvider />)
  await act(async () => answer({ orderNo: 'A1', open }))
  expect(host.showing).toBeUndefined()
  above.unmount()
  await host.answer('paid')
  await waitFor(() => expect(onReturn.mock.calls).toEqual([['success']]))
})

test.each([0, -5, Number.NaN, undefined as never])('no checkout opens for %s', amount => {
  openNewCashier(amount, 'A1', 'bf')
  pageToCashier(amount, 'A1', 'x5', '85')
  // One message for each of the two calls. NaN and undefined need more than a test for `amount <=
  // 0`, which is false for both.
  expect(host.toasts).toEqual(Array(2).fill('We could not open the payment. Please try again.'))
  expect([host.pages, host.commandsSent('new_cashier/open')]).toEqual([[], []])
})

test('the outcome of another order is not heard; the number may come as a number', async () => {
  const { result } = openForm()
  // This `open` does nothing, so the notices sent below are the only source of a result.
  await act(() => result.current.pay(async () => ({ orderNo: '4711', open() {} })))
  const tell = (orderNo: unknown) => {
    const notice = { orderNo, payStatus: 1 }
    act(() => void host.notify('NoticePayResultToRn', { rn_key_params: JSON.stringify(notice) }))
  }
  tell('4712')
  expect(onResult).not.toHaveBeenCalled()
  // The order was created with the text '4711' and the notice carries the number 4711; the two
  // must still match.
  tell(4711)
  expect(onResult).toHaveBeenCalledOnce()
})
