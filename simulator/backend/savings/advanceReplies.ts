/*
 * Answers the simulated requests for advances on savings plans: which plans qualify, what an
 * advance costs, applying, repaying and looking up results. Plan ids become collateral through
 * `plansOf`, `refusalOf` decides whether the amount can be granted, and `split` spreads it over
 * the plans. `quote` and `placeBatch` both use that split, so the quoted fee fits the advances
 * that are then ordered. Batch results are kept in `batches`, while orders are read back from the
 * ledger. Fixed and target plans have separate routes but share the functions behind them.
 */
import { sum } from '../lists'
import { fail, get, ok, post, remember } from '../reply'
import {
  type Collateral,
  collateralOf,
  eligiblePlans,
  findAdvance,
  grantedAdvances,
  isEligible,
  MIN_ADVANCE,
  orderAdvance,
  orderRepayment,
  recordOf,
  repaidTimeOf,
  unpaidAdvances,
} from './advances'
import { FIXED_RATE, fixedPlans } from './fixedPlans'
import { entryOf, pageOf, RESULT_STATUS, type Status } from './ledger'
import { TARGET_RATE } from './targets'

type Application = { amount: number; selected: { uniqueId?: string }[] }
type OfPage = { pageNum: number; pageSize: number }

export const batches = remember(() => ({
  /** The result of each plan in the next batch. Repeats if there are more plans. */
  outcomes: ['successful'] as Status[],
  results: {} as Record<string, object>,
}))

const NO_PLAN = fail('ADV_0001', 'This plan cannot back an advance')
const NO_ADVANCE = fail('ADV_0002', 'The advance was not found')
const WRONG_AMOUNT = fail('ADV_0003', 'This amount is not available')

/**
 * Unknown ids are dropped without an error, so the result can be shorter than the selection or
 * empty.
 */
const plansOf = (selected: Application['selected'] = []) =>
  selected.flatMap(({ uniqueId }) => collateralOf(uniqueId) ?? [])
/**
 * For no plans the sum has to be 0, as `split` relies on that for the first plan.
 */
const maxOf = (plans: Collateral[]) => sum(plans.map(plan => plan.maxAdvanceAmount))

/** Takes as much as possible from each plan before the next one. */
function split(amount: number, plans: Collateral[]) {
  // What is left after the plans before this one, up to the plan's own maximum. With 60 to share
  // over maximums of 35, 20 and 40, the shares are 35, 20 and 5.
  const shareOf = (plan: Collateral, index: number) =>
    Math.min(plan.maxAdvanceAmount, amount - maxOf(plans.slice(0, index)))
  // Once the amount is used up, the share of a later plan is zero or negative, and such plans are
  // left out.
  return plans.map((plan, index) => ({ plan, share: shareOf(plan, index) })).filter(({ share }) => share > 0)
}

function quote(amount: number, plans: Collateral[]) {
  // Written as a negation so that NaN, from a missing or malformed amount in a query, is refused
  // too. It also keeps zero away from the division below.
  if (!(amount > 0 && amount <= maxOf(plans))) return WRONG_AMOUNT
  // Each share is charged at the rate of its own plan. 35,000,000 at 0.002 and 25,000,000 at 0.003
  // cost 145,000 a day, a combined rate of about 0.00242. The rate uses the fee before rounding.
  const fee = sum(split(amount, plans).map(({ plan, share }) => share * plan.dailyFeeRate))
  return ok({ dailyFeeRate: fee / amount, serviceFee: Math.round(fee) })
}

/**
 * Returns the failure, or `undefined` if the advance can be granted, so callers can go on with
 * `??`.
 */
function refusalOf(amount: number, plans: Collateral[]) {
  // The check for an empty list is needed because `every` is true for one.
  if (plans.length === 0 || !plans.every(plan => isEligible(plan))) return NO_PLAN
  return amount >= MIN_ADVANCE && amount <= maxOf(plans) ? undefined : WRONG_AMOUNT
}

