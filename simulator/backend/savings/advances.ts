import dayjs from 'dayjs'
import { remember } from '../reply'
import { type FixedPlan, fixedPlans } from './fixedPlans'
import { entryOf, placeOrder, type Status, saver } from './ledger'
import { activeTargets, payoutOf, savedIn, type Target, targetOf } from './targets'

export const MIN_ADVANCE = 20_000

/** The share of a plan's money that can be advanced. */
const ADVANCE_SHARE = 0.7

const CODES = { FIXED: { disbursal: 'cm', repayment: 'cn' }, TARGET: { disbursal: 'cp', repayment: 'cq' } }

/** A fixed plan or a target in the format of the replies. Amounts in minor units, times in ms. */
export interface Collateral {
  productType: keyof typeof CODES
  uniqueId: string
  productName: string
  principal: number
  maturityTime: number
  maxAdvanceAmount: number
  dailyFeeRate: number
}

const termsOf = (principal: number, start: number, maturityTime: number) => ({
  principal,
  maturityTime,
  maxAdvanceAmount: Math.floor((principal * ADVANCE_SHARE) / 100) * 100,
  dailyFeeRate: dayjs(maturityTime).diff(start, 'day') < 365 ? 0.003 : 0.002,
})

const ofFixedPlan = (plan: FixedPlan): Collateral => ({
  productType: 'FIXED',
  uniqueId: plan.orderNo,
  productName: plan.name,
  ...termsOf(plan.principal, plan.startTime, plan.maturityTime),
})

const ofTarget = (target: Target): Collateral => ({
  productType: 'TARGET',
  uniqueId: target.tsId,
  productName: target.targetName,
  ...termsOf(savedIn(target), target.incomeBeginDate, target.incomeEndDate),
})

export function collateralOf(id: string | undefined) {
  const plan = fixedPlans().find(({ orderNo }) => orderNo === id)
  const target = targetOf(id)
  return plan ? ofFixedPlan(plan) : target && ofTarget(target)
}

interface Advance {
  advanceNo: string
  /** The `uniqueId` of its collateral. */
  planId: string
  amount: number
  startDate: number
  /** The order that paid it out. Undefined before this start: then `repaidTime` is stored. */
  orderId?: string
  repaidTime?: number
  /** It was deducted from the plan at maturity. */
  wasDeducted?: boolean
  repayOrderIds: string[]
}

type Seed = [planId: string, naira: number, startedAgo: number, repaidAgo?: number, wasDeducted?: boolean]

/** Their numbers start with ADV1001. */
const SEEDS: Seed[] = [
  ['TS1008', 150_000, 12],
  ['FS1003', 300_000, 21],
  ['TS1010', 80_000, 4],
  ['TS1002', 20_000, 14, 5],
  ['FS1004', 45_000, 20, 8],
  ['TS1016', 30_000, 320, 300, true],
  ...Array.from(
    { length: 11 },
    (_, n): Seed => [n % 2 ? 'TS1008' : 'FS1003', 25_000 + 7500 * n, 32 + 9 * n, 25 + 9 * n],
  ),
]

const ago = (days: number) => dayjs().startOf('day').subtract(days, 'day').hour(11).valueOf()

const book = remember(() => ({ advances: undefined as Advance[] | undefined }))

function allAdvances() {
  book.advances ??= (saver.isNew ? [] : SEEDS).map(([planId, naira, startedAgo, repaidAgo, wasDeducted], index) => ({
    advanceNo: `ADV${1001 + index}`,
    planId,
    amount: naira * 100,
    startDate: ago(startedAgo),
    repaidTime: repaidAgo && ago(repaidAgo),
    wasDeducted,
    repayOrderIds: [],
  }))
  return book.advances
}

/** The advances that were paid out. Those of one plan are newest first. */
export const grantedAdvances = () =>
  allAdvances().filter(({ orderId }) => !orderId || entryOf(orderId)?.status === 'successful')

export const findAdvance = (advanceNo: string | undefined) =>
  grantedAdvances().find(advance => advance.advanceNo === advanceNo)

