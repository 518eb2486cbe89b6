import type { ResponseEnvelope } from 'app/request'
import { getDayWithCode, obtainDayInMonth } from 'app/utils'
import dayjs from 'dayjs'
import type { LevelCheck } from '../levelCheck'
import { SaveFrequency } from '../schedule/schedule'

export enum PlanOperation {
  Edit = 1,
  Cancel = 2,
  Restart = 3,
}

interface PlanSchedule {
  /** A `SaveFrequency`. */
  savingFrequencyType?: number
  /** The weekday from 1, Monday, or the day of the month. */
  savingFrequencyDate?: string | number
}

/** The route parameters of an editor; none for a new plan. */
export interface PlanParams extends PlanSchedule {
  autoSaveTaskId?: string | number
  /** In minor units. */
  autoSaveAmount?: number
  /** A `PlanOperation`. */
  status?: number
}

export interface PlanBody extends Required<PlanSchedule> {
  autoSaveAmount: number
  isBlackBox: true
  operateType?: number
  autoSaveTaskId?: string | number
}

export interface PlanReply {
  /** 0: the risk page has to follow. 2: refused because of risk. Any other value: the plan is saved. */
  status?: number
  nextPurchaseDate?: string | number
}

/** The route parameters of a result page, with the other fields of the reply. */
export interface SavedPlan extends PlanReply, PlanSchedule {
  /** Naira, as typed. */
  autoSaveAmount?: string
  operateType?: number
}

/** Amounts in minor units, rates as fractions. */
interface PlanConfig {
  minAmount?: number
  cashLevel?: number[]
  feeRate?: number
  /** The rate without the member's discount. */
  underlinedFeeRate?: number
}

type Reply<Data> = Promise<ResponseEnvelope<Data>>

/** A product's endpoints. The editor reports refusals, except those of `getConfig`. With `saveNow` 1 it buys at once. */
export interface PlanService {
  getConfig: () => Promise<PlanConfig>
  trial: (amount: number) => Reply<{ totalAmount?: number; feeAmount?: number; underlinedFeeAmount?: number }>
  check: (body: PlanBody, saveNow: 1 | null) => Reply<LevelCheck>
  create: (body: PlanBody & { saveNow: 1 | null }) => Reply<unknown>
  update: (body: PlanBody) => Reply<unknown>
}

/** "Every Day", "Every Monday", "Every 5th"; empty when it cannot be read. */
export function getFrequency(type?: number | string, date?: number | string) {
  if (Number(type) === SaveFrequency.Daily) return 'Every Day'
  const day =
    (Number(type) === SaveFrequency.Weekly && getDayWithCode(date)) ||
    (Number(type) === SaveFrequency.Monthly && obtainDayInMonth(Number(date)))
  return day ? `Every ${day}` : ''
}

/** The next date after today that falls on that day of the month. */
export const getNextMonthDay = (day: number) =>
  dayjs()
    .add(dayjs().date() < day ? 0 : 1, 'month')
    .date(day)
    .format('MMM DD, YYYY')
