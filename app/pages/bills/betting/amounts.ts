import { decimalToCents } from 'app/utils'
import type { AmountRange } from './service'

/* The form holds an amount as the text of its minor units, and shows naira. */

/** Digits and one point, with two decimals. A text with several points keeps all digits behind the first one. */
export function formatAmount(text: string): string {
  const [naira = '', kobo, ...more] = text.replace(/[^\d.]/g, '').split('.')
  if (kobo === undefined) return naira
  return `${naira}.${more.length > 0 ? kobo + more.join('') : kobo.slice(0, 2)}`
}

export const yuanToCents = (text: string) => String(decimalToCents(text))

/** Nothing for no amount. */
export const centsToYuan = (value: string) => String(Number(value) / 100 || '')

/** Whether an amount keeps within bounds; 0 is none. */
export function isInRange(value: string, { minAmount = 0, maxAmount = 0 }: AmountRange) {
  const amount = Number(value)
  return amount >= minAmount && (maxAmount === 0 || amount <= maxAmount)
}

/** In naira, grouped as on the phone. */
export const groupNaira = (amount: number) => (amount / 100).toLocaleString()
