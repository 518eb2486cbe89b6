import { accMul, formatLocalTime, getAmountWithCurrency, nn_num, parseFiniteNumber, sumOf, type Time } from 'app/utils'
import { BATCH_ITEM_STATUS, HIGHEST_DAILY_RATE, SAVINGS_TYPE_TEXT } from './constants'
import type { AdvanceKind, BatchResult, FeeQuote, Listed } from './types'

type Figure = number | string | undefined

/** A missing amount counts as 0. */
export const formatAmount = (value: Figure) => getAmountWithCurrency(nn_num(value))

/** For an amount that must not become 0 if it has not loaded. */
export const formatKnownAmount = (value: Figure) => (value === undefined ? '--' : formatAmount(value))

/** 0.003 is "0.3%". */
export function formatRate(rate: Figure) {
  const fraction = rate === '' ? Number.NaN : Number(rate)
  return Number.isFinite(fraction) ? `${Number(accMul(fraction, 100).toFixed(2))}%` : '--'
}

/** A yearly rate. A value from 1 on is a percentage, otherwise it is a fraction. */
export function formatPercent(value: Figure) {
  const rate = nn_num(value)
  return rate ? formatRate(rate < 1 ? rate : rate / 100) : '--'
}

/**
 * A fee that the back-end does not name follows from its rate. Without a rate, both are the highest possible. A text such
 * as "0.2%" counts as missing, so that it never shows as no fee.
 */
export function describeFee(amount: number, quote: FeeQuote) {
  const dailyFeeRate = parseFiniteNumber(quote.dailyFeeRate)
  const serviceFee = parseFiniteNumber(quote.serviceFee)
  const upTo = dailyFeeRate === undefined ? 'Up to ' : ''
  const rate = dailyFeeRate ?? HIGHEST_DAILY_RATE
  const estimate = upTo + formatAmount(Math.ceil(accMul(amount, rate)))
  return { rate: upTo + formatRate(rate), perDay: serviceFee === undefined ? estimate : formatAmount(serviceFee) }
}

export const formatDate = (time: Time, pattern = 'MMM DD, YYYY') => (time && formatLocalTime(time, pattern)) || '--'

/** The format of the screens for several plans. */
export const formatListDate = (time: Time) => formatDate(time, 'MMM D, YYYY')

type Typed = { productType?: string }

export const getProductType = ({ productType }: Typed) => String(productType ?? '').toUpperCase()

export const isFixedProduct = (record: Typed) => getProductType(record) === 'FIXED'

/** Everything that is not fixed savings is a target. */
export const kindOf = (record: Typed): AdvanceKind => (isFixedProduct(record) ? 'FIXED' : 'TARGET')

export const savingsTypeOf = (record: Typed) =>
  SAVINGS_TYPE_TEXT[getProductType(record)] ?? (getProductType(record) || '--')

/** Separates the rows of a reply from its other fields. Without data there are no rows. */
export const parseCollateralList = <Row, More extends object>(data: Listed<Row, More> | undefined) =>
  (Array.isArray(data) ? { list: data } : { ...data, list: data?.list ?? [] }) as Partial<More> & { list: Row[] }

export const hasResultData = (result?: BatchResult) => nn_num(result?.overallStatus) > 0

export const isFinalStatus = (status: Figure) =>
  [BATCH_ITEM_STATUS.SUCCESS, BATCH_ITEM_STATUS.FAIL, BATCH_ITEM_STATUS.PARTIAL].includes(nn_num(status))

/** The amount that a batch has paid out or may still pay out; undefined while it has no items. */
export const grantedAmountOf = ({ items }: BatchResult) =>
  items?.length
    ? sumOf(...items.map(item => (item.itemStatus === BATCH_ITEM_STATUS.FAIL ? 0 : item.allocatedAmount)))
    : undefined
