import { decimalToCents } from 'app/utils'
import type { AmountRange } from './service'

/* The form stores an amount as text in minor units, and shows naira. */

/**
 * Digits and one point, with two decimals. If there are several points, all digits after the first one count as
 * decimals.
 */
export function formatAmount(text: string): string {
  const [naira = '', kobo, ...more] = text.replace(/[^\d.]/g, '').split('.')
  if (kobo === undefined) return naira
  return `${naira}.${more.length > 0 ? kobo + more.join('') : kobo.slice(0, 2)}`
}

export const yuanToCents = (text: string) => String(decimalToCents(text))

/** Empty if there is no amount. */
export const centsToYuan = (value: string) => String(Number(value) / 100 || '')

/** Whether an amount is within the limits; 0 means no limit. */
export function isInRange(value: string, { minAmount = 0, maxAmount = 0 }: AmountRange) {
  const amount = Number(value)
  return amount >= minAmount && (maxAmount === 0 || amount <= maxAmount)
}

/** In naira, formatted as the phone does it. */
export const groupNaira = (amount: number) => (amount / 100).toLocaleString()
