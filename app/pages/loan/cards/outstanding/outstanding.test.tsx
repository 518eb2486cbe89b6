/*
 * Checks the outstanding card and its list rows through the text they show and the callbacks they
 * fire. The clock is frozen before each test, because due tags and the waiver countdown are
 * measured from it. `show` renders the card with fresh spies, and `tap` finds its target by
 * visible text.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { renderInKit } from '../../../../../simulator/testing'
import type { OutstandingInfo } from '../../shared/homeModel'
import { OutstandingCard, OutstandingCardListItem } from '..'

/**
 * Half an hour before midnight, while the due dates lie ten minutes after it. 6 March is then only
 * 40 minutes away but must read as tomorrow, which a count of full 24-hour spans would miss. Month
 * 2 is March.
 */
const NOW = new Date(2026, 2, 5, 23, 30).getTime()
const day = (date: number) => new Date(2026, 2, date, 0, 10).getTime()

beforeEach(() => void vi.useFakeTimers({ now: NOW }))
afterEach(() => void vi.useRealTimers())

/**
 * Amounts are in hundredths: 500,000 is shown as ₦5,000.
 */
const owed = {
  title: 'Owed',
  amount: 500_000,
  button: 'Repay',
  enable: 1,
  coupon: '-5%',
  subTitle: 'Due',
  subTitle2: 'Soon',
}

function show(info: OutstandingInfo) {
  const actions = { onRepay: vi.fn(), onAmountPress: vi.fn(), onAccountPress: vi.fn() }
  return { ...actions, ...renderInKit(<OutstandingCard info={info} {...actions} />) }
}
/**
 * `getByText` throws unless exactly one element matches, so the tapped text must be unique on the
 * card.
 */
const tap = (text: string) => fireEvent.click(screen.getByText(text))

test.each([
  ['inDays', 'Owed-5%₦5,000RepayDueSoon'],
  ['delay', 'Owed₦5,000RepayDueSoon'],
  ['currentSettled', 'OwedDueSoon'],
  [undefined, 'Owed₦5,000Repay'],
])('one loan in the style %s', (style, words) => {
  // `textContent` joins the pieces without spaces, so each string also fixes their order.
  expect(show({ ...owed, style }).container.textContent).toBe(words)
})

// Just the value 1 enables the button; 2 is as disabled as 0.
test.each([
  [1, 1],
  [0, 0],
  [2, 0],
])('with enable %d the button repays %d times, and the amount opens the bill', (enable, times) => {
  const { onRepay, onAmountPress } = show({ ...owed, enable })
  tap('Repay')
  tap('₦5,000')
  expect(onRepay).toHaveBeenCalledTimes(times)
  expect(onAmountPress).toHaveBeenCalledOnce()
})

// The sentence counts all three accounts while the limit of 2 cuts the rows to A and B. Without
// amounts or due stamps, each row shows a dash and no tag.
test('several loans are all counted, and listed as far as the server allows', () => {
  const outstandingAccounts = ['A', 'B', 'C'].map(productTitle => ({ productTitle }))
  const { container, onAccountPress } = show({ outstandingAccounts, outstandingMaxCount: 2 })
  expect(container.textContent).toBe('--You have 3 loans. Please repay on time.A--B--')
  tap('B')
  expect(onAccountPress).toHaveBeenCalledExactlyOnceWith(outstandingAccounts[1])
})

test('a waiver gives way to the plain card when it ends', () => {
  const amounts = { originalOutstandingAmount: 500_000, currentOutstandingAmount: 400_000, waiverAmount: 100_000 }
  const waiverInfo = { waiverType: 'PARTIAL', waiverEnable: true, validUntil: NOW + 5000, ...amounts }
  const { container, onRepay } = show({ ...owed, waiverInfo })
  expect(container.textContent).toBe('Ends in00:00:05₦4,000₦5,000Settle Now')
  tap('Settle Now')
  expect(onRepay).toHaveBeenCalledOnce()
  // `act` lets React apply the updates set off by the timers before the text is read.
  act(() => void vi.advanceTimersByTime(5000))
  expect(container.textContent).toBe('Owed₦5,000Repay')
})

// A stamp of 0 yields no tag at all, yet the row still shows its amount and fee.
test.each([
  [day(3), 'Overdue 2 Days'],
  [day(4), 'Overdue 1 Day'],
  [day(5), 'Due Date(Today)'],
  [day(6), 'Due Date(Tomorrow)'],
  [day(8), 'Due Date(In 3 Days)'],
  [day(9), 'Due Date Mar 09'],
  [0, ''],
])('a loan due at %d is tagged "%s"', (repaymentDateStamp, tag) => {
  const { container } = renderInKit(<OutstandingCardListItem account={{ repaymentDateStamp, penalty: 250 }} />)
  expect(container.textContent).toBe(`${tag}--Late Repayment Fee ₦2.50`)
})
