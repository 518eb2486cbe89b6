/*
 * Runs `deposit` against a simulated back end and checks that orders do not overlap and that a
 * missing order leads to an alert, not to the checkout.
 */
import { screen } from '@testing-library/react'
import { resetLastTime } from 'app/utils'
import { expect, test } from 'vitest'
import { fail, ok, post } from '../../../../simulator/backend/reply'
import { host, later, renderInKit, requests, server } from '../../../../simulator/testing'
import { deposit } from './deposit'

const ORDER = '/api/finance-saving-product/v1/lockora/createDepositOrder'

test('a second deposit while the first is on its way sends nothing and leaves the loader', async () => {
  host.facts.platform = 'ios'
  // The reply is held back until `answer()`, which keeps the first order pending during the second
  // call.
  const { answer, reply } = later(ok({ orderId: 'L1' }))
  server.use(post(ORDER, reply))
  const first = deposit(5000)
  // Without this the second call could already end at `isFastClick`, and `isOrdering` would go
  // untested.
  resetLastTime()
  await deposit(5000)
  expect(host.calls('showHud')).toEqual([[true]])
  await answer()
  await first
  expect(requests(ORDER)).toHaveLength(1)
  expect(host.commandsSent('new_cashier/open')).toMatchObject([{ orderNo: 'L1', orderAmount: 5000, transType: 'bf' }])
})

// The second case is a successful reply without an `orderId`.
test.each([
  [fail('fb_open_error_code', 'Use your main account'), 'Switch Account to Continue'],
  [ok(), 'Deposit failed'],
])('a deposit without an order is an alert', async (reply, title) => {
  server.use(post(ORDER, () => reply))
  renderInKit(<i />)
  await deposit(5000)
  await screen.findByText(title)
  expect(host.commandsSent('new_cashier/open')).toEqual([])
})