function applyForOne(uniqueId: string | undefined, amount = 0) {
  const plans = plansOf([{ uniqueId }])
  // The order is placed only if there is no refusal. An empty list is refused, so the first plan
  // exists here.
  return refusalOf(amount, plans) ?? ok(orderAdvance(plans[0] as Collateral, amount))
}

/** Returns the batch's id. The ids start with BATCH1. */
export function placeBatch({ amount, selected }: Application) {
  // Orders one advance for each plan that has a share. The amount and the plans are not checked
  // here, so the batchApply route asks `refusalOf` first.
  const items = split(amount, plansOf(selected)).map(({ plan, share }, index) => {
    // The outcomes go round: with successful and failed, a third plan is successful again. An
    // empty list of outcomes counts as successful.
    const status = batches.outcomes[index % batches.outcomes.length] ?? 'successful'
    const { advanceNo, orderId } = orderAdvance(plan, share, status)
    const { uniqueId, productType, productName } = plan
    const item = { uniqueId, productType, productName, orderId, allocatedAmount: share }
    // The number of the advance is given only for a plan whose advance was granted.
    return { ...item, itemStatus: RESULT_STATUS[status], advanceNo: status === 'successful' ? advanceNo : undefined }
  })
  // If all items agree, their status is that of the batch. If they differ, one item in processing
  // keeps the whole batch in processing, and otherwise the batch gets 4, as with one success and
  // one failure.
  const statuses = [...new Set(items.map(item => item.itemStatus))]
  const mixed = statuses.includes(RESULT_STATUS.processing) ? RESULT_STATUS.processing : 4
  // Results are never removed, so counting them gives each batch a new id.
  const batchId = `BATCH${Object.keys(batches.results).length + 1}`
  batches.results[batchId] = { overallStatus: statuses.length > 1 ? mixed : statuses[0], applyTime: Date.now(), items }
  return batchId
}

function detail({ query }: { query: { advanceNo?: string } }) {
  const advance = findAdvance(query.advanceNo)
  return advance ? ok(recordOf(advance)) : NO_ADVANCE
}

/**
 * An advance can be repaid once. A repaid one is still found, but it is refused with an error of
 * its own.
 */
function repay({ body }: { body: { advanceNo?: string } }) {
  const advance = findAdvance(body.advanceNo)
  if (!advance) return NO_ADVANCE
  return repaidTimeOf(advance) ? fail('ADV_0004', 'This advance has been repaid') : ok(orderRepayment(advance))
}

/**
 * Serves payouts and repayments, for fixed and target plans alike, since all of them are entries
 * in the ledger.
 */
function orderDetail({ query }: { query: { orderId?: string } }) {
  const entry = entryOf(query.orderId)
  if (!entry) return fail('ADV_0005', 'The order was not found')
  const { status, amount, transType, time, more } = entry
  // The number of the advance is looked up rather than copied, so one that `findAdvance` does not
  // know is left out. Only a successful order has a completion time.
  return ok({
    payStatus: RESULT_STATUS[status],
    amount,
    paymentAmount: amount,
    transType,
    advanceNo: findAdvance(String(more?.advanceNo))?.advanceNo,
    completionTime: status === 'successful' ? time : undefined,
  })
}

/** `total` is the number of pages. */
function paged<Row>(rows: Row[], { pageNum, pageSize }: Partial<OfPage>) {
  const { list, totalPage } = pageOf(rows, pageNum, pageSize)
  return { list, total: totalPage }
}

