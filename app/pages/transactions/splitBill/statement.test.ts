/*
 * Checks what a member reads and can press on a split bill, from plain objects without a page or a
 * server. Two small builders make the bill and the reader's share, and tables run them through the
 * header, the buttons and the names. Ada is the reader in nearly every case, so the id of the
 * requester decides whose view is tested.
 */
import { expect, test } from 'vitest'
import { SplitBillOrderStatus } from './constants'
import type { Share, SplitBill } from './service'
import { actionsOf, describeHeader, nameOf, withAwards } from './statement'

const { WAITING_TO_PAY, PROCESSING, FAILED, SUCCESS, EXPIRED, CANCELED } = SplitBillOrderStatus
const ADA = 'ada'
const own = (orderStatus: number, more: Share = {}): Share => ({ payerMemberId: ADA, orderStatus, ...more })
/**
 * The split has no splitMemberName, so captions and notes fall back to the phone number.
 */
const split = (splitStatus: number, splitMemberId: string, ...shares: Share[]): SplitBill => ({
  splitStatus,
  splitMemberId,
  splitMemberPhone: '08034412907',
  totalAmount: 900_000,
  splitBillOrderBos: shares,
})

// A requester's buttons follow the status of the split: the paid bill gives Confirm although Ada's
// own share is still waiting. A payer's buttons follow the share, unless the bill is over.
test.each([
  ['the requester of an open bill', split(WAITING_TO_PAY, ADA), { primary: 'Remind to pay', canCancel: true }],
  ['the requester of a paid bill', split(SUCCESS, ADA, own(WAITING_TO_PAY)), { primary: 'Confirm' }],
  ['the requester of a bill in between', split(PROCESSING, ADA, own(SUCCESS)), {}],
  ['a payer who owes', split(WAITING_TO_PAY, 'bola', own(WAITING_TO_PAY)), { primary: 'Pay now' }],
  ['a payer who has paid', split(WAITING_TO_PAY, 'bola', own(SUCCESS)), { primary: 'Confirm' }],
  [
    'a payer who can try again',
    split(WAITING_TO_PAY, 'bola', own(FAILED, { showPayAgain: true })),
    { primary: 'Try again' },
  ],
  ['a payer who cannot', split(WAITING_TO_PAY, 'bola', own(FAILED)), {}],
  ['a payer of a canceled bill', split(CANCELED, 'bola', own(SUCCESS)), {}],
  ['a payer of an expired bill', split(EXPIRED, 'bola', own(WAITING_TO_PAY)), {}],
  ['somebody else', split(WAITING_TO_PAY, 'bola', { orderStatus: WAITING_TO_PAY }), {}],
])('%s gets the right buttons', (_, bill, actions) => {
  expect(actionsOf(bill, ADA)).toEqual(actions)
})

test.each([
  ['the requester sees the total', split(CANCELED, ADA), 'Total amount', 900_000, 'Canceled'],
  [
    'a payer sees what is asked',
    split(EXPIRED, 'bola', own(1, { orderAmount: 5 })),
    'Request from 08034412907',
    5,
    'Expired',
  ],
  [
    'a payer sees what was paid',
    split(1, 'bola', own(4, { orderAmount: 5 }), own(1)),
    'Paid to 08034412907',
    5,
    undefined,
  ],
  [
    'of two open shares the last counts',
    split(1, 'bola', own(1), own(1, { orderAmount: 7 })),
    'Request from 08034412907',
    7,
    undefined,
  ],
  ['others owe nothing', split(1, 'bola', { orderAmount: 5 }), 'Request from 08034412907', 0, undefined],
])('%s', (_, bill, caption, amount, badge) => {
  // The total of 900,000 kobo reads ₦9,000.00. A requester already sees it as the amount, so the
  // note is left out.
  const note = caption === 'Total amount' ? undefined : '08034412907 requested ₦9,000.00 in total.'
  expect(describeHeader(bill, ADA)).toEqual({ caption, amount, badge, isOver: badge !== undefined, note })
})

test('without a member id nobody is the requester, and no share is the own one', () => {
  // The ids are missing on both sides here; a plain comparison could take that for a match.
  const bill = { splitStatus: 1, splitBillOrderBos: [{ orderStatus: 1 }] }
  expect([actionsOf(bill, ''), describeHeader(bill, '').amount]).toEqual([{}, 0])
})

test.each<[Share, string]>([
  [{ payerMemberId: ADA, payerName: 'Ada' }, 'You'],
  [{ payerName: 'Bola', payerKovaloTag: 'bo' }, 'Bola(bo)'],
  [{ payerName: 'Bola' }, 'Bola'],
  [{ payerPhone: '2348034412907' }, '8034412907'],
  [{ payerPhone: '08034412907' }, '08034412907'],
  [{}, ''],
])('%o is called "%s"', (share, name) => {
  expect(nameOf(share, ADA)).toBe(name)
})

test('what the requester earns stands on the own share alone', () => {
  // The bill's 5 points replace the 9 on Ada's share, and a bill without points makes them 0. The
  // share without a member id keeps its 3.
  const bill = split(1, ADA, own(4, { awardPoint: 9 }), { payerMemberId: 'bola', awardPoint: 2 }, { awardPoint: 3 })
  const points = (awardPoint?: number) =>
    withAwards({ ...bill, awardPoint }).splitBillOrderBos?.map(share => share.awardPoint)
  expect([points(5), points()]).toEqual([
    [5, 2, 3],
    [0, 2, 3],
  ])
})
