/*
 * Drives the coupon wallet against a simulated host and back-end: each test opens the page,
 * presses what a member would press, and checks the requests, the calls to the host and the text
 * on the screen. later holds a reply back until answer is called, which lets a test act while an
 * order is under way. server.use replaces the reply of one address, either before the page opens
 * or in the middle of a test.
 */
import { fireEvent, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { fail, ok, post } from '../../../../simulator/backend/reply'
import { host, later, network, openPage, paste, requests, server } from '../../../../simulator/testing'

const ORDER = '/api/finance-saving-product/cash/saving/createCashCoupon'
const LIST = '/api/cfront/coupon/userCouponList'

/** The Tillora coupon is first, the prize second. */
const pressUse = async (card = 0) =>
  fireEvent.click((await screen.findAllByRole('button', { name: 'Use' }))[card] as HTMLElement)
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }))

test('a saver’s coupon becomes one order, however often it is pressed', async () => {
  const { answer, reply } = later(ok({ orderId: 'T1' }))
  server.use(post(ORDER, reply))
  await openPage('Coupon')
  await pressUse()
  await expect.poll(() => reply).toHaveBeenCalled()
  // The member cannot leave before the reply, because nothing else reports the outcome of the deposit.
  await host.back()
  expect(host.showsLayer).toBe(true)
  // Neither press may start anything while the first order waits: not a second order for the same
  // coupon, and not the prize's navigateToPageForResult.
  await pressUse()
  await pressUse(1)
  expect(host.calls('navigateToPageForResult')).toEqual([])
  answer()
  await expect
    .poll(() => host.calls('navigateToPage'))
    .toEqual([['/manage_money/tillora_main_activity', { orderAmount: 50_000, orderNo: 'T1' }]])
  // One request for two presses on this coupon. expect.anything accepts any blackBox except null
  // and undefined, so the field has to be there.
  expect(requests(ORDER)).toEqual([
    expect.objectContaining({ couponId: '88001', fromType: 3, blackBox: expect.anything() }),
  ])
})

test('a newcomer orders only with the terms accepted, once, and stays', async () => {
  await openPage('Coupon', {}, { example: 'newcomer' })
  await pressUse()
  await screen.findByText('₦500.0 Will Be Paid Directly Into Your Tillora Account')
  // The box starts ticked, so the first round unticks it and its Confirm must send nothing. The
  // second round ticks it again.
  for (const _ of ['off', 'on']) {
    fireEvent.click(screen.getByRole('checkbox'))
    await press('Confirm')
  }
  const { answer, reply } = later(ok({ orderId: 'T1' }))
  server.use(post(ORDER, reply))
  await press('Confirm')
  await expect.poll(() => reply).toHaveBeenCalled()
  await host.back()
  expect(screen.getByRole('checkbox')).toBeTruthy()
  answer()
  await expect.poll(() => host.calls('navigateToPage')).toHaveLength(1)
  // Confirm was pressed three times, yet one order went out. toEqual without objectContaining also
  // rules out a blackBox, which the saver's order does carry.
  expect(requests(ORDER)).toEqual([{ couponId: '88001', fromType: 3 }])
})

// Each row has a refusal code, whether the member is a newcomer, and a text the window must
// contain. A saver's order leaves with Use, a newcomer's only with Confirm.
test.each([
  ['14003055', false, '₦500'],
  ['14003056', true, '₦500'],
  ['14003057', false, 'No Slots Available'],
  ['fb_open_error_code', true, 'Switch Account to Continue'],
  ['14003000', false, 'OOPS!'],
])('the refusal %s (newcomer: %s) shows "%s" and never reads as paid', async (code, isNewcomer, shows) => {
  server.use(post(ORDER, () => fail(code, 'Not now')))
  await openPage('Coupon', {}, isNewcomer ? { example: 'newcomer' } : {})
  await pressUse()
  if (isNewcomer) await press('Confirm')
  // Going from the server's message up to its modal makes sure that both texts stand in the same
  // window.
  expect((await screen.findByText('Not now')).closest('[aria-modal]')?.textContent).toContain(shows)
  expect(screen.queryByText('Has been paid into your Tillora')).toBeNull()
})

test('a coupon that was used on another phone is not offered again', async () => {
  server.use(post(ORDER, () => fail('14003055', 'Already used')))
  await openPage('Coupon')
  await screen.findByText('Tillora Cash Coupon')
  // The page already shows the coupon from the first read. It can only vanish if the refused order
  // makes the page read the list again.
  server.use(post(LIST, () => ok({ list: [] })))
  await pressUse()
  await screen.findByText('Already used')
  await expect.poll(() => screen.queryByText('Tillora Cash Coupon')).toBeNull()
})

test('a prize opens after the PIN', async () => {
  await openPage('Coupon')
  await pressUse(1)
  // Use has only asked for the PIN at this point; the coupon's page must not open until the host
  // has answered.
  expect(host.calls('navigateToPage')).toEqual([])
  await host.answer()
  await expect
    .poll(() => host.calls('navigateToPage'))
    .toEqual([
      [
        '/main/coupon_detail_page',
        expect.objectContaining({ extra_id: 88_002, business_type: 'CP7312', categoryId: '' }),
      ],
    ])
})

test('a wrong code is told under the field, a right one lists its coupon', async () => {
  await openPage('Coupon')
  await press('Use Redemption Code')
  const field = await screen.findByPlaceholderText('Enter redemption code')
  const type = (value: string) => paste(field, value)
  type('KOVA 2025')
  await press('Redeem')
  await screen.findByRole('alert')
  expect(requests('/api/scene-activity-product/redeemCode/exchangeRedeemCode')).toMatchObject([
    { redeemCode: 'KOVA 2025' },
  ])
  // The error outlives new typing, because only an empty field clears it.
  type('KOVA2026')
  expect(screen.getByRole('alert').textContent).toContain('not valid')
  await press('Redeem')
  await screen.findByText('Welcome Gift')
  await screen.findByText('Redemption successfully')
  expect(host.toasts).toEqual([])
})

test('a code whose redemption got no reply has the coupons read again', async () => {
  await openPage('Coupon')
  await press('Use Redemption Code')
  fireEvent.change(await screen.findByPlaceholderText('Enter redemption code'), { target: { value: 'KOVA2026' } })
  // Counted before the network is lost, since the page's first read is among the requests. The
  // lost reply must add exactly one more.
  const reads = requests(LIST).length
  network.mode = 'lost'
  await press('Redeem')
  await screen.findByText('Redemption failed, please retry')
  await expect.poll(() => requests(LIST).length).toBe(reads + 1)
})

test('a failed first page is not an empty wallet', async () => {
  server.use(post(LIST, () => fail('500', 'Busy')))
  await openPage('Coupon')
  await screen.findByText('Loading Failed')
  expect(screen.queryByText('No Coupon')).toBeNull()
})
