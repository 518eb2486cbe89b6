/*
 * Checks the arithmetic and the rows of a quote, and the helpers that clean, reformat and limit
 * typed amounts. Most quotes here use the rate 0.0123 and the fee rate 0.015, so the expected
 * numbers can be compared between tests.
 */
import { expect, test } from 'vitest'
import { getAmountLimitError, sanitizeDecimalAmount, toEditableAmount } from './amounts'
import { CROSS_BORDER_INPUT_TYPE } from './constants'
import { applyCrossBorderQuote, calcFromSourceAmount, calcFromTargetAmount, hasValidQuoteRates } from './quote'

const { NONE, SOURCE, TARGET } = CROSS_BORDER_INPUT_TYPE

/** In minor units, at 81.31 naira for a cedi and a fee of 1.5 %. */
test.each([
  { typed: 'receive', amount: 12345, converted: 1003772, fee: 15057, pay: 1018829, receive: 12345 },
  { typed: 'receive', amount: 5000, converted: 406550, fee: 6098, pay: 412648, receive: 5000 },
  { typed: 'pay', amount: 412648, converted: 406550, fee: 6098, pay: 412648, receive: 5000 },
  { typed: 'pay', amount: 100000, converted: 98522, fee: 1478, pay: 100000, receive: 1211 },
  { typed: 'pay', amount: 1, converted: 1, fee: 0, pay: 1, receive: 0 },
])('$typed $amount: pay $pay, receive $receive', ({ typed, amount, converted, fee, pay, receive }) => {
  // The rate gives 1 / 0.0123 = 81.3008, rounded up to 81.31. To receive 123.45, the member
  // converts 10037.7195, rounded up to 10037.72, and the fee of 150.5658 becomes 150.57. To pay
  // 1000.00, the fee inside it is 14.78, and 985.22 / 81.31 = 12.1168 is rounded down to 12.11.
  const calculate = typed === 'pay' ? calcFromSourceAmount : calcFromTargetAmount
  expect(calculate(amount, 0.0123, 0.015)).toEqual({
    convertedSourceAmount: converted,
    feeAmount: fee,
    sourceAmount: pay,
    targetAmount: receive,
  })
})

// A fee rate of "0" is valid, but an empty text is not: `Number('')` would be 0 and make a missing
// fee look free.
test.each([
  [{ rateQuery: 0.0123, feeRate: '0' }, true],
  [{ rateQuery: ' 0.0123 ', feeRate: 0.015 }, true],
  [{ rateQuery: '0.0123', feeRate: '' }, false],
  [{ rateQuery: '0', feeRate: 0 }, false],
  [{ rateQuery: -1, feeRate: 0 }, false],
  [{ rateQuery: 'soon', feeRate: 0 }, false],
  [undefined, false],
])('rates %j can be quoted with: %s', (quote, isValid) => {
  expect(hasValidQuoteRates(quote)).toBe(isValid)
})

test('the fee stands in every fee row, in a new one when there is none, and nowhere when it is free', () => {
  const rate = { contentKey: 'Rate', contentValue: '81.31' }
  // The fee is 15057 kobo for this amount at the rate 0.015, as in the first table.
  const rowsFor = (feeRate: number, items: object) =>
    applyCrossBorderQuote({ rateQuery: 0.0123, feeRate, items }, { inputType: TARGET, targetAmount: 12345 }).items
  const fee = '₦150.57'
  expect(rowsFor(0.015, [rate])).toEqual([rate, { contentKey: 'Fee', contentValue: fee }])
  // Rows are recognised by label in any case. Each match gets the whole fee, and its other fields
  // stay.
  expect(rowsFor(0.015, [{ contentKey: 'TAX', descValue: 'x' }, rate, { contentKey: 'Service fee' }])).toEqual([
    { contentKey: 'TAX', descValue: 'x', contentValue: fee },
    rate,
    { contentKey: 'Service fee', contentValue: fee },
  ])
  expect(rowsFor(0, [rate, { contentKey: 'Fee' }])).toEqual([rate])
})

// A source amount counts only with the type SOURCE. If it is missing, the target amount is used
// instead; a 0 is not missing, so it does not fall back to 5000 and nothing is calculated.
test.each([
  { inputType: NONE, sourceAmount: 100000, receives: undefined },
  { inputType: SOURCE, sourceAmount: 100000, targetAmount: 5000, receives: 1211 },
  { inputType: SOURCE, targetAmount: 5000, receives: 5000 },
  { inputType: SOURCE, sourceAmount: 0, targetAmount: 5000, receives: undefined },
])('the side that was typed decides: $inputType, $sourceAmount, $targetAmount', ({ receives, ...input }) => {
  expect(applyCrossBorderQuote({ rateQuery: 0.0123, feeRate: 0.015 }, input).targetAmount).toBe(receives)
})

// A trailing point stays, so that typing can go on. Later points are dropped, and a third decimal
// is cut off.
test.each([
  ['007', '7'],
  ['0', '0'],
  ['.', '0.'],
  ['1.', '1.'],
  ['.5', '0.5'],
  ['00012.345', '12.34'],
  ['1,234.5.6', '1234.56'],
  ['abc', ''],
])('an amount field makes %j %j', (typed, shown) => {
  expect(sanitizeDecimalAmount(typed)).toBe(shown)
})

// Only decimals that are all zero disappear: "1,234.50" keeps its last 0. A zero amount leaves the
// field empty.
test('a shown amount becomes easy to edit', () => {
  expect(['1,200.00', '1,234.50', '0.00', ''].map(toEditableAmount)).toEqual(['1200', '1234.50', '', ''])
})

// Zero gives no error although it is below the minimum. Limits may be numeric texts; an empty or
// unreadable one does not limit.
test.each([
  [0, 100, 200, undefined],
  [99, 100, 200, 'min 100'],
  [100, '100', 200, undefined],
  [501, '', '500', 'max 500'],
  [5, 'none', null, undefined],
])('%d within %j and %j: %s', (amount, min, max, message) => {
  const messages = { min: (limit: number) => `min ${limit}`, max: (limit: number) => `max ${limit}` }
  expect(getAmountLimitError(amount, min, max, messages)).toBe(message)
})
