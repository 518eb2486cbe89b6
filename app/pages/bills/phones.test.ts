/*
 * Checks how pasted and typed phone numbers are reduced to the local, grouped form, and when one
 * is complete.
 */
import { expect, test } from 'vitest'
import { acceptPhone, isWholePhone } from './phones'

test.each([
  ['+234 803 123 4567', '080 3123 4567'],
  ['2348031234567', '080 3123 4567'],
  ['0234 0803 123 4567', '080 3123 4567'],
  ['8031234567', '080 3123 4567'],
  ['0803123456', '080 3123 456'],
  ['0803-12', '080 312'],
  ['', ''],
  ['08031234567 08051234567', undefined],
  ['080312345678', undefined],
])('"%s" is entered as %s', (text, shown) => {
  expect(acceptPhone(text)).toBe(shown)
})

test('a number of 11 digits may be a foreign one', () => expect(isWholePhone('12025550123')).toBe(false))

test('a number that is typed with its country code ends up as the local one', () => {
  let shown = ''
  // Types one digit at a time, keeping the old text when a digit is refused, and collects the
  // digits after which the number is whole: only the last.
  const whole = [...'2348031234567'].filter(digit => {
    shown = acceptPhone(shown + digit) ?? shown
    return isWholePhone(shown)
  })
  expect([shown, whole]).toEqual(['080 3123 4567', ['7']])
})
