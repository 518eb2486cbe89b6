import RNBridge from 'app/bridge'
import { dayOfMonthText, type Schedule, scheduleFields } from 'app/components/savings'
import { END_INTERVAL, ONE_DAY_INTERVAL, START_DAILY_INTERVAL, START_INTERVAL } from 'app/constants'
import { decimalToCents, getAmountWithCurrency, nn_int, removeThousandNumberFilter } from 'app/utils'
import { ETsSaveWay, TargetType } from '../constants'
import type { MemberTargetLimits, PayoutCode, TargetBody, TrialBody } from '../types'

/** The parameters of a creation form. */
export interface CreationParams extends MemberTargetLimits {
  tsId?: string
  /** Opened from a template: the private form does not ask for a category. */
  isQuick?: boolean
  isFromNative?: boolean
  targetName?: string
  targetCategory?: string
  /** In minor units. */
  targetAmount?: number | string
}

/**
 * The parameters that the steps of a creation or an edit pass on. Each step adds its own. Dates are the picked ones, in
 * ms.
 */
export interface Plan extends MemberTargetLimits {
  /** Empty for a new target. */
  tsId?: string
  targetName?: string
  /** The category's name may be in either field. */
  categoryData?: string
  targetCategory?: string
  /** Naira, with or without commas. */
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
  /** The member has created the public target that is being edited. */
  isCreater?: boolean
  isFromNative?: boolean
}

/** The parameters of an edit's first step: the target, with its amount in minor units. */
export type EditParams = Omit<Plan, 'targetAmount'> & { targetAmount?: number; targetPic?: string }

export const categoryOf = (record: Pick<Plan, 'categoryData' | 'targetCategory'>) =>
  record.categoryData || record.targetCategory

/** Typed naira without commas and leading zeros. */
export const amountToSend = (typed: string) => removeThousandNumberFilter(typed).replace(/^0+(?=\d)/, '')

/** Minor units, which may be text. No limit if it is missing. */
type Limit = number | string | undefined

/** Undefined if the amount is within the limits. */
function rangeRemark(amount: number, min: Limit, max: Limit) {
  const [least, most] = [nn_int(min) || 1, nn_int(max)]
  if (amount >= least && (!most || amount <= most)) return undefined
  return most
    ? `Please enter an amount between ${getAmountWithCurrency(least)} - ${getAmountWithCurrency(most)}`
    : `Please enter an amount of at least ${getAmountWithCurrency(least)}`
}

/** The member's entries about the goal. */
export interface Goal {
  name: string
  category: string
  picture?: string
  /** Naira. */
  amount: string
  description: string
}

export type GoalErrors = Partial<Record<'name' | 'category' | 'amount', string>>

/** The first field with an error, or undefined. */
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

/** The earliest end date in the picker of a new target. */
export const earliestEnd = (start: number, frequency: number) => start + shortestSpan(frequency)

/** The same for a running target: never before tomorrow. */
export function earliestNewEnd(start: number, frequency: number, now = Date.now()) {
  const shortest = earliestEnd(start, frequency)
  if (frequency === ETsSaveWay.Daily) return Math.max(shortest, now) + ONE_DAY_INTERVAL
  return now < shortest ? shortest : now + ONE_DAY_INTERVAL
}

export const planFields = (schedule: Schedule) => ({
  ...scheduleFields(schedule),
  savingFrequencyDateText: dayOfMonthText(schedule),
})

/** The back-end needs this added to picked dates, in ms. */
export const zoneOffset = () => nn_int(RNBridge.getTimeZoneOffsetStamp())

const shifted = (time: number | undefined, offset: number) => (time ?? 0) + offset

/** The trial request of a confirm page. */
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

/** The trial request of a form, while the member is filling it in. */
export function formTrialBody(plan: Plan, offset: number): TrialBody {
  const { incomeBeginDate, incomeEndDate, savingFrequencyDateText } = plan
  const { targetName, ...body } = confirmTrialBody(plan, offset)
  return plan.tsId ? body : { ...body, targetName, incomeBeginDate, incomeEndDate, savingFrequencyDateText }
}

/**
 * The error in the amount of each deposit. An edit has no minimum, and a target that has reached its goal can save 0.
 */
export function depositError(typed: string, plan: Plan) {
  if (!typed) return 'Please enter amount'
  const amount = decimalToCents(typed)
  if (!plan.tsId) return rangeRemark(amount, plan.minSaveAmount, plan.maxSaveAmount)
  if (amount > 0) return rangeRemark(amount, undefined, plan.maxSaveAmount)
  const isReached = (plan.actualSaveTotalAmount ?? 0) >= decimalToCents(plan.targetAmount)
  return isReached ? undefined : 'Please enter more than ₦0. You have not reached your target yet.'
}

interface Choices {
  /** Called from the confirm page of the public form. */
  isPublicForm: boolean
  /** In minor units. */
  autoSaveAmount: number
  payoutOptionType?: PayoutCode
  openStrictMode: boolean
}

/** The request that creates a target or, with a `tsId`, changes one. */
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
  // All members share the goal of a public target, so none of them can change it.
  const isShared = !isPublicForm && plan.targetType === TargetType.Public
  return { tsId, ...(isShared ? plan.isCreater && { targetDesc } : goal), ...saving, autoSaveAmount }
}
