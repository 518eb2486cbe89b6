/*
 * Expects a naira text to lower a price in kobo, never below zero, and other texts to leave it.
 */
import { expect, test } from 'vitest'
import { payableOf } from './model'

test.each([
  ['-₦100.00', 1_900_00],
  ['₦1,250.5', 749_50],
  ['-₦5,000', 0],
  ['-10%', 2_000_00],
  ['₦100 on your next order', 2_000_00],
  [undefined, 2_000_00],
])('with the discount "%s" a package of ₦2,000 is paid with %i kobo', (discount, amount) => {
  expect(payableOf(200_000, discount)).toBe(amount)
})
