/*
 * Checks the way from the confirmation page to the checkout and on to the result, against a
 * simulated backend and host. Tests open the page with an example order, press its button by its
 * text, and judge by the requests sent, the commands the host received and what is on the screen.
 * Where order matters, a reply is held back with `later` until the test has moved on.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react'
import { resetLastTime, wait } from 'app/utils'
import { afterEach, expect, test, vi } from 'vitest'
import { pages, remit } from '../../../simulator/backend/remit'
import { ok, post } from '../../../simulator/backend/reply'
import { host, later, openPage, requests, server } from '../../../simulator/testing'
import { buildCashierExtras, isPreOrderVisibleItem } from './checkout'

const COMPARE = '/api/transfer-product/cross-border/compareRate'
const example = pages.RemitConfirmDetails ?? {}
/**
 * Clears the time of the last press first, so that quick presses in a row are not taken for a
 * double tap.
 */
const press = async (name: string | RegExp) => {
  const text = await screen.findByText(name)
  resetLastTime()
  fireEvent.click(text)
}
const checkouts = () => host.commandsSent('new_cashier/open')

afterEach(() => void vi.useRealTimers())

test('a rate that has moved shows the new amounts; the next press pays them', async () => {
  await openPage('RemitConfirmDetails', example)
  // The rate moves after the page has opened, so the order on it is out of date. The charge is in
  // hundredths: ₦122,789.63 becomes 12,278,963.
  remit.moves++
  await press('Pay ₦123,794.48')
  await press('Refresh Rate')
  await press('Pay ₦122,789.63')
  await waitFor(() => expect(checkouts()).toEqual([expect.objectContaining({ orderAmount: 12_278_963 })]))
})

test('a lock that fails can be tried again, for the same order, as often as it takes', async () => {
  remit.canLockRates = false
  await openPage('RemitConfirmDetails', example)
  await press(/^Pay/)
  await press('Refresh')
  // The first dialog must be gone before the next search, or that search would find it instead of
  // the one from the second failure.
  await waitFor(() => expect(screen.queryByText('Service Updating')).toBeNull())
  expect(await screen.findByText('Service Updating')).toBeTruthy()
  remit.canLockRates = true
  await press('Refresh')
  await waitFor(() => expect(checkouts()).toHaveLength(1))
  // One comparison for the press on Pay and one for each press on Refresh.
  expect(requests(COMPARE)).toEqual(
    Array(3).fill(expect.objectContaining({ orderId: 'CT2406180042', inputType: 1, isBlackBox: true })),
  )
})

test('a comparison with an outcome that this version does not know ends quietly', async () => {
  server.use(post(COMPARE, () => ok({ compareResult: 9, sourceOrderAmount: 100, sourceAmount: 700 })))
  await openPage('RemitConfirmDetails', example)
  await press(/^Pay/)
  // 700 hundredths are shown as ₦7.00: the reply's amount is taken over although its outcome is
  // unknown.
  expect(await screen.findByText('Pay ₦7.00')).toBeTruthy()
  expect([screen.queryByRole('dialog'), checkouts()]).toEqual([null, []])
})

test('a notice without an order number ends only the transfer that was at the checkout', async () => {
  const { container } = await openPage('RemitConfirmDetails', example)
  await press(/^Pay/)
  await host.leave()
  const above = await openPage('RemitConfirmDetails', example)
  const tell = () =>
    host.notify('NoticePayResultToRn', { rn_key_params: JSON.stringify({ transType: 'ct', payStatus: 1 }) })
  // The upper page has opened no checkout yet and the lower one is not in front, so neither takes
  // the notice.
  await tell()
  await within(above.container).findByText('Confirm the Details')
  resetLastTime()
  fireEvent.click(within(above.container).getByText(/^Pay/))
  await waitFor(() => expect(checkouts()).toHaveLength(2))
  await tell()
  await within(above.container).findByText('Successful')
  within(container).getByText('Confirm the Details')
})

