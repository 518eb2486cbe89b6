import { staticFile } from 'app/constants'
import { DAY } from 'app/utils'
import dayjs from 'dayjs'
import { remember } from '../reply'
import { type Account, addPast, entriesOf, type PastEntry, saver, totalsOf } from './ledger'

export const TARGET_RATE = 0.12

export const TargetStatus = { active: 1, disbursing: 2, notMet: 3, completed: 4, broken: 5, cancelled: 6 }

/** Amounts in minor units, times in ms. Its money is in the ledger's `accountOf(target)`. */
export interface Target {
  tsId: string
  /** The id of the public target that it belongs to. */
  publicTsId?: string
  targetName: string
  targetCategory: string
  targetPic: string
  targetAmount: number
  autoSaveAmount: number
  savingFrequencyType: number
  savingFrequencyDate: number
  incomeBeginDate: number
  incomeEndDate: number
  /** Read this with `statusOf`, because a break that was paid out at the checkout also changes it. */
  status: number
  payoutOptionType: number
  isLocked?: boolean
  isHidden?: boolean
  /** Its last scheduled deposits have failed. */
  isBehind?: boolean
  /** The detail offers to keep saving. */
  offersToKeepSaving?: boolean
  /** The balance does not cover its next deposit. */
  lacksFunds?: boolean
  /** The member's changes, for the history. */
  changes: { activity: string; time: number }[]
}

export const CATEGORIES = [
  'Rent',
  'Business',
  'Education',
  'Travel',
  'Gadget',
  'Festival',
  'Emergency',
  'Wedding',
  'Car',
]

export const pictureOf = (category: string) => staticFile(`targets/${category.toLowerCase()}.png`)

type Seed = [name: string, category: string, naira: number, startedAgo: number, days: number, more?: Partial<Target>]

const DAILY = { savingFrequencyType: 1, savingFrequencyDate: 0 }
const MONTHLY = { savingFrequencyType: 3, savingFrequencyDate: 25 }
const { active, disbursing, notMet, completed, broken, cancelled } = TargetStatus

/** Their ids start with TS1001. They save on Fridays by default. */
const SEEDS: Seed[] = [
  ['House Rent', 'Rent', 1_200_000, 150, 330],
  ['New Phone', 'Gadget', 360_000, 45, 120, DAILY],
  ['Detty December Fund', 'Festival', 500_000, 90, 200, { publicTsId: 'PT2001' }],
  ['School Fees', 'Education', 450_000, 100, 270, { ...MONTHLY, isLocked: true }],
  ['Trip to Zanzibar', 'Travel', 900_000, 70, 300, { isBehind: true }],
  ['Market Women Ajo', 'Business', 240_000, 60, 180, { publicTsId: 'PT2002' }],
  ['Rainy Day', 'Emergency', 150_000, 0, 90, MONTHLY],
  ['Shop Expansion', 'Business', 2_000_000, 200, 420, MONTHLY],
  ['Wedding Aso Ebi', 'Wedding', 180_000, 40, 140],
  ['First Car', 'Car', 4_500_000, 120, 480, MONTHLY],
  ['Last Year’s Rent', 'Rent', 800_000, 241, 240, { ...MONTHLY, status: disbursing }],
  ['Laptop', 'Gadget', 520_000, 200, 150, { status: completed }],
  ['Sallah Ram', 'Festival', 160_000, 260, 120, { status: notMet, isBehind: true }],
  ['Generator', 'Emergency', 300_000, 140, 210, { status: broken }],
  ['Dubai Holiday', 'Travel', 1_500_000, 20, 300, { status: cancelled }],
  ['Old Phone Upgrade', 'Gadget', 140_000, 400, 100, { status: completed, isHidden: true }],
  ['Baby Things', 'Emergency', 200_000, 330, 180, { status: broken, isHidden: true }],
  ...[
    ['Mum’s Birthday', 'Festival'],
    ['Solar Panels', 'Gadget'],
    ['Land in Epe', 'Rent'],
    ['Master’s Degree', 'Education'],
    ['Sewing Machine', 'Business'],
    ['Health Cover', 'Emergency'],
    ['Car Service', 'Car'],
    ['Honeymoon', 'Wedding'],
    ['Visit to Abuja', 'Travel'],
    ['Deep Freezer', 'Business'],
    ['Exam Fees', 'Education'],
    ['Easter Clothes', 'Festival'],
    ['New Furniture', 'Rent'],
  ].map(([name = '', category = ''], n): Seed => [name, category, 60_000 + 30_000 * n, 35 + 4 * n, 180, MONTHLY]),
]

type Plan = Pick<Target, 'savingFrequencyType' | 'savingFrequencyDate' | 'incomeBeginDate' | 'incomeEndDate'>

