import { accMul, amountFormat, Exact, readDecimal, thousandNumberFilter } from 'app/utils'
import { plainAmount } from 'design-kit/input/formats'
import type { PurchaseConfig, RedeemPreview } from '../service'

/** In minor units. */
const HIGHEST_FEE = 200_000

/** An estimate in minor units; the order decides what is charged. Undefined below the minimum. */
export function purchaseFee(amount: number, { fundConfig }: PurchaseConfig = {}) {
  const { purchaseFeeRate, purchaseMinAmount } = fundConfig ?? {}
  if (purchaseFeeRate === undefined || amount < (purchaseMinAmount || 1)) return undefined
  return Math.min(Math.round(accMul(amount, purchaseFeeRate)), HIGHEST_FEE)
}

/** For a field's `accept`: at most four decimals. */
export function acceptTypedUnits(text: string) {
  const typed = plainAmount(text, 4)
  return typed !== undefined && typed.length <= 17 ? thousandNumberFilter(typed) : undefined
}

/** A share of the units, never rounded up to more than there is. */
export const shareOfUnits = (available: number | string, share: number) =>
  (readDecimal(available) ?? new Exact(0)).times(share).toDecimalPlaces(4, Exact.ROUND_DOWN).toFixed()

export function unitsError(typed: string, available: number | string) {
  const units = readDecimal(typed)
  if (!typed || units?.gt(readDecimal(available) ?? 0)) {
    return `Enter up to ${thousandNumberFilter(shareOfUnits(available, 1))} units`
  }
  return units?.gt(0) ? undefined : 'Please input redeem '
}

/** One figure each if the price is fixed, otherwise the lowest and the highest. */
export function previewTexts({ minSellPrice, maxSellPrice, minEstimatedAmount, maxEstimatedAmount }: RedeemPreview) {
  const span = (low?: number, high?: number, decimals?: number) =>
    (minSellPrice === maxSellPrice ? [low] : [low, high])
      .filter(amount => amount !== undefined)
      .map(amount => amountFormat(amount, decimals))
      .join('-')
  return {
    sellPrice: span(minSellPrice, maxSellPrice, 4),
    estimatedAmount: span(minEstimatedAmount, maxEstimatedAmount),
  }
}
