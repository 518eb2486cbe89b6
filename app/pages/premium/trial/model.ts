/*
 * Turns trial times and asset amounts into display text, with placeholders where a value is
 * missing or still being evaluated.
 */
import { formatLocalTime, getAmountWithCurrency, type Time } from 'app/utils'
import { EVALUATING } from '../constants'
import type { AssetDayEntry } from '../types'

export const formatDateRange = (start: Time | undefined, end: Time | undefined, pattern: string) =>
  start && end ? `${formatLocalTime(start, pattern)} - ${formatLocalTime(end, pattern)}` : ''

/** The text after "Current:". */
export function getAsset(progress: unknown, whileEvaluating = ' Evaluating') {
  // Undefined and null end here, so the currency formatter is given numbers only.
  if (typeof progress !== 'number') return '--'
  return progress === EVALUATING ? whileEvaluating : getAmountWithCurrency(progress)
}

export const dayAsset = ({ asset, isToday }: AssetDayEntry) => getAsset(asset, isToday ? 'Evaluating' : '--')