/** The times of a plan's scheduled deposits. */
export function savingTimes({ savingFrequencyType, savingFrequencyDate, incomeBeginDate, incomeEndDate }: Plan) {
  const times: number[] = []
  for (
    const day = new Date(incomeBeginDate);
    day.setHours(9, 0, 0, 0) < incomeEndDate;
    day.setDate(day.getDate() + 1)
  ) {
    const date = savingFrequencyType === 2 ? day.getDay() || 7 : day.getDate()
    if (savingFrequencyType === 1 || date === savingFrequencyDate) times.push(day.getTime())
  }
  return times
}

/** The amount of each deposit, in whole naira. */
export const amountPerDeposit = (amount: number, plan: Plan) =>
  Math.ceil(amount / 100 / Math.max(1, savingTimes(plan).length)) * 100

function seeded([targetName, targetCategory, naira, startedAgo, days, more]: Seed, index: number): Target {
  const start = dayjs().startOf('day').subtract(startedAgo, 'day')
  const target = {
    tsId: `TS${1001 + index}`,
    targetName,
    targetCategory,
    targetPic: pictureOf(targetCategory),
    targetAmount: naira * 100,
    savingFrequencyType: 2,
    savingFrequencyDate: 5,
    incomeBeginDate: start.valueOf(),
    incomeEndDate: start.add(days, 'day').valueOf(),
    status: active,
    payoutOptionType: 1,
    changes: [],
    ...more,
  }
  return { ...target, autoSaveAmount: amountPerDeposit(target.targetAmount, target) }
}

const book = remember(() => ({ targets: undefined as Target[] | undefined }))

/** All targets of the member, in the order of the lists. Change the objects themselves. */
export function allTargets() {
  book.targets ??= saver.isNew ? [] : SEEDS.map(seeded)
  return book.targets
}

export const targetOf = (tsId: string | undefined) => allTargets().find(target => target.tsId === tsId)

/** Adds a new target at the top of the lists. Missing `fields` are copied from the first seed. */
export function addTarget(fields: Partial<Omit<Target, 'payoutOptionType'>> & { payoutOptionType?: number | string }) {
  const targets = allTargets()
  const target: Target = {
    ...seeded(SEEDS[0] as Seed, 0),
    ...fields,
    tsId: `TS${3001 + targets.length}`,
    payoutOptionType: Number(fields.payoutOptionType ?? 1),
  }
  targets.unshift(target)
  return target
}

export const accountOf = ({ tsId }: Pick<Target, 'tsId'>): Account => `target/${tsId}`

function pastOf(target: Target): PastEntry[] {
  const { status, incomeBeginDate, incomeEndDate, autoSaveAmount: amount } = target
  if (status === cancelled) return []
  const end =
    status === broken
      ? (incomeBeginDate + incomeEndDate) / 2
      : Math.min(incomeEndDate, dayjs().startOf('day').valueOf())
  const due = savingTimes(target).filter(time => time < end)
  const deposits = due.map((time, index): PastEntry => {
    const hasFailed = target.isBehind && index >= due.length - 3
    const order = {
      kind: 'deposit',
      transType: 'x4',
      title: 'Target Savings Auto Save',
      to: accountOf(target),
    } as const
    return { ...order, amount, time, status: hasFailed ? 'failed' : 'successful' }
  })
  if (status === active || status === disbursing) return deposits
  const saved = amount * deposits.filter(deposit => deposit.status === 'successful').length
  const payout = {
    kind: 'withdrawal',
    transType: 'x5',
    title: 'Target Savings Payout',
    from: accountOf(target),
  } as const
  return [...deposits, { ...payout, amount: saved, time: end }]
}

addPast(() => SEEDS.map(seeded).flatMap(pastOf))

/** All deposits into the target, including money that was paid out since. */
export const savedIn = (target: Target) => totalsOf(entriesOf(accountOf(target))).moneyIn

/** Savings that grow evenly earn interest for half of the time. */
export const fullInterestOn = (amount: number, { incomeBeginDate, incomeEndDate }: Target) =>
  Math.round((amount * TARGET_RATE * (incomeEndDate - incomeBeginDate)) / (365 * DAY) / 2)

/** A target only earns if it was reached, on its last day. */
export const earnedBy = (target: Target) => (target.status === completed ? fullInterestOn(savedIn(target), target) : 0)

/** The break or payout that emptied the target. `more.advanceRepayAmount` was deducted for an advance. */
export const payoutOf = (target: Target) =>
  entriesOf(accountOf(target)).find(({ transType, status }) => transType === 'x5' && status !== 'failed')

export const statusOf = (target: Target) => (target.status === active && payoutOf(target) ? broken : target.status)

export const activeTargets = () => allTargets().filter(target => statusOf(target) === active)

/** The balance of target savings. The ledger's own total also includes the fees of broken targets. */
export const targetsBalance = () => activeTargets().reduce((total, target) => total + savedIn(target), 0)
