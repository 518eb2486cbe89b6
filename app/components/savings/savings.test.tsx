/*
 * Checks the savings helpers and components from outside, through what they return, show on the
 * screen or send to the host. Components are rendered with `renderInKit`, while `server` answers
 * requests and `host` records toasts and opened pages. Some assertions compare a whole recorded
 * list, so they count on it being empty when a case begins. Steps that prepare storage or replies
 * come before the render that uses them.
 */
import { fireEvent, screen } from '@testing-library/react'
import { writeText } from 'app/platform/storage'
import { explainTimeout, TRY_AGAIN } from 'app/request'
import { resetLastTime } from 'app/utils'
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { ok, post } from '../../../simulator/backend/reply'
import { host, renderInKit, server } from '../../../simulator/testing'
import { TransactionHelpBlock } from '../help/TransactionHelpBlock'
import {
  AmountEntry,
  buildOrderResult,
  constructorList,
  HistoryFilters,
  License,
  quickAmount,
  resultRow,
  subscribePayResult,
  tellOrderFailure,
} from '.'
import { withSavingsNumbers } from './numbers'

const HOUR = 3_600_000

test('amounts, counts and times are numbers; numbers of accounts and compact dates stay texts', () => {
  // As a number the account would lose its leading zero and become 123456789.
  const texts = { beneficiaryAccount: '0123456789', payDate: '20261205', applyTime: '202612' }
  // `savingFrequencyDate` and `gmtTime` are the counterparts of `payDate` and `applyTime` above: a
  // similar ending of the name, but a real figure.
  const numbers = { saveAmount: '500', dayCount: '2', savingFrequencyDate: '5', gmtTime: '1798395976140' }
  // The figures sit in a list inside the object, which proves that the conversion also reaches
  // nested records.
  expect(withSavingsNumbers({ ...texts, list: [numbers] })).toEqual({
    ...texts,
    list: [{ saveAmount: 500, dayCount: 2, savingFrequencyDate: 5, gmtTime: 1798395976140 }],
  })
})

// Kept names count for less than six hours: at 21,540,000 ms they are still shown, at 21,600,000
// ms the server is asked. The minute of slack covers the time that passes between writing the age
// and reading it. The last case is new enough but cannot be parsed, so it also falls back to the
// server.
test.each([
  [6 * HOUR - 60_000, '{"savingMainbody":"Kept Bank"}', 'Kept Bank'],
  [6 * HOUR, '{"savingMainbody":"Kept Bank"}', 'Fresh Bank'],
  [0, 'no JSON', 'Fresh Bank'],
])('provider names that are %i ms old: %s', async (age, kept, name) => {
  // The reply differs from the kept name, so the name on the screen tells which source was used.
  server.use(
    post('/api/finance-bff-product/v1/wealthCommon/getWealthMainbodyInfo', () => ok({ savingMainbody: 'Fresh Bank' })),
  )
  await writeText('wealth_mainbody_data', kept)
  await writeText('wealth_mainbody_time', String(Date.now() - age))
  renderInKit(<License showFund />)
  await screen.findByText(name)
  expect(screen.getByText('OAML')).toBeTruthy()
})

// The columns are status, title, tip, rows and buttons. Status 1 adds the completion time to the
// one given row, which makes 2. Status 2 picks the tip at index 2 - 1 = 1, the failed one. Status
// 4 has no header entry, so the model keeps its defaults and just the given row.
test.each([
  [1, 'Successful', '', 2, 1],
  [2, 'Transaction Failed', 'No money', 1, 1],
  [3, 'Processing', '', 1, 1],
  [4, '', '', 1, 0],
])('the result of an order with status %i', (status, title, tip, rows, buttons) => {
  // Each status gets a completion time and a failure tip, so the cases also prove that they are
  // left out where they do not belong.
  const model = buildOrderResult(
    { status },
    {
      orderId: 'A1',
      request_api: '/api/x',
      status,
      tips: { failed: 'No money' },
      completionTime: Date.now(),
      content_kvs: [resultRow('Amount', '₦1.00')],
    },
  )
  expect([model.header_desc, model.header_tip, model.content_kvs.length, model.bottom_kvs.length]).toEqual([
    title,
    tip,
    rows,
    buttons,
  ])
})

