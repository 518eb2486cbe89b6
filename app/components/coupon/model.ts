import { formatLocalTime, shortAmount } from 'app/utils'

/** What all cards show of a coupon. */
export interface CouponFace {
  /** "DAYS" gives free days, "DISCOUNT" a percentage off, any other type an amount. */
  couponType?: string
  preferentialDays?: number | string
  discountRate?: number | string
  /** In minor units. */
  nominaValue?: number
  couponIcon?: string
  couponName?: string
  couponSubhead?: string
  couponDesc?: string
  /** In ms, like `endTime`. */
  startTime?: number
  endTime?: number
}

export interface SceneCoupon extends CouponFace {
  couponId?: string | number
  /** Set when the member holds it already. */
  status?: number | boolean
  /** Where it is used, on both platforms. */
  androidLinkUrl?: string
}

/** The unit of an amount is written before the value, all others after it. */
export function couponValue({ couponType, preferentialDays, discountRate, nominaValue }: CouponFace) {
  if (couponType === 'DAYS') return { value: String(preferentialDays ?? ''), unit: 'Days Free', isAmount: false }
  if (couponType === 'DISCOUNT') return { value: String(discountRate ?? ''), unit: '% Off', isAmount: false }
  return { value: shortAmount(nominaValue), unit: '₦', isAmount: true }
}

const day = (time: number | undefined) => formatLocalTime(time, 'MMM DD, YYYY')

/** `isAhead`: the coupon cannot be used yet. */
export function couponValidity({ startTime, endTime }: CouponFace, now = Date.now()) {
  if (!startTime) return { text: '', isAhead: false }
  const isAhead = startTime >= now
  return { text: isAhead ? `Valid through ${day(startTime)}-${day(endTime)}` : `Valid until ${day(endTime)}`, isAhead }
}
