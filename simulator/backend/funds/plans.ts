/*
 * Answers the requests for automatic fund purchases from plans held in memory. Creating and
 * updating a plan both end in `saved`, which works out the next purchase date and then either
 * stores the change or hands it to the risk check. The list reply reads the same memory, so a
 * stored change shows up there on the next request.
 */
import type { FundPlan } from 'app/pages/mutualFund/service'
import dayjs from 'dayjs'
import type { Examples, Pages } from '..'
import { fail, ok, post, remember } from '../reply'
import { askForRiskCheck } from '../riskChecks'
import { placeOrder } from '../savings/ledger'
import { fundOf, purchaseOf } from './book'
import { named } from './market'
import { levelCheckOf, refuseClosed } from './orders'

const RUNNING = 1
const CANCELLED = 2

const plan = (
  id: number,
  fundId: string,
  autoSaveAmount: number,
  type: number,
  date: number,
  autoSaveTimes: number,
): FundPlan => ({
  ...named(fundId),
  autoSaveTaskId: `AI${id}`,
  autoSaveAmount,
  savingFrequencyType: type,
  savingFrequencyDate: date,
  autoSaveTimes,
  status: RUNNING,
})

/**
 * Serves as a template: the memory, the pages and the edit example take copies, so an update of
 * the stored plan leaves the others as they are.
 */
const WEEKLY = plan(1, 'ARMMMF', 500_000, 2, 3, 29)

const memory = remember(() => ({
  plans: [
    { ...WEEKLY },
    plan(2, 'ARMEF', 1_000_000, 3, 22, 0),
    { ...plan(3, 'AGF', 200_000, 1, 0, 3), status: CANCELLED },
  ],
}))

function nextDateOf({ savingFrequencyType: type, savingFrequencyDate: date }: FundPlan) {
  // The search starts tomorrow, so a weekly plan for day 3 that is made on a Wednesday gets the
  // Wednesday of next week.
  let day = dayjs().add(1, 'day')
  // `% 7` turns 7 into 0, which is Sunday in dayjs. Types other than 2 and 3 are due at once,
  // which gives tomorrow.
  const isDue = () => (type === 2 ? day.day() === Number(date) % 7 : type !== 3 || day.date() === Number(date))
  // The counter ends the search after 31 steps when no day matches, for example because the date
  // is not a number.
  for (let left = 31; left > 0 && !isDue(); left--) day = day.add(1, 'day')
  return day.format('YYYY-MM-DD')
}

/** From this amount on a plan needs the risk page. */
const RISKY = 2_000_000

function saved(body: FundPlan, save: () => void) {
  const nextPurchaseDate = nextDateOf(body)
  // `save` is handed to the risk check and not called here. An amount of exactly 2_000_000 already
  // takes this path.
  if ((body.autoSaveAmount ?? 0) >= RISKY) return ok({ status: 0, nextPurchaseDate, ...askForRiskCheck(save) })
  save()
  return ok({ status: 1, nextPurchaseDate })
}

export const handlers = [
  post<FundPlan>('/api/finance-fund-product/v1/autoInvestment/checkPreAuto', ({ body }) =>
    ok(levelCheckOf(body.autoSaveAmount)),
  ),
  post<FundPlan & { saveNow: 1 | null }>(
    '/api/finance-fund-product/v1/autoInvestment/createAutoInvestment',
    ({ body }) =>
      refuseClosed(body.fundId) ||
      saved(body, () => {
        const { fundId = '', autoSaveAmount = 0, savingFrequencyType = 1, savingFrequencyDate, saveNow } = body
        // Cancelled plans stay in the list, so its length plus one is not taken by another plan.
        const id = memory.plans.length + 1
        memory.plans.unshift(
          plan(id, fundId, autoSaveAmount, savingFrequencyType, Number(savingFrequencyDate), saveNow ?? 0),
        )
        if (saveNow)
          placeOrder({ ...purchaseOf(fundId, autoSaveAmount, { isAutomatic: true }), from: 'balance' }, 'successful')
      }),
  ),
  post<FundPlan & { operateType: number }>(
    '/api/finance-fund-product/v1/autoInvestment/updateAutoInvestment',
    ({ body }) => {
      const found = memory.plans.find(({ autoSaveTaskId }) => autoSaveTaskId === body.autoSaveTaskId)
      if (!found) return fail('14030031', 'The plan does not exist')
      // `status` is merged last so that it wins over the one in the body: 2 cancels, other values
      // set the plan running.
      return saved(body, () => Object.assign(found, body, { status: body.operateType === 2 ? CANCELLED : RUNNING }))
    },
  ),
  post('/api/finance-fund-product/v1/autoInvestment/myAutoInvestmentList', () =>
    ok(memory.plans.slice(0, 20).map(row => ({ ...row, allowSubscription: fundOf(row.fundId).allowSubscription }))),
  ),
]

export const pages: Pages = {
  AutomaticeInvestCreate: named('AGF'),
  AutomaticeInvestResult: { ...WEEKLY, autoSaveAmount: '5,000', nextPurchaseDate: nextDateOf(WEEKLY) },
}

export const examples: Examples = {
  AutomaticeInvestCreate: { edit: { params: { ...WEEKLY } } },
  AutomaticInvestManage: { empty: { given: () => Object.assign(memory, { plans: [] }) } },
}
