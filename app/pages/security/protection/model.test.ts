/*
 * Checks the pure helpers of the protections without a page or a server: limits, states, rich text
 * and route names.
 */
import { expect, test } from 'vitest'
import { orderFaultOf, readLimits } from './limits'
import { groupStates, hasVisibleRichText, resolveSelectedFromPage } from './states'
import { resolveRnRouteName } from './tracking'

test('limits that were loaded are valid and unchanged, even above their bounds', () => {
  // Without settings the proposed values apply: 50,000 minor units give '500' and 1,000,000 give
  // '10000'. The latter exceeds the default maximum of 100,000, yet stays valid because nobody
  // edited it.
  expect(readLimits({}, {})).toMatchObject(
    ['500', '500', '10000'].map(naira => ({ naira, isValid: true, isChanged: false })),
  )
})

// Both bounds belong to the range. '499' gives 49,900, below 50,000; '2,001' gives 200,100, above
// 200,000; an empty entry counts as 0 and is too low.
test.each([
  ['500', true, undefined],
  ['2,000', true, undefined],
  ['499', false, 'low'],
  ['2,001', false, 'high'],
  ['', false, 'low'],
])('a limit of "%s" is valid: %s', (singleLimit, isValid, message) => {
  const singleNumberLimit = { min: 50_000, max: 200_000, minMsg: 'low', maxMsg: 'high' }
  expect(readLimits({ singleNumberLimit }, { singleLimit })[0]).toMatchObject({
    isValid,
    message,
    range: '500 - 2,000',
  })
})

test.each([
  ['800', '700', '650', 'single limit cannot exceed the daily limit'],
  ['700', '800', '650', 'single limit cannot exceed the monthly limit'],
  ['600', '700', '650', 'daily limit cannot exceed the monthly limit'],
  ['700', '700', '700', undefined],
])('the order of %s, %s and %s', (singleLimit, dailyLimit, monthlyLimit, fault) => {
  // The first row breaks all three rules and expects the message of the first one tested. Equal
  // limits are allowed.
  expect(orderFaultOf(readLimits({}, { singleLimit, dailyLimit, monthlyLimit }))).toBe(fault)
})

test('allowed names find their states, or stand for themselves', () => {
  const lagos = { stateName: 'Lagos', stateIsoCode: 'LA' }
  // Blank names are dropped, and the others are matched without regard to case or outer spaces.
  expect(resolveSelectedFromPage({ operatorContent: [' ', 'Atlantis', ' lagos '] }, [lagos])).toEqual([
    { stateName: 'Atlantis', stateIsoCode: 'Atlantis' },
    lagos,
  ])
})

test('states are grouped by letter, others last', () => {
  const groups = groupStates(['9ja', 'Oyo', ' ', 'ogun', 'Abia'].map(stateName => ({ stateName })))
  expect(groups.map(({ letter, states }) => [letter, ...states.map(state => state.stateName)])).toEqual([
    ['A', 'Abia'],
    ['O', 'ogun', 'Oyo'],
    ['#', '9ja'],
  ])
})

test('markup alone is no visible text', () => {
  expect(['<BR />&NBSP;&#160;<b> </b>', '<b>a</b>'].map(hasVisibleRichText)).toEqual([false, true])
})

test('of two screens in a link the earlier of the list counts', () => {
  // The list of routes decides, not the position in the link, and case matters.
  expect(['x?LargeTransaction&NightGuard', 'nightguard', undefined].map(resolveRnRouteName)).toEqual([
    'NightGuard',
    undefined,
    undefined,
  ])
})
