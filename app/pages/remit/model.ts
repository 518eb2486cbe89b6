import type { OrderItem } from './service'

/** Removes empty entries from a list. Turns a single record into a list. */
export function normalizeCrossBorderItemList<Item = OrderItem>(value: unknown): Item[] {
  if (Array.isArray(value)) return value.filter(Boolean)
  return value && typeof value === 'object' ? [value as Item] : []
}

/** Undefined if a limit is missing or not a number. */
export function readLimit(limit: unknown): number | undefined {
  const text = String(limit ?? '').trim()
  return text && Number.isFinite(Number(text)) ? Number(text) : undefined
}

/** Whether an amount is outside its limits. One that equals a limit is not, and neither is a missing one. */
export function isCrossBorderAmountOutOfLimit(amount: number, min: unknown, max: unknown): boolean {
  return amount > 0 && (amount < (readLimit(min) ?? 0) || amount > (readLimit(max) ?? Number.POSITIVE_INFINITY))
}

/** Merges a reply into a record. Fields that the reply lacks, or has as null, do not change. */
export const updatedBy = <Known extends object, Reply extends object>(known: Known, reply: Reply): Known & Reply => ({
  ...known,
  ...(Object.fromEntries(Object.entries(reply).filter(([, value]) => value != null)) as Reply),
})
