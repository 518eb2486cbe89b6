/*
 * Checks formatNaira on both sides of its switch to thousands, just above 1,000,000 kobo, and for
 * rounding, negative and missing amounts.
 */
import { expect, test } from 'vitest'
import { formatNaira } from './model'

test.each([
  [null, '--'],
  [0, '₦0.00'],
  [-250, '-₦2.50'],
  [999_999, '₦9,999.99'],
  [1_000_000, '₦10,000.00'],
  [1_000_001, '₦10k'],
  [1_007_500, '₦10.08k'],
  [1_050_000, '₦10.5k'],
  [123_456_789, '₦1,234.57k'],
  [1_500_000_000, '₦15,000k'],
  [-5_000_000, '-₦50k'],
])('%s kobo read %s', (amount, text) => {
  expect(formatNaira(amount)).toBe(text)
})
