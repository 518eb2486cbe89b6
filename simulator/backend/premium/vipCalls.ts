/*
 * Answers the requests about calls from a Premium agent: asking for one, following its progress,
 * listing past cases and rating them. All handlers work on one remembered list with the newest
 * case first, and the home and the confirm request rely on that order. No timer closes a case; it
 * moves on each time the home is requested.
 */
import type { OutboundTask, Review } from 'app/pages/premium/vip/service'
import { DAY } from 'app/utils'
import type { Examples, Pages } from '..'
import { rowsOfPage } from '../lists'
import { fail, get, ok, post, remember } from '../reply'

/**
 * The home handler moves a case on by adding 1, so the numbers have to stay consecutive and in
 * this order.
 */
const [OPEN, JUST_FINISHED, FINISHED] = [1, 2, 3]

interface Case {
  specificNo: string
  customerStatus: number
  phone: string
  askedAt: number
  /** The home has already shown it as open. */
  isSeen?: boolean
  /**
   * Undefined until the customer has rated the call.
   */
  review?: Review
}

const past = (count: number) =>
  Array.from({ length: count }, (_, index): Case => {
    // The first case is 6.3 days old, the next 12.6. The fraction gives each a different time of
    // day.
    const askedAt = Date.now() - (index + 1) * 6.3 * DAY
    const review = {
      score: 4,
      serviceFeatures: ['Friendly'],
      suggestion: 'My transfer was traced at once.',
      createTime: askedAt + DAY,
    }
    // Numbers count down with age, and every second case has no review: VC260600 is rated,
    // VC260599 is not. The pages and examples below rely on this.
    return {
      specificNo: `VC${260600 - index}`,
      customerStatus: FINISHED,
      phone: '08031647725',
      askedAt,
      review: index % 2 ? undefined : review,
    }
  })

/** Newest first. */
const calls = remember(() => ({ cases: past(45) }))

const find = (specificNo?: string) => calls.cases.find(call => call.specificNo === specificNo)

/**
 * Leaves out isSeen and the review, which are not part of a task; the review has a request of its
 * own.
 */
function task({ specificNo, customerStatus, phone, askedAt }: Case): OutboundTask {
  const asked = { statusTitle: 'Call requested', statusRemark: 'An agent will call you soon.', statusTime: askedAt }
  // A call is completed 15 minutes after the request, but never later than now, since the home can
  // close a case sooner.
  const done = {
    statusTitle: 'Call completed',
    statusRemark: 'Your agent has closed the case.',
    statusTime: Math.min(Date.now(), askedAt + 900_000),
  }
  // The latest step comes first. Both finished states show the same two steps.
  return {
    specificNo,
    customerStatus,
    phone,
    customerStatusRemarkList: customerStatus === OPEN ? [asked] : [done, asked],
  }
}

export const handlers = [
  // A case is open in its first reply, then finished, and is announced once.
  post('/api/wallet-base-service/premiumVip/homepage', () => {
    const [latest] = calls.cases
    // The first reply shows 1, the second 2, the third and all later ones 3. Past cases start at 3
    // and stay there.
    if (latest?.isSeen && latest.customerStatus < FINISHED) latest.customerStatus++
    // Has to come after the step above, otherwise a new case would never be shown as open.
    if (latest) latest.isSeen = true
    return ok({
      specificNo: latest?.specificNo,
      customerStatus: latest?.customerStatus,
      outBoundTaskEvaluateDefaultDTO: { score: 5, serviceFeatures: ['Quick response'] },
      servicePhone: '0201 888 6000',
      rules:
        '1. Agents call between 8:00 and 20:00.\n2. One request can be open at a time.\n3. We never ask for your PIN.',
    })
  }),
  post<{ phone: string }>('/api/wallet-base-service/premiumVip/confirm', ({ body: { phone = '' } }) => {
    // Checking the first case is enough, because a new one is only added in front when this one is
    // no longer open.
    if (calls.cases[0]?.customerStatus === OPEN) return fail('VIP0409', 'Your last request is still open')
    // The length is read before the case is added: with 45 past cases the first new one is
    // VC260745, the next VC260746. Past numbers end at 260600, so they cannot collide.
    calls.cases.unshift({
      specificNo: `VC${260700 + calls.cases.length}`,
      customerStatus: OPEN,
      phone,
      askedAt: Date.now(),
    })
    return ok()
  }),
  post<{ pageNum: number; pageSize: number }>('/api/wallet-base-service/premiumVip/outboundTaskList', ({ body }) => {
    const { pageNum = 1, pageSize = 20 } = body
    const list = rowsOfPage(calls.cases, { pageNum, pageSize }).map(task)
    // 45 cases with 20 on a page make 3 pages, an empty list makes 0.
    return ok({ list, curPage: pageNum, totalPage: Math.ceil(calls.cases.length / pageSize) })
  }),
  get('/api/wallet-base-service/premiumVip/outboundTaskDetail', ({ query }) => {
    const call = find(query.specificNo)
    return call ? ok(task(call)) : fail('VIP0404', 'We cannot find this case')
  }),
  post<Review & { specificNo: string }>(
    '/api/wallet-base-service/premiumVip/submitOutboundReviewForCustomer',
    ({ body }) => {
      const call = find(body.specificNo)
      // A later rating replaces the earlier one. Without a score nothing is stored.
      if (call && body.score) call.review = { ...body, createTime: Date.now() }
      return call ? ok() : fail('VIP0404', 'We cannot find this case')
    },
  ),
  post<{ specificNo: string }>('/api/crm-customer-service/outboundTask/getOutboundReviewForCustomer', ({ body }) =>
    ok([find(body.specificNo)?.review].filter(Boolean)),
  ),
]

export const pages: Pages = {
  KovaloPremiumCustomerDetail: { specificNo: 'VC260600' },
  KovaloPremiumCustomerRating: { specificNo: 'VC260599' },
}

/**
 * Changes the case when the example starts, not when the module loads. With an empty list it
 * changes a throwaway object, so nothing happens.
 */
const latestIs = (customerStatus: number) => ({ given: () => Object.assign(calls.cases[0] ?? {}, { customerStatus }) })

/**
 * The empty history replaces the whole array, which works because each handler reads it from
 * `calls` at the time of the request.
 */
export const examples: Examples = {
  KovaloPremiumCustomer: { open: latestIs(OPEN), completed: latestIs(JUST_FINISHED) },
  KovaloPremiumCustomerHistory: { empty: { given: () => Object.assign(calls, { cases: [] }) } },
  KovaloPremiumCustomerDetail: { notRated: { params: { specificNo: 'VC260599' } } },
}
