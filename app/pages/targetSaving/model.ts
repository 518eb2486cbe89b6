import { INTEREST_OFF } from 'app/components/savings/service'
import { amountFormat, readDecimal, shortNaira, thousandNumberFilter } from 'app/utils'
import type { Theme } from 'design-kit'
import { ETsStatus, FIXED_SAVINGS_PAYOUT, ListType, Operation } from './constants'
import type { LeaderboardRow, PayoutCode, TargetRecord } from './types'

type Figure = number | string | false | null | undefined

const TOWARDS_ZERO = 1

/**
 * Shortens a value: in millions from a million on, in thousands from ten thousand on. Truncates to `digits` decimals,
 * never rounds.
 */
function compact(value: Figure, divisor: number, digits: number) {
  const number = readDecimal(value === false ? undefined : value)?.div(divisor > 0 ? divisor : 1)
  if (!number) return undefined
  const [size, unit] = number.gte(1_000_000) ? [1_000_000, 'M'] : number.gte(10_000) ? [1000, 'K'] : [1, '']
  const quotient = number.div(size)
  return { unit, isWhole: quotient.isInteger(), cut: quotient.toDecimalPlaces(digits, TOWARDS_ZERO) }
}

/** Shortens a count (divisor 1) or an amount in minor units: "9999.9", "12.3K", "1,234.5M". */
export function formatNumber(value: Figure, divisor = 100) {
  const short = compact(value, divisor, 1)
  if (!short?.unit) return short?.cut.toString() ?? '0'
  return thousandNumberFilter(short.cut.toFixed(short.isWhole ? 0 : 1)) + short.unit
}

/** The same with `digits` decimals, and without commas. */
export function formatNumber1(value: Figure, divisor = 100, digits = 1) {
  const short = compact(value, divisor, digits)
  return short ? short.cut.toFixed(short.unit && short.isWhole ? 0 : digits) + short.unit : '0'
}

const STATUSES: Record<number, { text: string; color: keyof Theme['colors'] }> = {
  [ETsStatus.InRedemption]: { text: 'Disbursing', color: 'colorSuccess' },
  [ETsStatus.UnReachRedemption]: { text: 'Not Met', color: 'colorPrimary' },
  [ETsStatus.ReachRedemption]: { text: 'Completed', color: 'colorPrimary' },
  [ETsStatus.Break]: { text: 'Broken', color: 'colorTargetStatus3' },
  [ETsStatus.Cancel]: { text: 'Cancelled', color: 'colorTargetStatus3' },
}

/** Also "Completed" for an active target, which shows no badge. */
export const getTextByStatus = (status = 0) => STATUSES[status]?.text ?? 'Completed'

export const getColorByStatus = (status: number | undefined, { colors }: Pick<Theme, 'colors'>) =>
  colors[STATUSES[status ?? 0]?.color ?? 'colorTextNormal']

/** The saved share, with four decimals. It is only 1 when the goal is reached. */
export function getProgress(target: Pick<TargetRecord, 'actualSaveTotalAmount' | 'targetAmount' | 'save_progress'>) {
  const { actualSaveTotalAmount: saved = 0, targetAmount: goal = 0, save_progress = 1 } = target
  const share = Math.round(Math.min(10_000, (10_000 * Math.max(0, saved)) / Math.max(1, goal))) / 10_000
  const least = save_progress < 0.0001 && saved > 0 ? 0.0001 : 0
  return Math.max(least, saved < goal ? Math.min(share, 0.9999) : share)
}

export const percentText = (share = 0) => `${(share * 100).toFixed(2)}%`

export const showRateText = (schedulingRate = 0) => (schedulingRate > 1 ? '100%' : percentText(schedulingRate))

/** The interest to show for a target's status, with its label. */
export function interestOf(status: number | undefined, target: TargetRecord) {
  switch (status) {
    case ETsStatus.Active:
    case ETsStatus.InRedemption:
      return { title: 'Expected Interest', amount: target.expectedTotalIncome }
    case ETsStatus.UnReachRedemption:
    case ETsStatus.ReachRedemption:
      return { title: 'Interest Earned', amount: target.actualTotalIncome }
    default:
      return { title: 'Interest Earned', amount: status === ETsStatus.Break ? target.penaltyInterest : 0 }
  }
}

/** The last figure of a card: the remaining days of an active target, or the interest. */
export function getInterestValue(target: TargetRecord) {
  if (target.savingStatus === ETsStatus.Active) return target.remainIncomeDays ?? 0
  if (target.interestSwitchStatus === INTEREST_OFF) return 'Disabled'
  return shortNaira(interestOf(target.savingStatus, target).amount)
}

const OPERATIONS: Record<number, Operation> = {
  [ListType.Active]: Operation.Pin,
  [ListType.HomeActive]: Operation.Pin,
  [ListType.Ended]: Operation.Hide,
  [ListType.HomeEnded]: Operation.Hide,
  [ListType.Hidden]: Operation.Unhide,
}

export const operationOf = (type: ListType) => OPERATIONS[type] ?? Operation.None

export const isSamePayOut = (one?: PayoutCode, other?: PayoutCode) =>
  one !== undefined && other !== undefined && String(one) === String(other)

export const isFixedPayout = (option?: PayoutCode) => isSamePayOut(option, FIXED_SAVINGS_PAYOUT)

export const payoutName = (option?: PayoutCode) => (isFixedPayout(option) ? 'Fixed Savings' : 'Tillora')

/** Shortens minor units for the leaderboard. Unlike the others, this rounds. */
export function getValue(amount = 0) {
  if (amount >= 100_000_000) return `${(amount / 100_000_000).toFixed(2)}M`
  return amount >= 1_000_000 ? `${(amount / 100_000).toFixed(2)}K` : amountFormat(amount)
}

/** The text below a member's name on the leaderboard; empty if there is none. */
export function getSecText({ status, actualTotalIncome, expectedTotalIncome }: LeaderboardRow) {
  if (status === ETsStatus.ReachRedemption) return `Interest Earned: ₦${getValue(actualTotalIncome)}`
  if (status === ETsStatus.Break) return 'Broken'
  const isExpected = status === ETsStatus.Active || status === ETsStatus.InRedemption
  return isExpected ? `Expected Interest: ₦${getValue(expectedTotalIncome)}` : ''
}
