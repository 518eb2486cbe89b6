/*
 * Simulates claims for compensation, from the filed application to its outcome. `file` builds the
 * seeded claims from a few sample orders, and the handlers look them up in shared memory to return
 * a detail, the orders or a page of the list. The steps of a claim are not stored: `nodesOf`
 * derives them from the status and the filing time, so changing the status is enough to update the
 * replies.
 */
import { FeedbackStatusEnum, staticFile } from 'app/constants'
import type { Claim, ClaimNode, ClaimOrder, ClaimStatus } from 'app/pages/transactions/guarantee/service'
import { HOUR } from 'app/utils/time/dates'
import type { Pages } from '.'
import { rowsOfPage, sum } from './lists'
import { fail, ok, post, remember } from './reply'

const { 'Under Review': REVIEW, 'Awaiting Additional Information': AWAITING, Successful, Rejected } = FeedbackStatusEnum

interface Filed extends Claim {
  feedbackNo: string
  gmtCreated: number
  orders: ClaimOrder[]
}

/**
 * `file` takes orders from the front, so their sequence decides what a claim covers and adds up
 * to.
 */
const orders: ClaimOrder[] = [
  {
    orderTypeName: 'Transfer to Adeola Bakare',
    orderAmount: 3_500_000,
    companyIconUrl: staticFile('banks/zuma-bank.png'),
  },
  { orderTypeName: 'Card payment at Eko Electronics', orderAmount: 1_250_050 },
  { orderTypeName: 'Airtime', orderAmount: 50_000, companyIconUrl: staticFile('logos/airtime.png') },
]

/** `age` in hours. */
const file = (count: number, age: number, status: ClaimStatus): Filed => {
  const gmtCreated = Date.now() - age * HOUR
  // `count % 3` gives one to three orders: claim 3 covers one, claim 1 two and claim 2 three. They
  // were made 5, 10 and 15 hours before the claim.
  const covered = orders.slice(0, 1 + (count % 3)).map((order, index) => ({
    ...order,
    orderCreatedTime: gmtCreated - (index + 1) * 5 * HOUR,
  }))
  // Claim 1 adds 3_500_000 and 1_250_050 to 4_750_050. When a claim succeeds, 80% is paid:
  // 2_800_000 for a total of 3_500_000.
  const totalAmount = sum(covered, row => row.orderAmount)
  return {
    feedbackNo: `KS${240618000 + count}`,
    gmtCreated,
    totalAmount,
    status,
    compensationAmount: status === Successful ? Math.round(totalAmount * 0.8) : undefined,
    orders: covered,
  }
}

const OPEN = [REVIEW, AWAITING]
/**
 * The sequence matters, because the seeds pick by index: 1, which means rejected, comes up at the
 * indexes 2, 6, 10 and so on.
 */
const CLOSED = [Successful, Rejected]

/** The member's claims. Tests change them as the reviewers would. */
const guarantee = remember(() => ({
  claims: [
    file(2, 20, AWAITING),
    file(1, 49, REVIEW),
    ...Array.from({ length: 23 }, (_, index) =>
      file(25 - index, 200 + index * 170, CLOSED[Number(index % 4 === 2)] as ClaimStatus),
    ),
  ],
}))

/**
 * The last step is sent for open claims too, but without a time, since nothing has been decided
 * yet.
 */
function nodesOf({ gmtCreated, status }: Filed): ClaimNode[] {
  const hasEnded = CLOSED.some(ended => ended === status)
  return [
    { nodeName: 'Application submitted', nodeTime: gmtCreated },
    {
      nodeName: 'Under review',
      nodeTime: gmtCreated + 2 * HOUR,
      nodeDesc:
        status === AWAITING
          ? 'We need the receipt of the payment and a picture of the chat with the seller.'
          : 'A review takes up to 3 working days.',
    },
    {
      nodeName: status === Rejected ? 'Application rejected' : 'Compensation paid',
      nodeTime: hasEnded ? gmtCreated + 40 * HOUR : undefined,
      nodeDesc: status === Rejected ? 'The payments were made with your PIN on your own phone.' : undefined,
    },
  ]
}

const find = (feedbackNo?: string) => guarantee.claims.find(claim => claim.feedbackNo === feedbackNo)
const NOT_FOUND = fail('KS_0404', 'This application does not exist')

const CUSTOMER = '/api/c-bff-product/kovalo/api/cfront/customer'

export const handlers = [
  post<{ feedbackNo: string }>(`${CUSTOMER}/getFeedbackCompensationDetail`, ({ body }) => {
    const claim = find(body.feedbackNo)
    if (!claim) return NOT_FOUND
    // The detail leaves out the orders, as the list does; they have a request of their own.
    const { orders: _, ...shown } = claim
    return ok({ ...shown, nodeList: nodesOf(claim) })
  }),
  post<{ feedbackNo: string }>(`${CUSTOMER}/listFeedbackCompensationOrder`, ({ body }) =>
    ok(find(body.feedbackNo)?.orders),
  ),
  post<{ closeFlag: number; pageNum: number; pageSize: number }>(`${CUSTOMER}/pageFeedbackCompensation`, ({ body }) => {
    const { closeFlag, pageNum = 1, pageSize = 10 } = body
    // A flag of 0, or none, selects the open claims. The type `unknown[]` lets `includes` accept
    // any status.
    const wanted: unknown[] = closeFlag ? CLOSED : OPEN
    const claims = guarantee.claims.filter(({ status }) => wanted.includes(status))
    // The pages are counted after filtering: 23 closed claims at 10 a page make 3.
    return ok({
      list: rowsOfPage(claims, { pageNum, pageSize }).map(({ orders: _, ...claim }) => claim),
      totalPage: Math.ceil(claims.length / pageSize),
    })
  }),
]

/** Simulates that the member adds information on the claim's web page. */
export const addInformation = (feedbackNo: string) => {
  // `find` returns the stored object, so the change shows in later replies. An unknown number is
  // ignored.
  const claim = find(feedbackNo)
  if (claim) claim.status = REVIEW
}

/**
 * The id is that of the seed with count 2, which is waiting for information.
 */
export const pages: Pages = { KovaSafeFeedback: { id: 'KS240618002' }, KovaSafeApplicationRecord: {} }
