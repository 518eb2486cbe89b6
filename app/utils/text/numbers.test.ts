/*
 * Checks that ordinal endings follow the last digit, teens excepted.
 */
import { expect, test } from 'vitest'
import { ordinalOf } from './numbers'

test('ordinals', () => {
  expect([1, '2', 12, 20, 21, 43, 111].map(ordinalOf)).toEqual(['1st', '2nd', '12th', '20th', '21st', '43rd', '111th'])
})
