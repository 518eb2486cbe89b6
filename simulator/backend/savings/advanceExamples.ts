/*
 * Gives the savings advance pages their parameters and sets up the states in which they can be
 * shown. `pages` holds the usual parameters, and `examples` adds variants with other parameters, a
 * `given` step that prepares the data, or both. The steps place an order in the ledger or a batch
 * in `batches`, and the page then reads it through the ordinary replies. So the ids used here have
 * to match those under which the data is stored.
 */
import dayjs from 'dayjs'
import type { Examples, Pages } from '..'
import { batches, placeBatch } from './advanceReplies'
import { beNewMember, placeOrder, type Status } from './ledger'

/**
 * The amounts depend on each other and have to change together: the fee of 536,172 is 1% of the
 * principal, and 53,617,200 less that fee is the 53,081,028 paid out early.
 */
const houseRent = {
  tsId: 'TS1001',
  data: {
    targetName: 'House Rent',
    actualSaveTotalAmount: 53_617_200,
    incomeEndDate: dayjs().startOf('day').add(180, 'day').valueOf(),
    maxAdvanceAmount: 37_532_000,
    advanceDailyFeeRate: 0.003,
    currentPrincipal: 53_617_200,
    totalPayback: 59_434_300,
    earlyWithdrawalAmount: 53_081_028,
    earlyWithdrawalFee: 536_172,
  },
}

/**
 * The order matters, because a batch uses up the first plan before it takes from the next.
 */
const selectedList = [
  { productType: 'FIXED', uniqueId: 'FS1001' },
  { productType: 'FIXED', uniqueId: 'FS1002' },
  { productType: 'TARGET', uniqueId: 'TS1001' },
]

/**
 * Shared by the page parameters and `orderEnds`, so that a result page finds the order that its
 * example has placed.
 */
const orderId = 'ADVORDER1'

/**
 * BATCH1 is the id of the first batch placed, which the examples of the result page do in their
 * `given` step.
 */
export const pages: Pages = {
  SavingsAdvanceMix: { selectedList, maxAdvanceAmount: 91_000_000 },
  SavingsAdvanceBatchResult: { batchId: 'BATCH1' },
  SavingsTransactionDetail: { transType: 'cp', orderId },
  TargetSavingChooseBeforBreak: houseRent,
  TargetSavingApplyAdvance: houseRent,
  TargetSavingAdvanceTransResult: { transType: 'cp', orderId },
  TargetSavingAdvanceDetail: { advanceNo: 'ADV1001' },
  TargetSavingAdvanceRepayResult: { orderId },
  FixedSavingsChooseBeforBreak: { orderId: 'FS1001' },
  FixedSavingsApplyAdvance: { orderId: 'FS1001' },
  FixedSavingsAdvanceTransResult: { transType: 'cm', orderId },
  FixedSavingsAdvanceDetail: { advanceNo: 'ADV1002' },
  FixedSavingsAdvanceRepayResult: { orderId },
}

/** Examples of an order with each of its three results. They move no money in the ledger. */
function orderEnds(transType: string, advanceNo: string, amount: number) {
  const order = { kind: 'deposit', title: 'Savings Advance', orderNo: orderId, transType, amount } as const
  // The order is placed only when `given` runs. Its `advanceNo` goes into `more`, where
  // `orderDetail` looks for it.
  const ending = (status: Status) => ({ given: () => placeOrder({ ...order, more: { advanceNo } }, status) })
  return { default: ending('successful'), refused: ending('failed'), running: ending('processing') }
}

/**
 * Only sets the results for the next batch. The batch itself is placed by the request to apply.
 */
const faring = (...outcomes: Status[]) => ({ given: () => Object.assign(batches, { outcomes }) })

/**
 * The outcomes are set first because `placeBatch` reads them. The amount is above the 35,000,000
 * that the `onePlan` example allows for the first plan, so it reaches a second plan and the second
 * outcome comes into use.
 */
const batchOf = (...outcomes: Status[]) => ({
  given() {
    batches.outcomes = outcomes
    placeBatch({ amount: 60_000_000, selected: selectedList })
  },
})

/**
 * BATCH0 is never given out, as the ids start at 1, so `noResult` gets the reply for an unknown
 * batch. The `repayment` example replaces the page's `transType` and places an order of the same
 * type.
 */
export const examples: Examples = {
  SavingsAdvanceHome: {
    repay: { params: { tabIndex: 1 } },
    noEligiblePlan: { given: beNewMember },
    nothingToRepay: { params: { tabIndex: 1 }, given: beNewMember },
  },
  SavingsAdvanceMix: {
    onePlan: { params: { selectedList: selectedList.slice(0, 1), maxAdvanceAmount: 35_000_000 } },
    partlyGranted: faring('successful', 'failed'),
  },
  SavingsAdvanceBatchResult: {
    default: batchOf('successful'),
    partial: batchOf('successful', 'failed'),
    pending: batchOf('successful', 'processing'),
    failed: batchOf('failed'),
    noResult: { params: { batchId: 'BATCH0' } },
  },
  SavingsAdvanceHistory: { empty: { given: beNewMember } },
  SavingsTransactionDetail: { default: orderEnds('cp', 'ADV1001', 15_000_000).default },
  TargetSavingTargetDetail: { advanceDeducted: { params: { tsId: 'TS1016' } } },
  TargetSavingAdvanceTransResult: orderEnds('cp', 'ADV1001', 15_000_000),
  TargetSavingAdvanceDetail: { repaid: { params: { advanceNo: 'ADV1004' } } },
  TargetSavingAdvanceRepayResult: orderEnds('cq', 'ADV1004', 2_060_000),
  FixedSavingsChooseBeforBreak: { noPenalty: { params: { orderId: 'FS1002' } } },
  FixedSavingsApplyAdvance: { notEligible: { params: { orderId: 'FS1003' } } },
  FixedSavingsAdvanceTransResult: {
    ...orderEnds('cm', 'ADV1002', 30_000_000),
    repayment: { params: { transType: 'cn' }, ...orderEnds('cn', 'ADV1005', 4_675_500).default },
  },
  FixedSavingsAdvanceDetail: { repaid: { params: { advanceNo: 'ADV1005' } } },
  FixedSavingsAdvanceRepayResult: orderEnds('cn', 'ADV1005', 4_675_500),
}
