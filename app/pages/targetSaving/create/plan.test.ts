/*
 * Checks the request body, the deposit rule and the date rules of plan.ts with tables of cases.
 * The body tests build what they expect from shared fragments, so each row shows which fields a
 * kind of request carries. The other tables place values on both sides of a limit.
 */
import { ONE_DAY_INTERVAL as DAY } from 'app/constants'
import { expect, test } from 'vitest'
import { dateErrors, depositError, earliestNewEnd, targetBody } from './plan'

const plan = {
  targetName: 'Rent',
  targetCategory: 'Home',
  targetAmount: '1,200.50',
  targetDesc: 'Together',
  incomeBeginDate: 1000,
  incomeEndDate: 2000,
  savingFrequencyType: 2,
  savingFrequencyDate: 5,
}
const saving = { savingFrequencyType: 2, savingFrequencyDate: 5, payoutOptionType: 3, isBlackBox: true }
/**
 * The body tests use an offset of 7, so the end 2000 becomes 2007; the typed 1,200.50 becomes
 * 120050 minor units.
 */
const goal = { targetName: 'Rent', targetCategory: 'Home', targetAmount: 120_050, incomeEndDate: 2007 }
/**
 * A creation sends the deposit as text, an edit as a number.
 */
const created = { ...goal, incomeBeginDate: 1007, autoSaveAmount: '900' }
const edited = { tsId: 'T', autoSaveAmount: 900 }
const published = { targetDesc: 'Together', targetType: 2 }

test.each([
  ['a new public target', true, {}, { ...created, ...published }],
  ['a change on the public form', true, { tsId: 'T' }, { ...edited, ...goal, ...published }],
  ['a new private target', false, {}, { ...created, openStrictMode: true }],
  ['a change of a private target', false, { tsId: 'T' }, { ...edited, ...goal }],
  ['a member’s change', false, { tsId: 'T', targetType: 2 }, edited],
  ['its creator’s change', false, { tsId: 'T', targetType: 2, isCreater: true }, { ...edited, targetDesc: 'Together' }],
])('the body of %s', (_, isPublicForm, more, body) => {
  const choices = { isPublicForm, autoSaveAmount: 900, payoutOptionType: 3, openStrictMode: true }
  expect(targetBody({ ...plan, ...more }, choices, 7)).toEqual({ ...saving, ...body })
})

// The limits are ₦1 and ₦5. An edit drops the minimum, and 0 passes once the saved total reaches
// the goal's 120050.
test.each([
  ['1', {}, true],
  ['5', {}, true],
  ['0.99', {}, false],
  ['5.01', {}, false],
  ['9,000', { maxSaveAmount: undefined }, true],
  ['0.01', { tsId: 'T' }, true],
  ['5.01', { tsId: 'T' }, false],
  ['0', { tsId: 'T', actualSaveTotalAmount: 120_049 }, false],
  ['0', { tsId: 'T', actualSaveTotalAmount: 120_050 }, true],
])('a deposit of %s with %j passes: %s', (typed, more, passes) =>
  expect(!depositError(typed, { ...plan, minSaveAmount: 100, maxSaveAmount: 500, ...more })).toBe(passes),
)

// The start is 1 because dateErrors takes 0 for an unset date.
test.each([
  [1, 7 * DAY, true],
  [1, 7 * DAY - 1, false],
  [2, 10 * DAY, false],
  [3, 31 * DAY, true],
  [3, 500 * DAY, true],
  [1, 500 * DAY + 1, false],
])('frequency %s over %s ms passes: %s', (frequency, span, passes) =>
  expect(!dateErrors(1, 1 + span, frequency)).toBe(passes),
)

// Frequency 1 on day 3: the later of day 7 and day 3, plus one, is 8. Frequency 3 on day 10: the
// shortest span ends on day 31, which is still ahead.
test.each([
  [1, 3, 8],
  [1, 10, 11],
  [3, 10, 31],
  [3, 40, 41],
])('with frequency %s, on day %s, an edit may end on day %s', (frequency, today, first) =>
  expect(earliestNewEnd(0, frequency, today * DAY)).toBe(first * DAY),
)
