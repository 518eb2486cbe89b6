/*
 * Drives the refund page as a user would, by presses on named buttons, and checks what reaches the
 * simulated host and backend. The cases cover the application, its refusal, a lost reply, an early
 * exit, and transfers with little data. Host pages, toasts and logged requests are compared as
 * whole lists, so an extra page or a second application fails a test. Handlers added with
 * `server.use` stand in for one endpoint at a time, while the rest is answered by the simulator.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { resetLastTime, wait } from 'app/utils'
import { expect, test } from 'vitest'
import { compensation } from '../../../../simulator/backend/compensation'
import { fail, get, ok, post } from '../../../../simulator/backend/reply'
import { host, network, openPage, requests, server } from '../../../../simulator/testing'

const CREATE = '/api/order-support/compensate/createOrder'
const DETAIL = '/api/transfer-product/transfer/compensation/compensationRefundPage'
const press = async (name: string | RegExp) => fireEvent.click(await screen.findByRole('button', { name }))
/**
 * Clears the time of the last tap as well, so that the next press is not dropped by `isFastClick`
 * as part of a double tap.
 */
const comeBack = async () => {
  await host.leave()
  resetLastTime()
}
const applyButton = () => screen.findByRole('button', { name: 'Apply Refund' })
/**
 * A button without the attribute counts as enabled.
 */
const isDisabled = (button: HTMLElement) => button.getAttribute('aria-disabled') === 'true'

test('a wrong transfer is asked back once, and its refund can be followed', async () => {
  await openPage('TransferSafeguardRefundPage', { orderNo: 'TR1' })
  expect(isDisabled(await applyButton())).toBe(true)
  fireEvent.click(screen.getByText(/^Terms and Conditions/))
  expect(host.pages).toMatchObject([
    { params: { url: expect.stringContaining('/kova-safe/protocol/fast-transfer-safeguard') } },
  ])
  await host.leave()
  // `getByText` throws if the hint is gone, so the tap on the link must neither have ticked the
  // box nor hidden the hint.
  screen.getByText('Tick here to agree')
  fireEvent.click(screen.getByRole('checkbox'))
  expect(screen.queryByText('Tick here to agree')).toBeNull()
  expect(isDisabled(await applyButton())).toBe(false)
  // The text beside the box takes taps, too.
  for (const disabled of [true, false]) {
    // The box is ticked at this point: the first tap unticks it and disables the button, the
    // second ticks it again.
    fireEvent.click(screen.getByText(/^I have read and agreed on/))
    expect(isDisabled(await applyButton())).toBe(disabled)
  }

  await press('Apply Refund')
  await press('Apply Refund')
  // `findByRole` rejects when two buttons match, so the double press above must have left a single
  // question.
  const confirm = await screen.findByRole('button', { name: 'Confirm' })
  fireEvent.click(confirm)
  fireEvent.click(confirm)
  expect(isDisabled(await applyButton())).toBe(true)
  await screen.findByText('Advance Refund')
  // An array in `toMatchObject` must also match in length, so the second tap on Confirm may not
  // send another application.
  expect(requests(CREATE)).toMatchObject([
    { isBlackBox: true, refundOrderNo: 'TR1', transType: '02', singleId: 'SG775310', queryId: 'QR093412' },
  ])

  resetLastTime()
  await press('Customer Service')
  await press('Customer Service')
  await comeBack()
  await press('View')
  // Skips the terms page, which was opened first. Two taps on Customer Service count as one.
  expect(host.pages.slice(1)).toMatchObject([
    { path: '/main/echat', params: { extra_type: 'xxxxxx' } },
    { path: '/smorder/detail', params: { orderId: 'TR240618093412775' } },
  ])
})

test('after a refused application the user can apply again; one whose reply was lost is not made twice', async () => {
  // With the safeguard there are no terms to tick, so the button can be pressed at once.
  compensation.isSafeguarded = true
  server.use(post(CREATE, () => fail('ORD_0001', 'Try again later')))
  await openPage('TransferSafeguardRefundPage', { orderNo: 'TR1' })
  await press('Apply Refund')
  await press('Confirm')
  await waitFor(() => expect(host.toasts).toEqual(['Try again later']))
  // The button comes back when the refresh after the refusal delivers data and clears
  // `isApplying`.
  await waitFor(async () => expect(isDisabled(await applyButton())).toBe(false))

  server.resetHandlers()
  await waitFor(() => expect(screen.queryByText('Notice')).toBeNull())
  await press('Apply Refund')
  // The application arrives but its answer does not, and the refresh that follows fails too.
  network.mode = 'lost'
  await press('Confirm')
  await screen.findByText('Loading Failed')
  expect(screen.queryByRole('button', { name: 'Apply Refund' })).toBeNull()
  expect(host.toasts).toEqual(['Try again later', 'Network error, please try again.'])
  network.mode = 'normal'
  await press('Retry')
  // The retry finds a refund, although the user saw an error and did not apply again.
  await screen.findByText('Advance Refund')
})

test('who leaves right after the question has not applied', async () => {
  compensation.isSafeguarded = true
  await openPage('TransferSafeguardRefundPage', { orderNo: 'TR1' })
  await press('Apply Refund')
  await press('Confirm')
  await press('Back')
  expect(host.showsLayer).toBe(false)
  // Outlasts the 400 ms that the page waits before it sends the application.
  await wait(450)
  expect(requests(CREATE)).toEqual([])
})

test('a refund opened by its number shows what was taken back, and leads back to the transfer', async () => {
  await openPage('TransferSafeguardRefundPage', { orderNo: 'TR1', compensationOrderNo: 'CP1', fromDetail: true })
  // The sum of the deductions. The popup then lists its parts, one of them ₦8,000.50, which leaves
  // ₦17,000.00 for the rest.
  await press(/^₦25,000.50/)
  await screen.findByText('₦8,000.50(part)')
  // With a refund number the page asks the other detail endpoint.
  expect(requests(DETAIL)).toEqual([])
  await press('Feedback Now')
  expect(host.pages).toMatchObject([{ params: { url: expect.stringMatching(/platform=c&orderNo=CP1$/) } }])
  await comeBack()
  await press('View')
  // The page closes instead of opening the transfer a second time.
  expect(host.showsLayer).toBe(false)
})

test('a transfer that cannot be refunded shows what is known of it, and no more', async () => {
  server.use(get(DETAIL, () => ok({ isApplyRefund: false, transferOrderDTO: { payeeName: 'Ada' } })))
  await openPage('TransferSafeguardRefundPage', { orderNo: 'TR1' })
  await screen.findByText('Ada')
  screen.getByText('₦0.00')
  for (const text of ['Status', 'Time', 'Apply Refund']) expect(screen.queryByText(text)).toBeNull()
  expect(screen.queryByRole('checkbox')).toBeNull()
})

test('a refund whose amount is not known names none', async () => {
  server.use(
    get(DETAIL, () => ok({ compensationOrderDTO: { orderNo: 'CP1' }, transferOrderDTO: { payeeName: 'Ada' } })),
  )
  await openPage('TransferSafeguardRefundPage', { orderNo: 'TR1' })
  await screen.findByText('Payment Amount')
  // The single zero belongs to the transfer, whose amount is shown even when it is missing.
  screen.getByText('₦0.00')
  expect(screen.queryByText('Refund Amount')).toBeNull()
})
