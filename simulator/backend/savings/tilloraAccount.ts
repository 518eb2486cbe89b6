/*
 * Simulates the replies behind the coupon deposit detail and the renewal history of a fixed
 * savings plan. The coupon deposit goes into the shared ledger through addPast and is read back by
 * order number, while the renewals are computed afresh for each request.
 */
import dayjs from 'dayjs'
import type { Examples, Pages } from '..'
import { sum } from '../lists'
import { fail, get, ok } from '../reply'
import { addPast, entryOf, saver } from './ledger'

const COUPON_ORDER = 'CP2026000418273645'

addPast(() => [
  {
    orderNo: COUPON_ORDER,
    kind: 'deposit',
    transType: 't1',
    title: 'Cash Coupon Deposit',
    to: 'tillora',
    amount: 50_000,
    time: dayjs().subtract(6, 'day').hour(14).minute(5).valueOf(),
  },
])

/** A plan of 90 days that was renewed twice, each time including its interest. */
function renewals() {
  // Grows by each cycle's interest: 20,000,000 earns 690,411 at 14%, so the second cycle starts
  // from 20,690,411 and the third from 21,430,164.
  let principal = 20_000_000
  const recordList = [0.14, 0.145, 0.15].map((rate, index) => {
    const start = dayjs().subtract(215 - 90 * index, 'day')
    const earning = Math.round((principal * rate * 90) / 365)
    const cycle = {
      startDate: start.valueOf(),
      maturityDate: start.add(90, 'day').valueOf(),
      durationDay: 90,
      annualizedIncomeRatio: rate,
      interestSwitchStatus: 0,
      isCash: index < 2,
      principal,
      earning,
    }
    // Must follow the building of cycle, which records the principal before its own interest is
    // added.
    principal += earning
    return cycle
  })
  // The third cycle still has 55 days to run, so totalRealEarning leaves it out: 1,430,164 against
  // a totalEarning of 2,222,787.
  const earned = (cycles: typeof recordList) => sum(cycles, row => row.earning)
  return {
    recordList,
    totalEarning: earned(recordList),
    totalRealEarning: earned(recordList.filter(({ isCash }) => isCash)),
  }
}

export const handlers = [
  get('/api/finance-saving-product/cash/saving/cashCouponDepositOrderDetails', ({ query }) => {
    const entry = entryOf(query.orderNo)
    if (!entry) return fail('14003001', 'This order does not exist')
    return ok({
      operateName: entry.title,
      principal: entry.amount,
      transactionId: entry.orderNo,
      createDate: entry.time,
    })
  }),
  get('/api/finance-saving-product/fixed/saving/renewRecordList', () => ok(renewals())),
]

export const pages: Pages = {
  TilloraCouponDepositDetail: { orderNo: COUPON_ORDER },
  FixedSavingsRenewalRecord: { orderId: 'R12026000093817264' },
}

export const examples: Examples = {
  TilloraAutoSaveSettings: {
    on: {
      params: { canCloseAutoSave: '1' },
      given: () => Object.assign(saver.autoSave, { isAutoTransfer: 1, reserveSet: 1, reserveAmount: 100_000 }),
    },
  },
}
