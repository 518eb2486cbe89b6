import { amountFormat, decimalToCents } from 'app/utils'
import { isCrossBorderAmountOutOfLimit, readLimit } from './model'
import type { OrderItem } from './service'

/** Cleans the text of an amount field: digits, one point, and up to two decimals. */
export function sanitizeDecimalAmount(text: string): string {
  const [digits = '', ...fraction] = text.replace(/[^\d.]/g, '').split('.')
  const whole = digits.replace(/^0+(?=\d)/, '')
  return fraction.length ? `${whole || '0'}.${fraction.join('').slice(0, 2)}` : whole
}

/** The text to edit for a formatted amount: "1200" for "1,200.00", "1234.50" for "1,234.50". */
export function toEditableAmount(text: string): string {
  const amount = decimalToCents(text)
  return amount > 0 ? amountFormat(amount, amount % 100 ? 2 : 0, false) : ''
}

/** Formats an amount for a field without the focus; empty if there is none. */
export const formatDisplayAmount = (amount: number | undefined) => (amount ? amountFormat(amount) : '')

interface LimitMessages {
  min: (limit: number) => string
  max: (limit: number) => string
}

/** The error of an amount that cannot be sent; undefined if it can. */
export function getAmountLimitError(amount: number, min: unknown, max: unknown, messages: LimitMessages) {
  if (!isCrossBorderAmountOutOfLimit(amount, min, max)) return
  const least = readLimit(min)
  if (least !== undefined && amount < least) return messages.min(least)
  return messages.max(Number(max))
}

/** Formats a row of the quote as one line: "Fee: ₦150.57". */
export const formatRateItem = ({ contentKey, contentValue }: OrderItem) =>
  [contentKey, contentValue].filter(Boolean).join(': ')