/** When it was repaid, by a repayment or because its target was broken. */
export function repaidTimeOf({ repaidTime, repayOrderIds, planId }: Advance) {
  if (repaidTime) return repaidTime
  const target = targetOf(planId)
  const repayment = repayOrderIds.map(entryOf).find(entry => entry?.status === 'successful')
  return (repayment ?? (target && payoutOf(target)))?.time
}

export const unpaidAdvances = () => grantedAdvances().filter(advance => !repaidTimeOf(advance))

/** A plan can only back one advance at a time. */
export const isEligible = ({ uniqueId, maxAdvanceAmount }: Collateral, unpaid = unpaidAdvances()) =>
  maxAdvanceAmount >= MIN_ADVANCE && !unpaid.some(({ planId }) => planId === uniqueId)

export function eligiblePlans() {
  const unpaid = unpaidAdvances()
  return [...fixedPlans().map(ofFixedPlan), ...activeTargets().map(ofTarget)].filter(plan => isEligible(plan, unpaid))
}

/** An advance in the format of the replies. The first day counts for the fee. */
export function recordOf(advance: Advance) {
  const { advanceNo, amount, startDate, planId } = advance
  const plan = collateralOf(planId) as Collateral
  const repaidTime = repaidTimeOf(advance)
  const daysUsed = dayjs(repaidTime).diff(dayjs(startDate).startOf('day'), 'day') + 1
  const serviceFee = Math.round(amount * plan.dailyFeeRate)
  return {
    advanceNo,
    productType: plan.productType,
    status: repaidTime ? 'REPAID' : 'ACTIVE',
    advanceAmount: amount,
    dailyFeeRate: plan.dailyFeeRate,
    serviceFee,
    daysUsed,
    totalServiceFee: serviceFee * daysUsed,
    totalRepayableAmount: amount + serviceFee * daysUsed,
    startDate,
    dueDate: plan.maturityTime,
    repaidTime,
    plan: { ...plan, [plan.productType === 'FIXED' ? 'planOrderNo' : 'tsId']: planId },
  }
}

/** With a `status`, the order needs no checkout. */
export function orderAdvance({ productType, uniqueId }: Collateral, amount: number, status?: Status) {
  const advanceNo = `ADV${1001 + allAdvances().length}`
  const order = { kind: 'deposit', transType: CODES[productType].disbursal, title: 'Savings Advance' } as const
  const orderId = placeOrder({ ...order, amount, to: 'tillora', more: { advanceNo } }, status)
  allAdvances().unshift({ advanceNo, planId: uniqueId, amount, startDate: Date.now(), orderId, repayOrderIds: [] })
  return { advanceNo, orderId, paymentAmount: amount }
}

export function orderRepayment(advance: Advance) {
  const { advanceNo, productType, totalRepayableAmount: amount, totalServiceFee } = recordOf(advance)
  const order = {
    kind: 'withdrawal',
    transType: CODES[productType].repayment,
    title: 'Savings Advance Repayment',
  } as const
  const orderId = placeOrder({ ...order, amount, from: 'balance', more: { advanceNo } })
  advance.repayOrderIds.push(orderId)
  return { orderId, paymentAmount: amount, repayPrincipal: advance.amount, repayInterest: totalServiceFee }
}

/** The advance that an active target can back. */
export function offerOf(target: Target) {
  const plan = ofTarget(target)
  return isEligible(plan)
    ? { maxAdvanceAmount: plan.maxAdvanceAmount, advanceDailyFeeRate: plan.dailyFeeRate }
    : undefined
}

/** A target's latest advance. A break deducts `principal` and `interest` while `repayStatus` is 0. */
export function advanceOf({ tsId }: Target) {
  const advance = grantedAdvances().find(({ planId }) => planId === tsId)
  if (!advance) return undefined
  const { advanceNo, repaidTime, totalServiceFee: interest, totalRepayableAmount } = recordOf(advance)
  const autoRepayAmount = advance.wasDeducted ? totalRepayableAmount : undefined
  return { advanceNo, repayStatus: repaidTime ? 1 : 0, principal: advance.amount, interest, autoRepayAmount }
}
