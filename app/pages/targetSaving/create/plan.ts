import RNBridge from 'app/bridge'
import { dayOfMonthText, type Schedule, scheduleFields } from 'app/components/savings'
import { END_INTERVAL, ONE_DAY_INTERVAL, START_DAILY_INTERVAL, START_INTERVAL } from 'app/constants'
import { decimalToCents, getAmountWithCurrency, nn_int, removeThousandNumberFilter } from 'app/utils'
import { ETsSaveWay, TargetType } from '../constants'
import type { MemberTargetLimits, PayoutCode, TargetBody, TrialBody } from '../types'

/** What opens a creation form. */
export interface CreationParams extends MemberTargetLimits {
  tsId?: string
  /** From a template: the private form then asks for no category. */
  isQuick?: boolean
  isFromNative?: boolean
  targetName?: string
  targetCategory?: string
  /** In minor units. */
  targetAmount?: number | string
}

/** What the steps of a creation or an edit hand on, each adding its own. Dates are as they were picked, in ms. */
export interface Plan extends MemberTargetLimits {
  /** Empty for a new target. */
  tsId?: string
  targetName?: string
  /** The category's name arrives under either. */
  categoryData?: string
  targetCategory?: string
  /** Naira, perhaps with commas. */
  targetAmount?: string
  targetDesc?: string | false
  incomeBeginDate?: number
  incomeEndDate?: number
  savingFrequencyType?: number
  savingFrequencyDate?: number
  savingFrequencyDateText?: string
  actualSaveTotalAmount?: number
  payoutOptionType?: PayoutCode
  targetType?: number
  /** The member has created the public target that is edited. */
  isCreater?: boolean
  isFromNative?: boolean
}

/** What opens the first step of an edit: the target, with its amount in minor units. */
export type EditParams = Omit<Plan, 'targetAmount'> & { targetAmount?: number; targetPic?: string }

export const categoryOf = (record: Pick<Plan, 'categoryData' | 'targetCategory'>) =>
  record.categoryData || record.targetCategory

/** Naira as typed, without commas and leading zeros. */
export const plainAmount = (typed: string) => removeThousandNumberFilter(typed).replace(/^0+(?=\d)/, '')

/** Minor units, also as text. A limit that is missing is no limit. */
type Limit = number | string | undefined

/** Nothing for an amount within the limits. */
function rangeRemark(amount: number, min: Limit, max: Limit) {
  const [least, most] = [nn_int(min) || 1, nn_int(max)]
  if (amount >= least && (!most || amount <= most)) return undefined
  return most
    ? `Please enter an amount between ${getAmountWithCurrency(least)} - ${getAmountWithCurrency(most)}`
    : `Please enter an amount of at least ${getAmountWithCurrency(least)}`
}

/** What the member types and chooses of the goal itself. */
export interface Goal {
  name: string
  category: string
  picture?: string
  /** Naira. */
  amount: string
  description: string
}

export type GoalErrors = Partial<Record<'name' | 'category' | 'amount', string>>

/** The first field that is wrong; nothing when all pass. */
export function goalErrors(
  goal: Goal,
  rules: { min: Limit; max: Limit; skipsCategory?: boolean },
): GoalErrors | undefined {
  if (!goal.name.trim()) return { name: 'Please Enter Target Name' }
  if (!goal.category && !rules.skipsCategory) return { category: 'Please choose Target Category' }
  const amount = rangeRemark(decimalToCents(goal.amount), rules.min, rules.max)
  return amount ? { amount } : undefined
}

export const todaysMidnight = () => new Date().setHours(0, 0, 0, 0)

const shortestSpan = (frequency: number) => (frequency === ETsSaveWay.Daily ? START_DAILY_INTERVAL : START_INTERVAL)

export function dateErrors(
  start: number,
  end: number,
  frequency: number,
): { start?: string; end?: string } | undefined {
  if (!start) return { start: 'Please Set Start Date' }
  if (!end) return { end: 'Please Set End Date' }
  const isInRange = end - start >= shortestSpan(frequency) && end - start <= END_INTERVAL
  return isInRange ? undefined : { end: 'Set Correct End Date Interval' }
}

