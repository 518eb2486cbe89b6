/*
 * Checks small rules of the bills pages without opening a page: addresses, gift card prices and
 * search, help links, and the conversion of replies. The tests call the functions directly, except
 * the last, which stubs a URL on the simulated server and reads it through `billRequest`.
 */
import { expect, test } from 'vitest'
import { get, ok } from '../../../simulator/backend/reply'
import { server } from '../../../simulator/testing'
import { buildGiftCardSections, filterGiftCards } from './giftCard/catalog'
import { calculateGiftCardPrice, formatGiftCardNaira } from './giftCard/prices'
import { billRequest } from './request'
import { isAllowedTripUrl, isTrustedMessageOrigin } from './trip/addresses'
import { withOrderFacts } from './ussdOrder/help'

test.each([
  ['https://WWW.trips.example:8443/a?b=@c', true],
  ['http://www.trips.example/', false],
  ['https://evil.example/@www.trips.example', false],
  ['https://evil.example\\@www.trips.example', false],
  ['https://www.trips.example:1@evil.example', false],
  ['https://www.trips.example.evil.example', false],
])('the trip address %s is allowed: %s', (url, isAllowed) => expect(isAllowedTripUrl(url)).toBe(isAllowed))

test('another allowed host may not ask for a payment', () =>
  expect(isTrustedMessageOrigin('https://test.trips.example/a', 'https://www.trips.example')).toBe(false))

test('gift card prices round up to a hundredth of a kobo, and show without trailing zeros', () => {
  // 3 × 33.333 = 99.999 becomes 100. In floating point 3 × 0.1 lies just above 0.3, so it becomes
  // 0.31.
  expect([33.333, 0.1].map(unit => calculateGiftCardPrice('3', unit))).toEqual([100, 0.31])
  expect([10_000_000, 1050, 5, 0, '5'].map(formatGiftCardNaira)).toEqual(['₦100,000', '₦10.5', '₦0.05', '₦0', '₦0'])
})

test('"#" ends the catalog, and short names are searched too', () => {
  const billers = [{ billerName: '7 Up' }, { billerName: 'beta', billerShortName: 'ST' }, { billerName: 'Alpha' }]
  expect(buildGiftCardSections(billers).map(({ title }) => title)).toEqual(['A', 'B', '#'])
  expect(filterGiftCards(billers, ' st ')).toEqual([billers[1]])
  expect(filterGiftCards([{ billerName: "Ada's" }], 'ada’s')).toHaveLength(1)
})

test("a help link gets the order's facts, and keeps its own", () =>
  expect(withOrderFacts('/faq?transType=x', { payAmount: 698, orderStatusDesc: 'A&B' })).toBe(
    '/faq?transType=x&paymentType=USSD%20Charge&paymentMethod=&orderStatusDesc=A%26B&amount=698&time=&entryType=order',
  ))

// Both names end in "count", but the pattern skips one that follows "ac". The account so keeps its
// leading zero.
test('a count is a number, an account is none', async () => {
  const url = '/api/test/record'
  server.use(get(url, () => ok({ itemCount: '3', beneficiaryAccount: '0123456789' })))
  expect((await billRequest({ url })).data).toEqual({ itemCount: 3, beneficiaryAccount: '0123456789' })
})
