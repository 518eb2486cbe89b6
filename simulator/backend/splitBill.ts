/*
 * Keeps split bills and their shares, and answers the requests to read, create and cancel them.
 * Each share is an order of one participant, and the signed-in user's share is paid on a page of
 * the host. The detail query therefore fetches the payment outcome first, writes it into the
 * stored bill and then returns that bill. Tests can change the exported bills directly to act for
 * the others.
 */
import { staticFile } from 'app/constants'
import { SplitBillOrderStatus } from 'app/pages/transactions/splitBill/constants'
import type { Member, NewSplitBill, Share, SplitBill } from 'app/pages/transactions/splitBill/service'
import type { Pages } from '.'
import { describeOrder, paymentOf } from './payments'
import { fail, get, ok, post, remember } from './reply'

const { WAITING_TO_PAY, FAILED, SUCCESS, CANCELED } = SplitBillOrderStatus

/**
 * The picture's name comes from the person's: "Emeka Nwosu" gives emeka-nwosu-avatar.png.
 */
const member = (payerMemberId: string, payerName: string, payerKovaloTag: string, payerPhone: string): Member => ({
  payerMemberId,
  payerName,
  payerKovaloTag,
  payerPhone,
  payerHeadPortrait: staticFile(`members/${payerName.toLowerCase().replaceAll(' ', '-')}-avatar.png`),
})

/** The signed-in user is first. */
const [chidinma, emeka, folake, ibrahim, ngozi, tunde] = [
  member('256621090418', 'Chidinma Okafor', 'chidinma', '2348031647725'),
  member('256621090533', 'Emeka Nwosu', 'emekan', '2348123309956'),
  member('256621090641', 'Folake Adeyemi', 'folake_a', '2347038820164'),
  member('256621090752', 'Ibrahim Musa', 'ibro', '2348097716543'),
  member('256621090860', 'Ngozi Umeh', 'ngozi', '2349134408271'),
  member('256621090977', 'Tunde Balogun', 'tundeb', '2348056692038'),
] as [Member, Member, Member, Member, Member, Member]

const requestedBy = ({ payerMemberId, payerName, payerPhone, payerHeadPortrait }: Member): SplitBill => ({
  splitMemberId: payerMemberId,
  splitMemberName: payerName,
  splitMemberPhone: payerPhone,
  splitMemberHeadPortrait: payerHeadPortrait,
})

/**
 * One counter for the seeded bills and the created ones, so share numbers do not repeat. The first
 * is SO240618001.
 */
let lastOrder = 0
/**
 * The payer is copied, so settling a share leaves the member untouched. `more` comes last and can
 * replace any field before it.
 */
const share = (payer: Member, orderAmount: number, orderStatus = WAITING_TO_PAY, more: Share = {}): Share => ({
  ...payer,
  orderAmount,
  orderStatus,
  orderNo: `SO${240618000 + ++lastOrder}`,
  ...more,
})

/** The member's split bills by number. A test changes them as the other participants would. */
export const splitBills = remember(
  (): Record<string, SplitBill> => ({
    SB240618001: {
      ...requestedBy(chidinma),
      splitStatus: WAITING_TO_PAY,
      totalAmount: 4_800_000,
      splitNum: 4,
      splitRemark: 'Dinner at the lagoon',
      awardPoint: 5,
      splitBillOrderBos: [
        share(chidinma, 1_200_000, SUCCESS, { owner: true }),
        share(emeka, 1_200_000, SUCCESS, { awardPoint: 1 }),
        share(folake, 1_200_000),
        share(ibrahim, 1_200_000, FAILED),
      ],
    },
    SB240618002: {
      ...requestedBy(tunde),
      splitStatus: WAITING_TO_PAY,
      totalAmount: 1_500_000,
      splitNum: 3,
      splitRemark: 'Taxi to the airport',
      mystery: true,
      splitBillOrderBos: [
        share(tunde, 500_000, SUCCESS, { owner: true }),
        share(chidinma, 500_000),
        share({ payerMemberId: '256621091004', payerPhone: '2347061183325' }, 500_000),
      ],
    },
  }),
)

/** Records a share that was paid on the host's split-bill page. */
function settle(splitNo: string, split: SplitBill) {
  // Compares ids rather than positions, since the user is not first in a bill that someone else
  // requested.
  const own = split.splitBillOrderBos?.find(({ payerMemberId }) => payerMemberId === chidinma.payerMemberId)
  if (!own) return
  // The bill's number serves as the payment's order number, and the amount passed is the user's
  // share, not the total.
  describeOrder(splitNo, { shareAmount: own.orderAmount })
  const outcome = paymentOf(splitNo)
  if (outcome === 'paid') Object.assign(own, { orderStatus: SUCCESS, awardPoint: 1 })
  // Any outcome besides paid and refused leaves the share as it is.
  if (outcome === 'refused') Object.assign(own, { orderStatus: FAILED, showPayAgain: true })
  // Paying one's own share of SB240618002 is not enough: its third share still waits, so the bill
  // stays open until a test settles that one. The list cannot be empty here, because `own` was
  // found in it.
  if (split.splitBillOrderBos?.every(({ orderStatus }) => orderStatus === SUCCESS)) split.splitStatus = SUCCESS
}

const SPLIT = '/api/cfront/split/bill'
const NOT_FOUND = fail('SB_0404', 'This split bill does not exist')

export const handlers = [
  post(`${SPLIT}/queryTransferConfig`, () =>
    ok({ keyValue: { mysteryJoinIcon: staticFile('split-bill/mystery-banner-656x160.png') } }),
  ),
  get(`${SPLIT}/querySplitBillDetail`, ({ query }) => {
    const split = splitBills[query.splitNo ?? '']
    if (!split) return NOT_FOUND
    // Must come before the answer, or the page would show the share as unpaid after the payment.
    settle(query.splitNo ?? '', split)
    return ok(split)
  }),
  get(`${SPLIT}/addressBookRemind`, () => ok()),
  get(`${SPLIT}/billCancelled`, ({ query }) => {
    const split = splitBills[query.splitNo ?? '']
    if (!split) return NOT_FOUND
    // Only the bill is marked; the shares keep their statuses and the entry stays, which the
    // numbering of new bills depends on.
    split.splitStatus = CANCELED
    return ok()
  }),
  post(`${SPLIT}/retry/pay`, () => ok()),
  post<NewSplitBill>('/api/v2/transfer-product/split/createSplitBill', ({ body }) => {
    // Counts the stored bills: with the two seeded ones the next is SB240618003. Removing entries
    // would make a number come up twice.
    const splitNo = `SB${240618001 + Object.keys(splitBills).length}`
    // The owner's share is replaced by the signed-in user and counts as paid at once; the others
    // start as waiting. A share without an amount gets 0.
    splitBills[splitNo] = {
      ...requestedBy(chidinma),
      ...body,
      splitStatus: WAITING_TO_PAY,
      splitBillOrderBos: body.splitBillOrderBos?.map(({ orderAmount = 0, owner, ...payer }) =>
        share(owner ? chidinma : payer, orderAmount, owner ? SUCCESS : WAITING_TO_PAY, { owner }),
      ),
    }
    return ok({ splitNo })
  }),
  get('/api/cfront/member/queryGroupByGroupId', () =>
    ok({ memberList: [chidinma, emeka, folake, ibrahim, ngozi, tunde] }),
  ),
]

export const pages: Pages = {
  SplitBillStatementPage: { splitNo: 'SB240618001' },
  SplitBillCreatePage: { groupId: 'G1042' },
}
