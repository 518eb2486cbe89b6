/*
 * Checks how typed naira amounts become kobo, which stored amounts are filled back in, and where
 * the server's error for a field is found.
 */
import { expect, test } from 'vitest'
import {
  applyAnnualTurnoverFillback,
  formatKoboToNairaDisplay,
  getNairaAmountErrorMessage,
  NAIRA_AMOUNT_RANGE_HINT,
  NAIRA_AMOUNT_STEP_ERROR,
  nairaAmountToKobo,
} from './nairaAmount'
import { extractFieldError } from './rules'

// A naira is 100 kobo, so " 1,000 " gives 100,000 once its spaces and comma are gone. Empty input
// gives neither an amount nor a message.
test.each([
  [' 1,000 ', 100_000, null],
  [100_000_000, 10_000_000_000, null],
  ['', null, null],
  ['1,500', null, NAIRA_AMOUNT_STEP_ERROR],
  ['500', null, NAIRA_AMOUNT_RANGE_HINT],
  ['100,001,000', null, NAIRA_AMOUNT_RANGE_HINT],
  ['1e3', null, NAIRA_AMOUNT_RANGE_HINT],
])('the amount %j', (typed, kobo, message) => {
  expect([nairaAmountToKobo(typed), getNairaAmountErrorMessage(typed)]).toEqual([kobo, message])
})

test('only a stored amount that the field would take is filled in', () => {
  // In kobo: 5,000,050 is not a whole naira amount, 150,000 is 1,500 naira and misses the step,
  // and 50,000 is 500 naira, below the range.
  expect(['5,000,000', 5_000_050, 150_000, 50_000, null].map(formatKoboToNairaDisplay)).toEqual([
    '50,000',
    null,
    null,
    null,
    null,
  ])
  // The records are changed in place, so the same array is compared afterwards.
  const records = [{ annualTurnover: '3,000' }, { annualTurnover: '3,001' }]
  for (const record of records) applyAnnualTurnoverFillback(record, 5)
  expect(records).toEqual([{ annualTurnover: '3,000' }, { annualTurnover: '' }])
})

// The mapped name wins within a suffix, but "ErrorText" under either name beats "Error". In the
// list the first entry for the field decides, even without a text.
test.each([
  [{ lgaNameErrorText: 'own', areaNameErrorText: 'mapped' }, 'mapped'],
  [{ lgaNameErrorText: 'text', areaNameError: 'short' }, 'text'],
  [{ fieldErrorTextInfos: [null, { fieldName: 'lgaName', errorText: 'listed' }] }, 'listed'],
  [{ fieldErrorTextInfos: [{ fieldName: 'lgaName' }, { fieldName: 'lgaName', errorText: 'later' }] }, null],
])('the server error in %j', (reply, text) => {
  expect(extractFieldError(reply, 'lgaName', { lgaName: 'areaName' })).toBe(text)
})