test('a rate that has moved is told on its own page, not on one that the host has opened over it', async () => {
  const { answer, reply } = later(ok({ compareResult: 2 }))
  server.use(post(COMPARE, reply))
  await openPage('RemitConfirmDetails', example)
  await press(/^Pay/)
  await waitFor(() => expect(reply).toHaveBeenCalled())
  await openPage('RemitHome')
  answer()
  // Gives a misplaced dialog time to appear, as its absence would prove nothing right away.
  await wait(100)
  expect(screen.queryByText('Exchange Rate Updated')).toBeNull()
  await host.back()
  await screen.findByText('Exchange Rate Updated')
})

test('without an amount to charge there is no checkout', async () => {
  server.use(post(COMPARE, () => ok({ compareResult: '1', sourceOrderAmount: 0 })))
  await openPage('RemitConfirmDetails', example)
  await press(/^Pay/)
  expect(await screen.findByText('Pay Amount is required')).toBeTruthy()
  expect(checkouts()).toEqual([])
})

test('on iOS the checkout comes a moment later: once, and not for a page that has closed', async () => {
  // Time still advances by itself, which the waiting helpers need, and the delay before the
  // checkout can be skipped.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true })
  const { unmount } = await openPage('RemitConfirmDetails', example, { platform: 'ios' })
  await press(/^Pay/)
  await waitFor(() => expect(requests(COMPARE)).toHaveLength(1))
  expect(checkouts()).toEqual([])
  await vi.advanceTimersByTimeAsync(2000)
  expect(checkouts()).toHaveLength(1)
  await host.leave()
  // Lets the screen notice the return.
  await vi.advanceTimersByTimeAsync(100)

  await press(/^Pay/)
  await waitFor(() => expect(requests(COMPARE)).toHaveLength(2))
  // The page closes after the comparison was sent and before the delay is over, so the count stays
  // at one.
  unmount()
  await vi.advanceTimersByTimeAsync(1000)
  expect(checkouts()).toHaveLength(1)
})

test.each(['CT2406180042', undefined])(
  'the result of order %s takes the place of the page, that of another does not',
  async orderNo => {
    // `JSON.stringify` drops an undefined `orderNo`, so in the second case the notice carries no
    // number at all.
    const tell = (orderNo?: string) =>
      host.notify('NoticePayResultToRn', { rn_key_params: JSON.stringify({ transType: 'ct', orderNo, payStatus: 1 }) })
    await openPage('RemitConfirmDetails', example)
    await press(/^Pay/)
    await waitFor(() => expect(checkouts()).toHaveLength(1))
    await tell('CT_OF_YESTERDAY')
    await wait(50)
    screen.getByText('Confirm the Details')
    await tell(orderNo)
    await waitFor(() => expect(screen.queryByText('Confirm the Details')).toBeNull())
  },
)

test('rows are meant for the page, for the checkout, or for both', () => {
  const row = (functionType: number) => ({ contentKey: `Row ${functionType}`, contentValue: 'x', functionType })
  const rows = [0, 1, 2, 3, 9, 10].map(row)
  // Types 0 to 3 are for the page, 10 for the checkout, and 9 for both.
  expect(rows.filter(isPreOrderVisibleItem)).toEqual([0, 1, 2, 3, 9].map(row))
  expect(buildCashierExtras({ ...row(9), contentValue: '' }, rows)).toEqual(
    ['Row 9', 'Row 10'].map(key => ({ key, value: 'x', style: 2, subValue: '', tagIv: '' })),
  )
})

test('whoever leaves while the rate is compared pays nothing', async () => {
  const { answer, reply } = later(ok({ compareResult: 1, sourceOrderAmount: 100 }))
  server.use(post(COMPARE, reply))
  await openPage('RemitConfirmDetails', example)
  await press(/^Pay/)
  // The answer comes after the page was left, and though it allows payment, nothing may open.
  await host.back()
  answer()
  await waitFor(() => expect(requests(COMPARE)).toHaveLength(1))
  await wait(50)
  expect(checkouts()).toEqual([])
})
