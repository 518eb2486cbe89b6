/*
 * Runs the phone number helpers on small tables of typed, stored and missing numbers, with the
 * expected text beside each. The helpers are pure, so the cases share no state and may run in any
 * order. They differ in what they strip and in what they return for bad input, which is a
 * shortened text, an empty one or undefined.
 */
import { expect, test } from 'vitest'
import {
  formatMobileNumber,
  formatPhone,
  formatPhoneForSubmission,
  formatPhoneNumber,
  formatPhoneNumberAddSpace,
  getMobileNumberAcceptedLength,
  getMobileNumberValidLength,
  getPhoneNumberWithoutCountryCode,
  isValidMobileNumber,
  normalizeLocalPhoneNumber,
  validLocalNumber,
} from '..'
import { getSecurityPhoneV2, removeCountryCode } from '../spare'

test('the length of a local number, by country', () => {
  const countries = ['NG', 'GH', 'TZ', 'AO', 'XX', undefined]
  // Unknown and missing countries both end at 11.
  expect(countries.map(getMobileNumberValidLength)).toEqual([11, 10, 10, 9, 11, 11])
  // Only TZ and the 11-digit default lose a digit; GH and AO keep their full length.
  expect(countries.map(getMobileNumberAcceptedLength)).toEqual([10, 10, 9, 9, 10, 10])
})

test.each([
  ['02348031647725', '8031647725'],
  ['2348031647725', '8031647725'],
  ['002348031647725', '8031647725'],
  ['08031647725', '08031647725'],
  ['+2348031647725', '+2348031647725'],
  ['0234', ''],
  [undefined, ''],
])('%s without its country is %s', (number, local) => {
  // The prefixes hold digits only, so a leading "+" keeps the number whole. "0234" has four
  // characters and fails the length check, which gives an empty text.
  expect(getPhoneNumberWithoutCountryCode(number)).toBe(local)
})

test.each([
  ['+234 803 164 7725', '023408031647725'],
  ['00234 803 164 7725', '023408031647725'],
  ['8031647725', '023408031647725'],
  ['08031647725', '023408031647725'],
  ['023408031647725', '023408031647725'],
  ['', ''],
])('%s is sent as %s', (number, sent) => {
  // Submitting twice is harmless: "023408031647725" loses "0234", leaves 11 digits and gets the
  // same prefix back.
  expect(formatPhoneForSubmission(number)).toBe(sent)
})

test('local digits, eleven at most', () => {
  // The digits are 234080316477251; without 234 twelve remain, and the cut drops the final 1.
  expect(normalizeLocalPhoneNumber('+234 (0) 803 164 77251')).toBe('08031647725')
  expect(normalizeLocalPhoneNumber(null)).toBe('')
})

test.each([
  ['08031647725', 'NG', false, true],
  ['8031647725', 'NG', false, false],
  ['8031647725', 'NG', true, true],
  ['0803164772', 'NG', true, false],
  ['0803164772a', 'NG', false, false],
  ['', 'NG', true, false],
])('%s in %s (short form accepted: %s) is valid: %s', (number, country, acceptShort, isValid) => {
  // The short form must not begin with 0, so "0803164772" fails although it has ten digits.
  expect(isValidMobileNumber(number, country, acceptShort)).toBe(isValid)
})

test('grouped and masked', () => {
  expect(['080', '0803', '0803164', '08031647', '0803164 7725'].map(formatPhone)).toEqual([
    '080',
    '080 3',
    '080 3164',
    '080 3164 7',
    '080 3164 7725',
  ])
  expect([formatPhoneNumberAddSpace('0803-164'), formatPhoneNumberAddSpace('0803-164-7725')]).toEqual([
    '0803164',
    '080 3164 7725',
  ])
  // Nine digits hide a middle of three, eleven would hide four.
  expect([formatMobileNumber('08031647725'), formatMobileNumber('803164772', true), formatMobileNumber('123')]).toEqual(
    ['080 3164 7725', '803 *** 772', '123'],
  )
  expect([getSecurityPhoneV2('02348031647725'), getSecurityPhoneV2('123456'), getSecurityPhoneV2(null)]).toEqual([
    '803 *** 7725',
    '123456',
    null,
  ])
})

test('a prefix put on and taken off', () => {
  // Nine digits are padded with two zeros to reach 11.
  expect(formatPhoneNumber('0234', '803164772')).toBe('023400803164772')
  expect([
    removeCountryCode('2348031', '234'),
    removeCountryCode('8031', '234'),
    removeCountryCode(undefined, '234'),
  ]).toEqual(['8031', '8031', ''])
})

// The right length is not enough for NG: "234 8031 2345" has 11 digits but begins with a country
// code. GH skips that check, so 244 may start a local number.
test.each([
  ['803 1234 567', 'NG', '08031234567'],
  ['080 3123 4567', 'NG', '08031234567'],
  ['080 3123 456', 'NG', undefined],
  ['803 1234 56', 'NG', undefined],
  ['234 8031 2345', 'NG', undefined],
  ['244 1234 567', 'GH', '2441234567'],
])('%s in %s is the local number %s', (typed, country, number) => expect(validLocalNumber(typed, country)).toBe(number))