export const handlers = [
  post<OfPage>('/api/finance-saving-product/v1/savingsAdvance/eligibleList', ({ body }) =>
    ok({
      ...paged(eligiblePlans(), body),
      dailyFeeRate: 0.002,
      fixedProductRate: FIXED_RATE,
      targetProductRate: TARGET_RATE,
    }),
  ),
  post<Application>('/api/finance-saving-product/v1/savingsAdvance/preview', ({ body }) =>
    ok({ list: plansOf(body.selected), minAdvanceAmount: MIN_ADVANCE }),
  ),
  post<Application>('/api/finance-saving-product/v1/savingsAdvance/dailyInterest', ({ body }) =>
    quote(body.amount ?? 0, plansOf(body.selected)),
  ),
  post<Application>(
    '/api/finance-saving-product/v1/savingsAdvance/batchApply',
    ({ body: { amount = 0, selected = [] } }) =>
      refusalOf(amount, plansOf(selected)) ?? ok({ batchId: placeBatch({ amount, selected }), pollTimeoutMs: 5000 }),
  ),
  get('/api/finance-saving-product/v1/savingsAdvance/batchResult', ({ query }) =>
    ok(batches.results[query.batchId ?? ''] ?? { overallStatus: 0 }),
  ),
  get('/api/finance-saving-product/v1/savingsAdvance/unpaidList', () => ok({ list: unpaidAdvances().map(recordOf) })),
  post<OfPage>('/api/finance-saving-product/v1/savingsAdvance/repaidList', ({ body }) => {
    // Unpaid advances have no repaid time and drop out. Sorting changes the list in place, which
    // is harmless to the stored advances because `map` has made a new one.
    const repaid = grantedAdvances().filter(repaidTimeOf).map(recordOf)
    return ok(
      paged(
        repaid.sort((a, b) => Number(b.repaidTime) - Number(a.repaidTime)),
        body,
      ),
    )
  }),

  get('/api/finance-saving-product/fixed/saving/getPlanDetail', ({ query }) => {
    // The plan supplies the terms and the collateral the limits of the advance, and both are found
    // by the same order number. A plan that is not eligible still gets a reply, with a maximum of
    // 0.
    const plan = fixedPlans().find(({ orderNo }) => orderNo === query.orderId)
    const collateral = collateralOf(query.orderId)
    if (!plan || !collateral) return fail('FIX_0001', 'The plan was not found')
    // Rounded once and then used for both the fee and the payout, so the two add up to the
    // principal exactly.
    const earlyWithdrawalFee = Math.round(plan.principal * plan.penaltyRate)
    return ok({
      planName: plan.name,
      maturityTime: plan.maturityTime,
      currentPrincipal: plan.principal,
      totalPayback: plan.principal + plan.interest,
      minAdvanceAmount: MIN_ADVANCE,
      maxAdvanceAmount: isEligible(collateral) ? collateral.maxAdvanceAmount : 0,
      advanceDailyFeeRate: collateral.dailyFeeRate,
      earlyWithdrawalAmount: plan.principal - earlyWithdrawalFee,
      earlyWithdrawalFee,
      earlyWithdrawalFeeRate: plan.penaltyRate,
    })
  }),
  get('/api/finance-saving-product/fixed/advance/eligibleFixedList', () =>
    ok(eligiblePlans().filter(plan => plan.productType === 'FIXED')),
  ),
  get('/api/finance-saving-product/fixed/advance/dailyInterest', ({ query }) =>
    quote(Number(query.amount), plansOf([{ uniqueId: query.planOrderNo }])),
  ),
  post<{ planOrderNo: string; amount: number }>('/api/finance-saving-product/fixed/advance/apply', ({ body }) =>
    applyForOne(body.planOrderNo, body.amount),
  ),
  get('/api/finance-saving-product/fixed/advance/disburseOrderDetail', orderDetail),
  get('/api/finance-saving-product/fixed/advance/detail', detail),
  post<{ advanceNo: string }>('/api/finance-saving-product/fixed/advance/repay', repay),
  get('/api/finance-saving-product/fixed/advance/repayOrderDetail', orderDetail),

  get('/api/finance-saving-product/v1/targetAdvance/dailyInterest', ({ query }) =>
    quote(Number(query.amount), plansOf([{ uniqueId: query.tsId }])),
  ),
  post<{ tsId: string; amount: number }>('/api/finance-saving-product/v1/targetAdvance/createOrder', ({ body }) =>
    applyForOne(body.tsId, body.amount),
  ),
  get('/api/finance-saving-product/v1/targetAdvance/disburseOrderDetail', orderDetail),
  get('/api/finance-saving-product/v1/targetAdvance/detail', detail),
  post<{ advanceNo: string }>('/api/finance-saving-product/v1/targetAdvance/createRepayOrder', repay),
  get('/api/finance-saving-product/v1/targetAdvance/repayOrderDetail', orderDetail),
]
