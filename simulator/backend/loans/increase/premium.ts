/*
 * Simulates the order by which a member asks for a higher limit on the installment loan. The state
 * holds one order at a time: createOrder opens it, queryRoute names the pages to fill in, and
 * submit gives it the prepared verdict at once. The status request reads the same order, and the
 * examples put one there directly.
 */
import { ACCOUNT_TYPE } from 'app/constants'
import type { CreditIncreaseStatus } from 'app/pages/loan/api/premiumIncreaseService'
import { DAY } from 'app/utils'
import type { Examples, Pages } from '../..'
import { fail, ok, post, remember } from '../../reply'
import { accountOf } from '../book'

/**
 * Shared by the first order, the page parameters and the examples, so that they all mean the same
 * order.
 */
const increaseOrderNo = 'CI2606180001'

export const premium = remember(() => ({
  order: undefined as { increaseOrderNo: string; status: CreditIncreaseStatus; gmtCreated: number } | undefined,
  steps: ['YA_PERSON_INFO_ROUTER', 'YA_LOAN_EXPECTATION_ROUTER', 'YA_ADD_CONTACT_RN_ROUTER'],
  /** The result of a submitted order. */
  verdict: 'SUCCESS' as CreditIncreaseStatus,
}))

export const handlers = [
  post('/api/loan/cashLoan/creditIncrease/queryLatestStatus', () =>
    ok({
      status: 'NONE',
      ...premium.order,
      ...(premium.order?.status === 'FAIL' && {
        rejectReason: 'The credit history is too short',
        rejectReasonCode: 'R104',
      }),
    }),
  ),
  post('/api/loan/cashLoan/creditIncrease/createOrder', () => {
    // A new order replaces the old one, whatever its status, and gets the second number.
    premium.order = {
      increaseOrderNo: premium.order ? 'CI2606180002' : increaseOrderNo,
      status: 'INIT',
      gmtCreated: Date.now(),
    }
    return ok({ increaseOrderNo: premium.order.increaseOrderNo })
  }),
  post('/api/loan/cashLoan/creditIncrease/collectDeviceInfo', () => ok()),
  post('/api/loan/cashLoan/creditIncrease/queryRoute', () =>
    ok({ routePages: premium.steps.map(pageUrl => ({ pageUrl })) }),
  ),
  post('/api/loan/cashLoan/creditIncrease/submit', ({ body }) => {
    const { order, verdict } = premium
    // Just an order in INIT with the same number can be submitted. A repeated submit fails, so the
    // limit is not multiplied twice.
    if (order?.status !== 'INIT' || order.increaseOrderNo !== body.increaseOrderNo)
      return fail('CI000404', 'This order is not open')
    order.status = verdict
    const account = accountOf(ACCOUNT_TYPE.INSTALLMENT_LOAN)
    // A limit of 10_000_000 becomes 40_000_000. Without an installment account the order still
    // succeeds, and no limit changes.
    if (verdict === 'SUCCESS' && account) account.limit *= 4
    return ok()
  }),
]

export const pages: Pages = { CreditIncreaseWaiting: { increaseOrderNo }, CreditIncreaseFail: { increaseOrderNo } }

/**
 * daysAgo moves the creation into the past, for pages that depend on the age of an order.
 */
const ordered = (status: CreditIncreaseStatus, daysAgo = 0) => ({
  given: () => Object.assign(premium, { order: { increaseOrderNo, status, gmtCreated: Date.now() - daysAgo * DAY } }),
})

export const examples: Examples = {
  CreditIncreasePremiumLanding: {
    willFail: { given: () => Object.assign(premium, { verdict: 'FAIL' }) },
    openOrder: ordered('INIT'),
    reviewing: ordered('REVIEWING'),
    failedToday: ordered('FAIL'),
    reviewingSinceYesterday: ordered('REVIEWING', 1),
  },
  CreditIncreaseWaiting: {
    // Without a decision, or if the requests fail, the page waits until its arrow is pressed.
    default: { ...ordered('REVIEWING'), keepsLoading: true },
    granted: ordered('SUCCESS'),
    failed: ordered('FAIL'),
    undecided: { ...ordered('INIT'), keepsLoading: true },
  },
}
