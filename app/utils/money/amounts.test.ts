/*
 * Checks the money helpers in both directions: minor units to shown text, and typed text to minor
 * units. Most cases sit at the edges, where a value is missing or unreadable, rounds to zero or
 * would suffer from binary fractions. Formatters differ on a missing amount: amountFormat shows
 * zero, amountFmt shows nothing.
 */
import { expect, test } from 'vitest'
import {
  accAdd,
  accDiv,
  acceptTypedAmount,
  accMul,
  accSub,
  amountFmt,
  amountFormat,
  decimalToCents,
  getAmountWithCurrency,
  numToCents,
  numToYuan,
  payableNaira,
  rateFmt,
  removeThousandNumberFilter,
  sumOf,
  thousandNumberFilter,
} from '..'
import { thousandNum, thumbnailFormat } from '../spare'

// The arguments are amount, decimals and separators. -30 is -0.3 naira, which toFixed(0) writes as
// "-0"; numberFmt then drops the minus.
test.each([
  [[100000000], '1,000,000.00'],
  [['100000000', 0], '1,000,000'],
  [[100000000, 2, false], '1000000.00'],
  [[-100000000], '-1,000,000.00'],
  [[5], '0.05'],
  [[undefined], '0.00'],
  [['abc', 0], '0'],
  // Half a naira goes up, away from zero.
  [[50, 0], '1'],
  [[150, 0], '2'],
  [[250, 0], '3'],
  [[-250, 0], '-3'],
  [[-30, 0], '0'],
  [[12345678, 4], '123,456.7800'],
] as const)('amountFormat of %j is %s', (args, text) => {
  expect(amountFormat(...(args as unknown as Parameters<typeof amountFormat>))).toBe(text)
})

test('an amount with its sign', () => {
  expect(getAmountWithCurrency(150000)).toBe('₦1,500.00')
  expect(getAmountWithCurrency(150000, true, 0)).toBe('₦1,500')
  expect(getAmountWithCurrency(150000, false)).toBe('1,500.00')
  expect(thumbnailFormat(1000000, 0)).toBe('1,000,000')
})

// The flags are withPlus, bare and ungrouped. 0.4 is shown as 0.00 and gets no plus, because the
// sign needs a digit from 1 to 9 in the rounded text.
test.each([
  [[150050], '₦1,500.50'],
  [[150050, true], '+₦1,500.50'],
  [[-150050, true], '-₦1,500.50'],
  [[0, true], '₦0.00'],
  [[-150050, true, true], '-1,500.50'],
  [[150050, true, true, true], '+1500.50'],
  [[0.4, true], '₦0.00'],
  [['/'], '/'],
  [[Number.NaN], ''],
  [[undefined, true], ''],
] as const)('amountFmt of %j is %s', (args, text) => {
  expect(amountFmt(...(args as unknown as Parameters<typeof amountFmt>))).toBe(text)
})

test('a rate is a fraction, shown in per cent', () => {
  // The last rate is -0.001 per cent, which rounds to 0.00 and so loses its minus before the sign
  // is chosen.
  const signed = ['0.0523', -1.5, 0, -0.00001].map(rate => rateFmt(rate, true))
  expect([rateFmt(0.0523), ...signed, rateFmt(null)]).toEqual(['5.23%', '+5.23%', '-150.00%', '0.00%', '0.00%', ''])
})

// The amounts are such that a plain × 100 goes wrong: 1.15 × 100 is 114.99999999999999.
test.each([
  ['1.15', 115],
  ['1,234,567.89', 123456789],
  ['4.35', 435],
  ['.5', 50],
  ['7.', 700],
  ['', 0],
  ['12a', 0],
  ['.', 0],
])('typed naira "%s" are %d minor units', (text, minor) => {
  expect(decimalToCents(text)).toBe(minor)
})

test('an amount field takes naira with two decimals, 15 characters at most', () => {
  // The limit counts the plain text before separators go in: 123456789012.34 has exactly 15
  // characters and passes, though it is shown with 18.
  const texts = ['1,2345.6', '₦2,500.00', '2 500 ', '', '.', '1.234', '12a', '123456789012.34', '1234567890123.45']
  expect(texts.map(acceptTypedAmount)).toEqual([
    '12,345.6',
    '2,500.00',
    '2,500',
    '',
    '.',
    undefined,
    undefined,
    '123,456,789,012.34',
    undefined,
  ])
})

test('hundredths and back', () => {
  // numToCents does not round, so 0.125 stays 12.5; decimalToCents is the one that gives whole
  // minor units.
  expect([numToCents(0.25), numToCents('0.05'), numToCents('0.125'), numToCents('x')]).toEqual([25, 5, 12.5, undefined])
  expect([numToYuan(150050), numToYuan('100'), numToYuan(undefined)]).toEqual(['1500.5', '1', '0'])
})

test('separators go in and out and leave the decimals alone', () => {
  expect(thousandNumberFilter('1234567.1234')).toBe('1,234,567.1234')
  // Old commas are removed before grouping, so a digit typed into a grouped number moves them to
  // the right places.
  expect(thousandNumberFilter('1,2345')).toBe('12,345')
  expect(thousandNumberFilter('.12345')).toBe('.12345')
  expect(thousandNum(-1000000)).toBe('-1,000,000')
  expect(removeThousandNumberFilter('1,234,567.10')).toBe('1234567.10')
})

test('decimal arithmetic', () => {
  expect([accAdd(0.1, 0.2), accSub(0.3, 0.1), accMul(1.1, 100), accMul(0.15, 100)]).toEqual([0.3, 0.2, 110, 15])
  expect([accDiv(1, 3), accDiv(2, 3, 0), accDiv(undefined, 3)]).toEqual(['0.33', '1', 0])
  // Numeric texts count as no number here, so '1' plus 2 is 0 and not 3.
  expect([accAdd('1', 2), accMul(Number.NaN, 2), accSub(null, 1)]).toEqual([0, 0, 0])
  expect(() => accDiv(5, 0)).toThrow('Division by zero is not allowed')
})

test('a sum takes amounts as they come: as texts, or not at all', () => {
  // Unlike accAdd, sumOf reads numeric texts, and a missing amount adds 0 without spoiling the
  // rest.
  expect([sumOf('600000', 10800, undefined, '0.1', 0.2), sumOf()]).toEqual([610800.3, 0])
})

test('what has to be paid leaves no rest', () => {
  // 133301 is 1333.01 naira and goes up to 1334; even 1 kobo costs a whole naira. -50 is held at
  // 0.
  expect([133300, 133301, '133399', 1, -50, undefined].map(payableNaira)).toEqual([1333, 1334, 1334, 1, 0, 0])
})
