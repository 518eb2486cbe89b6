/*
 * Checks the transaction history, its monthly totals, its paging and the pages of single orders,
 * mostly by driving whole pages against a simulated server and host. Handlers given to
 * `server.use` set the replies, `requests` tells what was sent to a path, and `host` answers
 * pickers and records toasts. Some handlers read a variable of the test, so assigning to it
 * changes the next reply.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { TRANS_TYPE } from 'app/constants'
import { wait } from 'app/utils'
import dayjs from 'dayjs'
import { expect, test } from 'vitest'
import { fail, get, ok, post } from '../../../../simulator/backend/reply'
import { host, layOut, network, openPage, requests, server } from '../../../../simulator/testing'
import { readBefore, withoutRepeats } from './paging'
import type { HistoryQuery } from './service'

const LIST = '/api/finance-account-core/v1/spendSave/transactionHistory/queryList'
const TOTALS = '/api/finance-account-core/v1/spendSave/transactionHistory/queryStat'

/**
 * A text without a zone is read as local time, so midnight here is the midnight of the device.
 */
const time = (text: string) => dayjs(text).valueOf()

// The picker answers with a day in the middle of December, and the page must widen it to the
// month. The end is the first moment of January, for the list and the totals alike.
test('a picked month is listed up to its end, under its own totals', async () => {
  layOut()
  server.use(post(TOTALS, () => fail('1')))
  await openPage('SpendSaveHistoryPage', {}, { example: 'empty' })
  fireEvent.click(await screen.findByText(dayjs().format('MMM')))
  await host.answer(time('2024-12-15'))
  await expect.poll(() => requests(LIST).at(-1)).toMatchObject({ endTime: time('2025-01-01') })
  await expect
    .poll(() => requests(TOTALS).at(-1))
    .toMatchObject({ startTime: time('2024-12-01'), endTime: time('2025-01-01') })
  // The totals fail throughout, so In and Out both show dashes.
  await expect.poll(() => screen.queryAllByText('₦ --')).toHaveLength(2)
})

test('the totals of the months follow the list on a return, and stay when they cannot be read', async () => {
  layOut()
  // While this is 0 the handler fails, so the first visit has no totals and shows a toast.
  let totalMoneyIn = 0
  server.use(post(TOTALS, () => (totalMoneyIn ? ok({ totalMoneyIn }) : fail('1'))))
  await openPage('SpendSaveHistoryPage')
  const comeBack = async () => {
    await host.show('another app')
    await host.show('this app')
  }
  await expect.poll(() => host.toasts).not.toEqual([])
  totalMoneyIn = 100
  await comeBack()
  await screen.findAllByText('₦1.00')
  // A copy, so that a toast added later makes a difference in the last comparison.
  const told = [...host.toasts]
  totalMoneyIn = 200
  await comeBack()
  await screen.findAllByText('₦2.00')
  expect(screen.queryByText('₦1.00')).toBeNull()
  // The count proves that the return did send a request; otherwise unchanged totals would prove
  // nothing.
  const before = requests(TOTALS).length
  network.mode = 'refuse'
  await comeBack()
  await expect.poll(() => requests(TOTALS).length).toBeGreaterThan(before)
  // Gives a late toast or a cleared total the time to appear before both are ruled out.
  await act(() => wait(50))
  expect([screen.queryAllByText('₦2.00').length > 0, host.toasts]).toEqual([true, told])
})

test('entries that share an instant across two pages are all listed, once', async () => {
  // Entries 0 to 18 are a second apart, and entries 19 to 22 share one instant, so a page of 20
  // ends in the middle of that group.
  const all = Array.from({ length: 23 }, (_, index) => ({
    payId: `P${index}`,
    transactionName: `Entry ${index}`,
    gmtCreated: time('2025-03-20') - Math.min(index, 19) * 1000,
  }))
  server.use(
    post<HistoryQuery>(LIST, ({ body: { endTime = -1 } }) =>
      ok({ list: all.filter(({ gmtCreated }) => endTime < 0 || gmtCreated < endTime).slice(0, 20) }),
    ),
  )
  // The handler takes a negative end as no limit and returns entries 0 to 19. The cursor is one
  // millisecond after entry 19, so the second request returns entries 19 to 22. Four rows are
  // fewer than 20, which ends the list, and entry 19, which came twice, must be dropped once.
  const first = await readBefore(-1, 20)
  const second = await readBefore(first.cursor, 20)
  expect([first.hasMore, second.hasMore]).toEqual([true, false])
  expect(withoutRepeats([...first.rows, ...second.rows])).toEqual(all)
})

