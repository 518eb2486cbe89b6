/*
 * Pins down the pure helpers behind the landings, mostly on input that is malformed or incomplete.
 * Each case gives raw text or a raw payload and the exact parts that come out.
 */
import { expect, test } from 'vitest'
import { splitRuleIndex } from '../shared/components/AntiFraudTipsModal'
import { numberReasons } from '../shared/texts'
import { splitAmount } from './components/OfferAmount'
import { normalizeAssessmentQuestionsPayload } from './credit/assessment/model'
import { processHeaderSectionDescList } from './limit/model'
import { parseApiUrl } from './policyPages'

// Digits end at the first question mark, so the second row keeps 5 as its number and leaves the
// rest as placeholder. Without a digit, the whole text is placeholder.
test.each([
  ['₦500,000', '₦', '500,000', ''],
  ['₦ 5??,???', '₦ ', '5', '??,???'],
  ['???', '', '', '???'],
])('the amount %s in pieces', (text, prefix, number, placeholder) => {
  expect(splitAmount(text)).toEqual({ prefix, number, placeholder })
})

// A line break may follow the index, but one inside the body leaves the rule whole, without an
// index.
test.each([
  ['12 . Keep your PIN ', { index: '12.', body: 'Keep your PIN' }],
  ['2、\nPay no fee', { index: '2、', body: 'Pay no fee' }],
  ['1. Two\nlines', { body: '1. Two\nlines' }],
])('the rule %j', (rule, parts) => expect(splitRuleIndex(rule)).toEqual(parts))

test('a blank reason takes no number', () => {
  // The blank one is dropped before counting, so B becomes 2 and not 3. Its trailing space stays.
  const reasons = ['A', ' ', 'B '].map(secondReasonDesc => ({ secondReasonDesc }))
  expect(numberReasons(reasons)).toEqual(['1. A', '2. B '])
})

// 06 becomes the number 6, the empty `e` stays a string, `bare` is dropped and `t` ends at its
// second equals sign. A broken escape returns the text untouched, even its leading space.
test.each([
  [' /a?n=06&e=&bare&t=x=y', { url: '/a', params: { n: 6, e: '', t: 'x' } }],
  [' /a?n=%', { url: ' /a?n=%', params: {} }],
])('the address %j', (text, parts) => expect(parseApiUrl(text)).toEqual(parts))

test('questions come in many shapes', () => {
  expect(normalizeAssessmentQuestionsPayload(7)).toEqual([])
  // The first choice takes its id and code from its position. The id 0 of the second counts as
  // present and becomes '0'.
  const choices = [{ text: 'Yes' }, { optionId: 0, code: 'N' }]
  expect(normalizeAssessmentQuestionsPayload({ list: [{ title: 'Shop?', choices }] })).toMatchObject([
    {
      questionCode: 'q_0',
      title: 'Shop?',
      options: [
        { id: 'opt_0', optionCode: 'opt_0', label: 'Yes' },
        { id: '0', optionCode: 'N', label: '' },
      ],
    },
  ])
})

test("the server's promises go into the template as plain text", () => {
  // In a replacement string, $1 can stand for a captured group, so this amount shows that it is
  // inserted literally. An empty rate falls back to 0.2%, while 0 days is kept.
  const lines = processHeaderSectionDescList({ targetCreditLimit: '$1,000', targetRate: '', targetDay: 0 })
  expect(lines.map(({ desc }) => desc?.replace(/<.*?>/g, ''))).toEqual([
    'Up To',
    '₦ $1,000',
    'As low as 0.2%',
    'Up to 0 days',
  ])
})
