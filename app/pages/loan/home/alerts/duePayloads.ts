import { ok_obj } from 'app/utils'
import { innerData } from '../../actions/model'
import type { RepaymentCardInfo, RepaymentInfo } from '../../api/financeService'
import { getPriority } from '../../api/homeService'
import { figure } from './figures'
import { isCardOverdue } from './priority'

/** The data of the alerts about a due date. Amounts are minor units. */

export interface LoanDuePayload {
  variant: 'countdown' | 'today' | 'overdue'
  /** Until the due date, or since it. */
  days?: number
  /** For "today": the price of each further day. */
  feeCents?: number
}

export interface OverdueCouponPayload {
  unpaidPenalty: number
  couponAmount: number
}

export type CouponCheckResult =
  { kind: 'coupon'; payload: OverdueCouponPayload } | { kind: 'loanDue'; payload: LoanDuePayload }

type Repayment = RepaymentInfo | null | undefined

/** With this many days or more left, there is no alert. */
const FAR_DAYS = 4

export const isCashOverdue = (info: Repayment) => isCardOverdue(info?.cashCardInfo)
export const isVeltoOverdue = (info: Repayment) => isCardOverdue(info?.veltoCardInfo)

const signedDays = (card: RepaymentCardInfo) => {
  const days = figure(card.day, FAR_DAYS)
  return isCardOverdue(card) ? 0 - days : days
}

/** Days until the nearest due date; negative when it has passed. */
export function repaymentMinDays(info: Repayment) {
  const cards = [info?.cashCardInfo, info?.veltoCardInfo].filter(card => !!card)
  return cards.length ? Math.min(...cards.map(signedDays)) : FAR_DAYS
}

export function createLoanDuePayload(info: Repayment): LoanDuePayload | undefined {
  const days = repaymentMinDays(info)
  if (days >= FAR_DAYS) return undefined
  if (days > 0) return { variant: 'countdown', days }
  if (days < 0) return { variant: 'overdue', days: -days }
  return { variant: 'today', feeCents: figure(info?.cashCardInfo?.penalty) + figure(info?.veltoCardInfo?.penalty) }
}

/** The types of cost that a repay coupon can reduce. */
const DEDUCTIONS = [0, 1, 3, 4]
const CASH_REPAYMENT = 'j7'
const VELTO_REPAYMENT = 'g7'

async function findCoupon(info: Repayment) {
  const transTypes = [isCashOverdue(info) && CASH_REPAYMENT, isVeltoOverdue(info) && VELTO_REPAYMENT].filter(
    type => type !== false,
  )
  if (!transTypes.length) return undefined
  const record = innerData(await getPriority({ deductionExpenseList: DEDUCTIONS, transTypes }))
  return [record, ok_obj<typeof record>(record, 'data')].find(coupon => coupon.nominaValue != null)
}

/** A coupon for the late fees, or the plain warning if there is none. Never rejects. */
export async function resolveCouponCheck(info: Repayment): Promise<CouponCheckResult | undefined> {
  const coupon = await findCoupon(info).catch(() => undefined)
  if (coupon) {
    const card = coupon.transType === VELTO_REPAYMENT ? info?.veltoCardInfo : info?.cashCardInfo
    const payload = { unpaidPenalty: figure(card?.unpaidPenalty), couponAmount: figure(coupon.nominaValue) }
    return { kind: 'coupon', payload }
  }
  const payload = createLoanDuePayload(info)
  return payload && { kind: 'loanDue', payload }
}
