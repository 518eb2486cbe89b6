import { amountFormat, decimalToCents } from 'app/utils'
import { isCrossBorderAmountOutOfLimit, readLimit } from './model'
import type { OrderItem } from './service'

/** What an amount field makes of a typed text: digits, one point, and at most two digits behind it. */
export function sanitizeDecimalAmount(text: string): string {
  const [digits = '', ...fraction] = text.replace(/[^\d.]/g, '').split('.')
  const whole = digits.replace(/^0+(?=\d)/, '')
  return fraction.length ? `${whole || '0'}.${fraction.join('').slice(0, 2)}` : whole
}

/** A shown amount as one types it: "1,200.00" is "1200", "1,234.50" is "1234.50". */
export function toEditableAmount(text: string): string {
  const amount = decimalToCents(text)
  return amount > 0 ? amountFormat(amount, amount % 100 ? 2 : 0, false) : ''
}

/** An amount in a field that is not being typed in; nothing when there is none. */
export const formatDisplayAmount = (amount: number | undefined) => (amount ? amountFormat(amount) : '')

interface LimitMessages {
  min: (limit: number) => string
  max: (limit: number) => string
}

/** Why an amount cannot be sent; nothing when it can. */
export function getAmountLimitError(amount: number, min: unknown, max: unknown, messages: LimitMessages) {
  if (!isCrossBorderAmountOutOfLimit(amount, min, max)) return
  const least = readLimit(min)
  if (least !== undefined && amount < least) return messages.min(least)
  return messages.max(Number(max))
}

/** A row of the quote in one line: "Fee: ₦150.57". */
export const formatRateItem = ({ contentKey, contentValue }: OrderItem) =>
  [contentKey, contentValue].filter(Boolean).join(': ')
