import type { OrderItem } from './service'

/** A list without its empty entries; a single record counts as a list of one. */
export function normalizeCrossBorderItemList<Item = OrderItem>(value: unknown): Item[] {
  if (Array.isArray(value)) return value.filter(Boolean)
  return value && typeof value === 'object' ? [value as Item] : []
}

/** A limit that is missing, or no number, does not count. */
export function readLimit(limit: unknown): number | undefined {
  const text = String(limit ?? '').trim()
  return text && Number.isFinite(Number(text)) ? Number(text) : undefined
}

/** Whether an amount lies outside its limits; one that equals a limit is inside, and so is no amount at all. */
export function isCrossBorderAmountOutOfLimit(amount: number, min: unknown, max: unknown): boolean {
  return amount > 0 && (amount < (readLimit(min) ?? 0) || amount > (readLimit(max) ?? Number.POSITIVE_INFINITY))
}

/** Lays a reply over what is known: fields that the reply lacks, or has as null, stay as they are. */
export const updatedBy = <Known extends object, Reply extends object>(known: Known, reply: Reply): Known & Reply => ({
  ...known,
  ...(Object.fromEntries(Object.entries(reply).filter(([, value]) => value != null)) as Reply),
})
