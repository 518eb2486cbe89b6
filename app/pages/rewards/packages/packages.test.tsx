/*
 * Runs the package pages against a simulated back-end and host, and the countdown on its own. Most
 * tests replace a reply, open a page by its route name and then check the screen, the requests
 * sent or the commands that reached the host. They cover the amount of an order, reloads at the
 * end of a sale, a failed change of the subscription and the status shown for refused orders.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { fail, get, ok, post, type Reply } from '../../../../simulator/backend/reply'
import { host, later, network, openPage, renderInKit, requests, server } from '../../../../simulator/testing'
import { CouponCountdownLayout } from './components/CouponCountdownLayout'

const HOME = '/api/order-support/v1/couponPackage/couponActivity'
const DETAIL = '/api/order-support/v1/couponPackage/couponOrderDetail'
const ORDER = '/api/order-support/v1/couponPackage/createCouponOrder'

// The countdown test installs fake timers; left in place, they would stall later tests that wait
// in real time.
afterEach(() => void vi.useRealTimers())

test('a package is ordered once, and its payment leads to the order', async () => {
  await openPage('CouponPackagePage')
  // Waits until the home data is on screen. Both clicks below then come without an await between
  // them, so the second arrives while the first order is still being made.
  const buy = await screen.findByRole('button', { name: 'Buy for ₦200' })
  fireEvent.click(buy)
  fireEvent.click(buy)
  await host.answer('paid')
  await screen.findByText('Successful')
  await screen.findByText('08031647725')
  expect(requests(ORDER)).toHaveLength(1)
  // Back on the shop page, the purchase history must show the amount paid.
  await host.back()
  await screen.findByText('- ₦200.00')
})

// The order reply has no orderAmount in either case. With salePrice the order costs 20_000,
// although the detail says 15_000. The field `price` is not read by the page, so the button says
// just "Buy" and the detail's 15_000 is used.
test.each([
  ['the button', { salePrice: 20_000 }, 'Buy for ₦200', 20_000],
  ['the order’s detail', { price: 20_000 }, 'Buy', 15_000],
])('an order that names no price has that of %s', async (_, price, name, orderAmount) => {
  // The lists are deliberately named `sales` and `coupons`, not couponPackageDTOs and couponDTOs,
  // so this also covers how listIn finds them.
  const sale = { packageId: 'a', packageRemainExpireTime: 60_000, coupons: [{ couponName: 'TV Coupon' }], ...price }
  server.use(
    get(HOME, () => ok({ couponOrderDTOs: [], sales: [sale] })),
    post(ORDER, () => ok({ orderNo: 'CB1' })),
    get(DETAIL, () => ok({ payAmount: 15_000 })),
  )
  await openPage('CouponPackagePage')
  await screen.findByText('TV Coupon')
  fireEvent.click(screen.getByRole('button', { name }))
  await host.answer('refused')
  expect(host.commandsSent('new_cashier/open')).toMatchObject([{ orderNo: 'CB1', orderAmount, transType: '' }])
})

test('sales that are over ask for one reload', async () => {
  // The time left is the end minus now.
  const late = () => ({ packageId: 'b', packageRemainExpireTime: -requests(HOME).length })
  // Package a has no time left in its data and b has zero or less, so both clocks start at 0 and
  // both ask for a reload. They must share one request. The second reply gives b a lower value,
  // which is raised to 0 again and must not cause a third.
  server.use(get(HOME, () => ok({ couponPackageDTOs: [{ packageId: 'a' }, late()] })))
  await openPage('CouponPackagePage')
  await expect.poll(() => requests(HOME)).toHaveLength(2)
  // Gives an unwanted third request 200 ms to show up before the count is checked again.
  await act(() => new Promise(resolve => setTimeout(resolve, 200)))
  expect(requests(HOME)).toHaveLength(2)
})

test('a reply from before a change that got none does not say how the subscription stands', async () => {
  const home = ok({ subscriptionSwitch: true, couponPackageDTOs: [{ packageId: 'a', packageRemainExpireTime: 0 }] })
  const { answer, reply } = later(home)
  // The first read is answered at once. Its sale has no time left, so a reload starts, and that
  // reply is held back until answer() is called.
  server.use(get(HOME, () => (requests(HOME).length ? reply() : home)))
  await openPage('CouponPackagePage')
  await expect.poll(() => reply).toHaveBeenCalledOnce()
  // Set only after the reload is under way, so it is the change of the subscription that gets no
  // reply.
  network.mode = 'lost'
  fireEvent.click(screen.getByRole('switch', { name: 'Subscription' }))
  await expect.poll(() => screen.queryByRole('switch')).toBeNull()
  // The held reply still says that the subscription is on. It is older than the lost change, so it
  // must not bring the switch back.
  answer()
  await screen.findByText('Retry')
  expect(screen.queryByRole('switch')).toBeNull()
})

test('a redraw does not put the clock of a sale back', async () => {
  vi.useFakeTimers()
  const refreshHome = vi.fn()
  // Each call makes a new refreshHome function, as a redraw of the parent may do, while the time
  // stays the same. After 10 of the 60 seconds the clock must read 00:00:50; a restart would put
  // it back to a full minute.
  const clock = () => <CouponCountdownLayout packageRemainExpireTime={60_000} refreshHome={() => refreshHome()} />
  const { rerender, container } = renderInKit(clock())
  await act(() => vi.advanceTimersByTimeAsync(10_000))
  rerender(clock())
  expect(container.textContent).toContain('00:00:50')
  // Brings the total to 65 seconds, 5 past the end, so a second call would be noticed.
  await act(() => vi.advanceTimersByTimeAsync(55_000))
  expect(refreshHome).toHaveBeenCalledOnce()
})

test.each<[string, Reply, string | undefined]>([
  ['a refusal', fail('1', 'No'), undefined],
  ['a reply without an order', ok(), undefined],
  ['a refusal whose order has no status', fail('1', 'No', { data: { payAmount: 100 } }), undefined],
  ['a refusal with an order', fail('1', 'No', { data: { orderStatusDesc: 'Failed' } }), 'Failed'],
  ['an order without a status', ok({ payAmount: 100 }), 'successful'],
])('the status after %s', async (_, reply, status) => {
  server.use(get(DETAIL, () => reply))
  // The number contains & and =, which have a meaning in a query string, so the check at the end
  // proves that it arrives whole.
  await openPage('CouponPackageOrderDetail', { orderNo: 'A&B=1' })
  await expect.poll(() => screen.queryByRole('progressbar')).toBeNull()
  // The lower-case 'successful' is in none of the replies: the header shows it for an accepted
  // order without a status text. When neither word is on screen, the result is undefined, as the
  // first three cases expect.
  expect(screen.queryByText(/^(successful|Failed)$/)?.textContent).toBe(status)
  expect(requests(DETAIL)).toEqual([{ orderNo: 'A&B=1' }])
})

test('an order that could not be read shows no amount', async () => {
  await openPage('CouponPackageOrderDetail', { orderNo: 'CB0' })
  await screen.findByText('Retry')
  expect(screen.queryByText(/₦/)).toBeNull()
})
