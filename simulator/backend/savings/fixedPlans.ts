import dayjs from 'dayjs'
import { addPast, saver } from './ledger'

/** Amounts in minor units, times in ms. The host manages these plans; their money is in the ledger's 'fixed'. */
export interface FixedPlan {
  orderNo: string
  name: string
  principal: number
  /** What it earns until maturity. */
  interest: number
  startTime: number
  maturityTime: number
  /** The fraction of the principal that breaking the plan in strict mode costs. */
  penaltyRate: number
}

export const FIXED_RATE = 0.18

/** Their numbers start with FS1001. */
const SEEDS: [name: string, naira: number, startedAgo: number, days: number, penaltyRate?: number][] = [
  ['Emergency Reserve', 500_000, 60, 180, 0.035],
  ['Children’s Fees', 250_000, 30, 90],
  ['Land Deposit', 1_200_000, 140, 365],
  ['Harvest Money', 150_000, 45, 120],
]

function seeded([name, naira, startedAgo, days, penaltyRate = 0]: (typeof SEEDS)[number], index: number): FixedPlan {
  const start = dayjs().startOf('day').subtract(startedAgo, 'day')
  return {
    orderNo: `FS${1001 + index}`,
    name,
    principal: naira * 100,
    interest: Math.round((naira * 100 * FIXED_RATE * days) / 365),
    startTime: start.valueOf(),
    maturityTime: start.add(days, 'day').valueOf(),
    penaltyRate,
  }
}

export const fixedPlans = () => (saver.isNew ? [] : SEEDS.map(seeded))

addPast(() =>
  fixedPlans().map(({ orderNo, principal: amount, startTime: time }) => ({
    kind: 'deposit',
    transType: 'r1',
    title: 'Fixed Savings Deposit',
    to: `fixed/${orderNo}`,
    amount,
    time,
  })),
)