test('the same month of another year has a header of its own', () => {
  // Four entries and two headers make six lines. The third entry opens no header, and January
  // returns as a new one because the year differs.
  const lines = constructorList(['2026-01-30', '2026-01-02', '', '2025-01-31'], day => day)
  expect(lines.map(line => (line.itemType ? line.month : '-'))).toEqual(['2026-01', '-', '-', '-', '2025-01', '-'])
})

test('the amount field refuses a third decimal, and takes a quick amount', () => {
  // The field shows the `value` it is given, so a parent has to keep the text between the two
  // changes.
  function Screen() {
    const [text, setText] = useState('')
    return <AmountEntry value={text} onChangeText={setText} quickAmounts={[quickAmount(123456, 'All')]} />
  }
  renderInKit(<Screen />)
  // The second value has three decimals and must leave the first in place, shown with its
  // thousands separator.
  for (const value of ['1500.25', '1,500.255']) fireEvent.change(screen.getByRole('textbox'), { target: { value } })
  expect(screen.getByDisplayValue('1,500.25')).toBeTruthy()
  // The quick amount is in minor units: 123456 becomes 1,234.56.
  fireEvent.click(screen.getByText('All'))
  expect(screen.getByDisplayValue('1,234.56')).toBeTruthy()
})

test('a filter tells its choice and closes', () => {
  const onChoose = vi.fn()
  const options = [
    { label: 'All', key: '0' },
    { label: 'Fail', key: '3' },
  ]
  // `chosen` stays '0' throughout, so the list has to close by itself and not because of a new
  // prop.
  renderInKit(<HistoryFilters filters={[{ title: 'Status', options, chosen: '0', onChoose }]}>{null}</HistoryFilters>)
  fireEvent.click(screen.getByText('Status'))
  fireEvent.click(screen.getByText('Fail'))
  expect(onChoose.mock.calls).toEqual([['3']])
  // `queryByText` returns null for a missing text, where `getByText` would throw.
  expect(screen.queryByText('Fail')).toBeNull()
})

// The first two are plain refusals, told with the server's message or the general one. The other
// three leave open whether the order went through, so the member is sent to the plans first.
test.each([
  [{ respCode: '1', respMsg: 'The account is closed' }, 'The account is closed'],
  [{ respCode: '1' }, TRY_AGAIN],
  [
    { respCode: 'SYS_0500', respMsg: 'The service is busy. Please try again later.' },
    expect.stringContaining('check your plans before you try again'),
  ],
  [new Error('Network Error'), expect.stringContaining('check your plans before you try again')],
  [new Error('timeout of 60000ms exceeded'), expect.stringContaining('check your plans before you try again')],
])('an order that no checkout confirms fails with %o', (failure, told) => {
  explainTimeout(failure)
  tellOrderFailure(failure, 'plans')
  // The same error is reported twice on purpose: the list below may hold just one toast.
  tellOrderFailure(failure, 'plans')
  expect(host.toasts).toEqual([told])
})

test('an entry of the help card without its link does nothing', () => {
  renderInKit(<TransactionHelpBlock orderNo="A1" />)
  fireEvent.click(screen.getByText('Customer Service'))
  // Forgets the tap above, so that the next one is not taken for the second half of a double tap.
  resetLastTime()
  // The second half of a double tap opens nothing.
  for (const _ of [1, 2]) fireEvent.click(screen.getByText('Feedback Now'))
  // `toMatchObject` also compares the length of a list, so this proves that exactly one page was
  // opened.
  expect(host.pages).toMatchObject([{ params: { url: expect.stringContaining('orderNo=A1') } }])
})

test('a subscription hears the results of its name, or all without one', async () => {
  const [named, all] = [vi.fn(), vi.fn()]
  const ends = [subscribePayResult(named), subscribePayResult(all, '')]
  for (const resultNoticeName of ['LockoraDeposit', 'Other']) {
    // The host sends its parameters as JSON text, hence the nested `stringify`.
    await host.notify('NoticePayResultToRn', { rn_key_params: JSON.stringify({ resultNoticeName }) })
  }
  for (const end of ends) end()
  // Of the two notices, the first subscription hears one and the second both.
  expect([named.mock.calls.length, all.mock.calls.length]).toEqual([1, 2])
})
