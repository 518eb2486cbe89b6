/*
 * Checks how the form is filled, how the site lists are searched, and what the match and coupon
 * cards show. The card tests need few assertions, because `getByText` throws if the text is
 * missing.
 */
import { screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { renderInKit } from '../../../../simulator/testing'
import { sectionsOf } from './billers'
import { CouponCard } from './components/CouponCard'
import { MatchInfoCard } from './components/MatchInfoCard'
import { emptyForm, fillForm } from './form'

test('the form takes what the back-end proposes, and keeps what was typed before', () => {
  // A `businessAmount` of 0 is no proposal, so the item's 50000 is taken, as text.
  const home = {
    defaultBiller: { billerId: 'A', userIdTips: 'Your ID' },
    defaultItem: { paymentItemId: 'A1', amount: 50_000 },
    businessAmount: 0,
    customerId: '5520917',
  }
  expect(fillForm(emptyForm, home)).toMatchObject({ amount: '50000', userId: '5520917' })
  // The typed values win, but the old error goes because the site has `userIdTips`.
  const typed = { ...emptyForm, amount: '700', userId: '123', userIdError: 'wrong' }
  expect(fillForm(typed, home)).toMatchObject({ amount: '700', userId: '123', userIdError: '' })
})

// A blank search keeps all three groups. Any other one leaves only the full list, ignores case,
// and does not look at `abbreviatedName`.
test.each([
  ['  ', ['Recommend Billers', 'Betting History', 'Billers']],
  ['eko', ['Billers']],
  ['ODDS', ['Billers']],
  ['abbr', []],
])('a search for "%s" shows %j', (search, titles) => {
  const biller = { billerId: 'A', billerName: 'Lagos Odds', shortName: 'EKO', abbreviatedName: 'ABBR' }
  const lists = { recommendBillers: [biller], historyBillers: [biller], allBillers: [biller] }
  expect(sectionsOf(lists, search).sections.map(({ title }) => title)).toEqual(titles)
})

// Months count from 0, so 5 is June.
test.each([
  [new Date(2026, 5, 14, 9, 5).getTime(), '09:05', 'Sun, Jun 14'],
  [String(new Date(2026, 5, 14, 21, 30).getTime()), '21:30', 'Sun, Jun 14'],
  ['0', '19:00', 'Tue, Sep 4'],
  ['soon', '19:00', 'Tue, Sep 4'],
])('a match at %s shows %s', (scheduledTime, time, date) => {
  renderInKit(<MatchInfoCard matchInfo={{ scheduledTime }} />)
  screen.getByText(time)
  screen.getByText(date)
})

// 150,060 minor units are ₦1,500.60, rounded to ₦1,501.
test.each([
  ['Claimed', 150_060, 'Use', '₦1,501'],
  ['claimed', undefined, 'Claim', '₦0'],
])('a coupon that is %s', (status, nominaValue, action, value) => {
  const [onClaim, onUse] = [vi.fn(), vi.fn()]
  renderInKit(<CouponCard couponInfo={{ status, nominaValue }} onClaim={onClaim} onUse={onUse} />)
  screen.getByText(value)
  screen.getByText(action).click()
  expect([onUse.mock.calls.length, onClaim.mock.calls.length]).toEqual(action === 'Use' ? [1, 0] : [0, 1])
})