/** The first end date that the picker offers for a new target. */
export const earliestEnd = (start: number, frequency: number) => start + shortestSpan(frequency)

/** The same for a target that is running: never before tomorrow. */
export function earliestNewEnd(start: number, frequency: number, now = Date.now()) {
  const shortest = earliestEnd(start, frequency)
  if (frequency === ETsSaveWay.Daily) return Math.max(shortest, now) + ONE_DAY_INTERVAL
  return now < shortest ? shortest : now + ONE_DAY_INTERVAL
}

export const planFields = (schedule: Schedule) => ({
  ...scheduleFields(schedule),
  savingFrequencyDateText: dayOfMonthText(schedule),
})

/** What the back-end wants added to the dates that were picked, in ms. */
export const zoneOffset = () => nn_int(RNBridge.getTimeZoneOffsetStamp())

const shifted = (time: number | undefined, offset: number) => (time ?? 0) + offset

/** The trial of a confirm page. */
export function confirmTrialBody(plan: Plan, offset: number): TrialBody {
  const { tsId, targetName, savingFrequencyType, savingFrequencyDate } = plan
  return {
    ...(tsId ? { tsId } : { targetCategory: categoryOf(plan), incomeStartTime: shifted(plan.incomeBeginDate, offset) }),
    targetName,
    targetAmount: decimalToCents(plan.targetAmount),
    savingFrequencyType,
    savingFrequencyDate,
    incomeEndTime: shifted(plan.incomeEndDate, offset),
  }
}

/** The trial of a form, while the member is still choosing. */
export function formTrialBody(plan: Plan, offset: number): TrialBody {
  const { incomeBeginDate, incomeEndDate, savingFrequencyDateText } = plan
  const { targetName, ...body } = confirmTrialBody(plan, offset)
  return plan.tsId ? body : { ...body, targetName, incomeBeginDate, incomeEndDate, savingFrequencyDateText }
}

/** What is wrong with the amount of each deposit. An edit has no lower bound, and a target that is reached may save 0. */
export function depositError(typed: string, plan: Plan) {
  if (!typed) return 'Please enter amount'
  const amount = decimalToCents(typed)
  if (!plan.tsId) return rangeRemark(amount, plan.minSaveAmount, plan.maxSaveAmount)
  if (amount > 0) return rangeRemark(amount, undefined, plan.maxSaveAmount)
  const isReached = (plan.actualSaveTotalAmount ?? 0) >= decimalToCents(plan.targetAmount)
  return isReached ? undefined : 'The amount must be above ₦0.00 until your target is reached'
}

interface Choices {
  /** Made on the confirm page of the public form. */
  isPublicForm: boolean
  /** In minor units. */
  autoSaveAmount: number
  payoutOptionType?: PayoutCode
  openStrictMode: boolean
}

/** What creates the target or, with a `tsId`, changes it. */
export function targetBody(plan: Plan, choices: Choices, offset: number): TargetBody {
  const { tsId, savingFrequencyType, savingFrequencyDate } = plan
  const { isPublicForm, autoSaveAmount, payoutOptionType, openStrictMode } = choices
  const targetDesc = plan.targetDesc || ''
  const saving = { savingFrequencyType, savingFrequencyDate, payoutOptionType, isBlackBox: true as const }
  const goal = {
    targetName: plan.targetName,
    targetCategory: categoryOf(plan),
    targetAmount: decimalToCents(plan.targetAmount),
    incomeEndDate: shifted(plan.incomeEndDate, offset),
    ...(isPublicForm && { targetDesc, targetType: TargetType.Public }),
  }
  if (!tsId) {
    const start = { incomeBeginDate: shifted(plan.incomeBeginDate, offset), autoSaveAmount: String(autoSaveAmount) }
    return { ...goal, ...saving, ...start, ...(!isPublicForm && { openStrictMode }) }
  }
  // The goal of a public target is that of all its members: none of them changes it.
  const isShared = !isPublicForm && plan.targetType === TargetType.Public
  return { tsId, ...(isShared ? plan.isCreater && { targetDesc } : goal), ...saving, autoSaveAmount }
}
