import type { PremiumLoanTag } from 'app/pages/loan/api/reassessmentService'
import { amountFormat } from 'app/utils'
import type { PremiumCouponEntry, PremiumHomeData } from '../types'

/** By the phone's calendar. An invalid time is different from any other. */
export function isDifferentYearOrMonth(first: number, second: number) {
  const [a, b] = [new Date(first), new Date(second)]
  return a.getFullYear() !== b.getFullYear() || a.getMonth() !== b.getMonth()
}

/** The row may have been replaced since the coupon at `index` was claimed. Then this finds the coupon by its codes. */
export function withCouponStatus(data: PremiumHomeData, index: number, claimed: PremiumCouponEntry, status: string) {
  const coupons = data.couponSection?.coupons ?? []
  const isIt = (coupon?: PremiumCouponEntry) =>
    coupon?.actNo === claimed.actNo && coupon?.couponCode === claimed.couponCode
  const place = isIt(coupons[index]) ? index : coupons.findIndex(isIt)
  if (place < 0) return data
  const changed = coupons.map((coupon, at) => (at === place ? { ...coupon, status } : coupon))
  return { ...data, couponSection: { ...data.couponSection, coupons: changed } }
}

const COUPON_BUTTONS: Record<string, string> = { UNISSUED: 'Claim', CLAIMED: 'Use', CONSUMED: 'Used' }

export const couponButton = (status = '') => COUPON_BUTTONS[status.toUpperCase()] ?? 'Expired'

export const getStatusEnable = (status = '') => ['UNISSUED', 'CLAIMED'].includes(status.toUpperCase())

/**
 * If there are several notices, they are repeated five times and end with the first one, so that the jump back to the
 * start cannot be seen.
 */
export const marqueeRows = <Notice>(notices: Notice[]) =>
  notices.length > 1 ? [...Array.from({ length: 5 }, () => notices).flat(), ...notices.slice(0, 1)] : notices

/** The text on the loan's tile, and the action of a press. */
export function loanOffer(tag?: PremiumLoanTag): { subtitle: string; action?: 'apply' | 'reassess' } {
  if (!tag?.ifPremiumUserFlag) return { subtitle: 'High Amount Low Interest' }
  if (tag.ifCashInCreditFlag) return { subtitle: `${amountFormat(tag.outstandingAmount)} to be Repay`, action: 'apply' }
  if (!tag.ifOpenedCashAccountFlag) return { subtitle: 'Get Credit Limit in 1min', action: 'apply' }
  if (tag.ifCanReevaluate && (!tag.ifPreCreditPremiumUserFlag || tag.ifFirstLoanFlag)) {
    return { subtitle: 'Double the limit', action: 'reassess' }
  }
  return { subtitle: `${amountFormat(tag.cashAvailableAmount)} Credit Limit`, action: 'apply' }
}
