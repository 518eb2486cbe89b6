/*
 * Checks the name, masking, address and digit-count helpers, and the random text generator. The
 * name checks return a flag and also report to a field, so a mock field records what would be
 * shown. The other helpers are judged by their return values alone.
 */
import { expect, test, vi } from 'vitest'
import {
  containsNonAlphabetic,
  emailValidator,
  hasConsecutiveThree,
  hasCountNumbers,
  maskAccountNumber,
  maskNumber,
} from '..'
import { randomString } from '../spare'

const VOWELS = 'Name cannot be all vowels or consonants'
const REPEATED = 'Name cannot have more than three repeated letters in a row'

test.each([
  ['Chidinma', undefined],
  ['Okkafor', undefined],
  ['Ṣọlá'.normalize('NFC'), undefined],
  ['Ṣọlá'.normalize('NFD'), undefined],
  ['Àìé', VOWELS],
  ['Aaa', VOWELS],
  ['Brrrk', REPEATED],
  ['Nkrm', VOWELS],
  ['123', VOWELS],
])('the name %s', (name, message) => {
  const field = { setErrors: vi.fn() }
  // The first check that fails ends the expression, so a field gets one message at most. "Brrrk"
  // has no vowels either, yet reports the repetition; "Aaa" passes the first check because that
  // one minds case.
  const isRefused = hasConsecutiveThree(name, field) || containsNonAlphabetic(name, field)
  expect(isRefused).toBe(message !== undefined)
  expect(field.setErrors.mock.calls).toEqual(message ? [[[message, 'error']]] : [])
})

test('masked numbers', () => {
  // Ten digits remain after the 0 is dropped, so the mask starts at floor(7 / 2) = 3.
  expect([maskAccountNumber('08031647725'), maskAccountNumber('031647725'), maskAccountNumber(undefined)]).toEqual([
    '803***7725',
    '31647725',
    '',
  ])
  expect([maskNumber('22345678901'), maskNumber('1234'), maskNumber(undefined)]).toEqual([
    '*******8901',
    '1234',
    undefined,
  ])
})

test.each([
  ['chidinma.okafor@mail.com.ng', true],
  ['c+1@mail.ng', true],
  ['chidinma@mail', false],
  ['chidinma mail@x.ng', false],
  ['@mail.ng', false],
  ['a@b..ng', false],
  ['', false],
])('the address "%s" is well formed: %s', (address, isValid) => {
  expect(emailValidator(address)).toBe(isValid)
})

test('a registration number holds two or three digits', () => {
  const accepted = (text: string) => hasCountNumbers(text, 2) || hasCountNumbers(text, 3)
  expect(['LSR 456 AA', 'AB 12 CDE', 'LSR 4567', 'LAGOS'].map(accepted)).toEqual([true, true, false, false])
})

test('random texts leave out what is easily misread', () => {
  expect(randomString()).toMatch(/^[^01IlOo]{32}$/)
  expect(randomString(5)).toHaveLength(5)
})
