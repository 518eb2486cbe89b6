/*
 * Pins down how a raw route detail becomes the parsed one and which verdict follows from it. The
 * cases cover contradictory records, fields with several names, and values of the wrong type. A
 * last test checks how the lines are shared among reasons of a rejection.
 */
import { expect, test } from 'vitest'
import { linesFor } from './components/rejection/measures'
import { parseApiResponse, verdictOf } from './model'

const approvedNode = { sheetNodeList: [{ before: 1, now: 2 }] }
const rejectNode = { subTitle: [{ msg: 'Too new' }] }

// The flags are isApproved, isRejected and isReturn. Status 5 with a row sets the first two at
// once, yet the outcome is "failed". Without a status, rows win over reasons.
test.each([
  [{ checkStatus: 1, rejectNode }, 'approved', [true, false, false]],
  [{ checkStatus: 2, approvedNode }, 'failed', [false, true, false]],
  [{ checkStatus: 3, approvedNode }, 'failed', [true, false, true]],
  [{ checkStatus: 5, approvedNode }, 'failed', [true, true, false]],
  [{ approvedNode, rejectNode }, 'approved', [true, false, false]],
  [{ rejectNode }, 'failed', [false, true, false]],
  [{}, 'review', [false, false, false]],
])('%j counts as %s', (record, outcome, [isApproved, isRejected, isReturn]) => {
  expect(verdictOf(parseApiResponse(record))).toMatchObject({ outcome, isApproved, isRejected, isReturn })
})

test('rows go by the first name that is there, and the middle section comes first', () => {
  // The empty item in the second row is there, though blank, so the label "Term" is not used.
  const sheetNodeList = [
    { label: ' Limit ', oldValue: 5000 },
    { item: '', label: 'Term', now: '6' },
  ]
  expect(parseApiResponse({ approvedNode, midSection: { approvedNode: { sheetNodeList } } }).sheetNodeList).toEqual([
    { item: 'Limit', before: '5000', now: '' },
    { item: '', before: '', now: '6' },
  ])
})

test('blanks and fields of the wrong type count as missing', () => {
  // The text "true" is not the boolean, and the blank bottomText gives way to the one in
  // bottomSection.
  const record = {
    riskResultReceived: 'true',
    exitUrl: ' ',
    bottomText: ' ',
    bottomSection: { bottomText: 'Terms apply', buttonText: 1 },
    processingNodeList: 'none',
    rejectNode: { subTitle: 'Too new', remark: 7 },
  }
  expect(parseApiResponse(record as never)).toMatchObject({
    riskResultReceived: false,
    backRouterAddress: undefined,
    bottomText: 'Terms apply',
    bottomSection: { buttonText: undefined },
    processingNodeList: [],
    apiReasons: [],
    remark: undefined,
  })
})

test('reasons that overflow share the lines', () => {
  // The first reason gets fewer lines than the last: 4 against 6 with three reasons, 2 against 5
  // with ten.
  expect([0, 1, 2].map(place => linesFor(place, 3, 252))).toEqual([4, 6, 6])
  expect([0, 9].map(place => linesFor(place, 10, 252))).toEqual([2, 5])
})