// The unknown type "zz" takes the request of an interest order but the rows of a withdrawal, as
// those are the fallbacks of `getOrderInfo` and `detailRowsOf`.
test.each([
  [TRANS_TYPE.SPEND_SAVE_DEPOSIT, '/api/finance-saving-product/v1/spendSave/order/depositOrderDetails', 'Amount Spent'],
  [
    TRANS_TYPE.SPEND_SAVE_WITHDRAW,
    '/api/finance-saving-product/v1/spendSave/order/withdrawalOrderDetails',
    'Withdraw to',
  ],
  [TRANS_TYPE.SPEND_SAVE_INTEREST, '/api/finance-account-core/v1/spendSave/transactionHistory/detail', 'Credited to'],
  ['zz', '/api/finance-account-core/v1/spendSave/transactionHistory/detail', 'Withdraw to'],
])('an order of type %s has its own request and rows', async (transType, path, row) => {
  await openPage('SpendSaveDetail', { transType }, { example: 'default' })
  await screen.findByText(row)
  expect(requests(path)).toHaveLength(1)
  fireEvent.click(screen.getByLabelText('Copy Transaction ID'))
  await screen.findByText('Copy successful')
})

test.each([
  ['SpendSaveResult', 'nobody knows', [], ['Processing']],
  ['SpendSaveDetail', 'nobody knows', [], []],
  ['SpendSaveResult', 'is running', [{ orgOrderNo: '71', transactionStatus: 1 }], ['Processing']],
  ['SpendSaveDetail', 'has failed', [{ orgOrderNo: 71, transactionStatus: 3 }], ['Failed']],
])('%s shows how a withdrawal stands that %s', async (page, _, list, words) => {
  // The order itself carries a 2, the code for success. No case expects "Successful", because just
  // the history may decide the status. One case gives the order number as a number, which must
  // still match "71".
  const order = { amount: 12_300, orderStatus: 2, status: 2 }
  server.use(
    get('/api/finance-saving-product/v1/spendSave/order/withdrawalOrderDetails', () => ok(order)),
    post(LIST, () => ok({ list })),
  )
  await openPage(page, { orderNo: '71', transType: TRANS_TYPE.SPEND_SAVE_WITHDRAW })
  await screen.findByText('₦123.00')
  // The amount and the status come from separate requests, so the status may arrive after the
  // amount.
  await act(() => wait(50))
  expect(screen.queryAllByText(/successful|processing|failed/i).map(text => text.textContent)).toEqual(words)
})

test('an order that was opened from the history keeps its status when it is no longer among the latest', async () => {
  layOut()
  const row = { payId: 'P1', transactionName: 'Old withdrawal', gmtCreated: time('2025-03-20'), orgOrderNo: '71' }
  let list = [{ ...row, orgTransactionType: TRANS_TYPE.SPEND_SAVE_WITHDRAW, transactionStatus: 4 }]
  server.use(
    get('/api/finance-saving-product/v1/spendSave/order/withdrawalOrderDetails', () => ok({ amount: 12_300 })),
    post(LIST, () => ok({ list })),
  )
  await openPage('SpendSaveHistoryPage')
  const entry = await screen.findByText('Old withdrawal')
  // Emptied before the press, so the detail page cannot find the order and has to use the status 4
  // that the row handed over.
  list = []
  fireEvent.click(entry)
  await screen.findByText('Refunded')
})

test.each(['SpendSaveDetail', 'SpendSaveResult', 'TilloraCouponDepositDetail', 'TrialCashDetail'])(
  '%s shows no status and no amount that it has not read',
  async page => {
    // With an empty reply, even a default such as "Processing" or a zero amount would be an
    // invention.
    await openPage(page, {}, { example: 'default', backend: 'empty' })
    await screen.findByText('Retry')
    expect(screen.queryByText(/successful|processing|₦/i)).toBeNull()
  },
)
