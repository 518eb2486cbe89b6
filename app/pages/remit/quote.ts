import { amountFormat, Exact } from 'app/utils'
import { CROSS_BORDER_INPUT_TYPE } from './constants'
import { normalizeCrossBorderItemList } from './model'
import type { OrderItem, Quote } from './service'

/*
 * Calculates the price while the member types. The back-end calculates the price of the order itself. Both round in the
 * service's favour, and convert with the price of one cedi in naira, rounded up to whole kobo.
 */

/** In minor units. The source amount is the converted amount plus the fee. */
interface Calculation {
  targetAmount: number
  sourceAmount: number
  convertedSourceAmount: number
  feeAmount: number
}

type Decimal = InstanceType<typeof Exact>

const toAmount = (minorUnits: number) => new Exact(minorUnits).div(100)
const toMinorUnits = (amount: Decimal, rounding: typeof Exact.rounding) =>
  amount.toDecimalPlaces(2, rounding).times(100).toNumber()

/** The price of one unit of the target currency. */
const inverse = (rate: number) => new Exact(1).div(rate).toDecimalPlaces(2, Exact.ROUND_CEIL)

const canCalculate = (amount: number, rate: number, feeRate: number) => amount > 0 && rate > 0 && feeRate >= 0

/** The amount to pay, so that the recipient gets `targetAmount`. */
export function calcFromTargetAmount(targetAmount: number, rate: number, feeRate: number): Calculation | undefined {
  if (!canCalculate(targetAmount, rate, feeRate)) return
  const convertedSourceAmount = toMinorUnits(toAmount(targetAmount).times(inverse(rate)), Exact.ROUND_CEIL)
  const feeAmount = toMinorUnits(toAmount(convertedSourceAmount).times(feeRate), Exact.ROUND_HALF_UP)
  return { targetAmount, sourceAmount: convertedSourceAmount + feeAmount, convertedSourceAmount, feeAmount }
}

/** The amount that the recipient gets for `sourceAmount`. */
export function calcFromSourceAmount(sourceAmount: number, rate: number, feeRate: number): Calculation | undefined {
  if (!canCalculate(sourceAmount, rate, feeRate)) return
  const fee = toAmount(sourceAmount).div(new Exact(1).plus(feeRate)).times(feeRate)
  const feeAmount = toMinorUnits(fee, Exact.ROUND_HALF_UP)
  const convertedSourceAmount = sourceAmount - feeAmount
  const targetAmount = toMinorUnits(toAmount(convertedSourceAmount).div(inverse(rate)), Exact.ROUND_FLOOR)
  return { targetAmount, sourceAmount, convertedSourceAmount, feeAmount }
}

/** A rate may be a number or a numeric text. */
function readRate(rate: unknown): number {
  if (typeof rate === 'string' && rate.trim()) return Number(rate)
  return typeof rate === 'number' ? rate : Number.NaN
}

export function hasValidQuoteRates(quote: Quote | undefined): quote is Quote {
  const [rate, feeRate] = [readRate(quote?.rateQuery), readRate(quote?.feeRate)]
  return Number.isFinite(rate) && rate > 0 && Number.isFinite(feeRate) && feeRate >= 0
}

/** Fee rows can only be recognised by their label. */
const isFeeItem = ({ contentKey }: OrderItem) => /fee|tax|税费/i.test(contentKey ?? '')

/** The rows of a quote with the fee, or without a fee row if there is no fee. */
export function withFeeRateItem(items: unknown, feeAmount: number): OrderItem[] {
  const list = normalizeCrossBorderItemList(items)
  if (feeAmount <= 0) return list.filter(item => !isFeeItem(item))
  const contentValue = `₦${amountFormat(feeAmount)}`
  if (!list.some(isFeeItem)) return [...list, { contentKey: 'Fee', contentValue }]
  return list.map(item => (isFeeItem(item) ? { ...item, contentValue } : item))
}

interface AmountInput {
  inputType?: CROSS_BORDER_INPUT_TYPE
  targetAmount?: number
  sourceAmount?: number
}

/** The quote for an amount. Returns the same quote if there is nothing to calculate. */
export function applyCrossBorderQuote(quote: Quote, input: AmountInput = {}): Quote {
  if (!hasValidQuoteRates(quote)) return quote
  const rates = [readRate(quote.rateQuery), readRate(quote.feeRate)] as const
  const result =
    input.inputType === CROSS_BORDER_INPUT_TYPE.SOURCE && input.sourceAmount != null
      ? calcFromSourceAmount(input.sourceAmount, ...rates)
      : calcFromTargetAmount(input.targetAmount ?? 0, ...rates)
  if (!result) return quote
  const { targetAmount, sourceAmount, feeAmount } = result
  return { ...quote, targetAmount, sourceAmount, feeAmount, items: withFeeRateItem(quote.items, feeAmount) }
}
