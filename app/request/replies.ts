import type { ResponseEnvelope } from './types'

/** A copy without the fields that are null, at any depth. The entries of a list keep their places. */
export function withoutNulls<T>(value: T): T {
  if (Array.isArray(value)) return value.map(withoutNulls) as T
  if (typeof value !== 'object' || value === null) return value
  const fields = Object.entries(value).filter(([, field]) => field !== null)
  return Object.fromEntries(fields.map(([name, field]) => [name, withoutNulls(field)])) as T
}

/** The data of a reply, for a page that cannot do without it: a reply that has none is a failure. */
export function dataOf<T>({ data }: ResponseEnvelope<T>): NonNullable<T> {
  if (data === undefined || data === null) throw new Error('The reply has no data')
  return data
}

/** The data of a reply that may well have none: `fallback` is then what the back-end says, an empty list for one. */
export const dataOr =
  <T>(fallback: NoInfer<NonNullable<T>>) =>
  ({ data }: ResponseEnvelope<T>): NonNullable<T> =>
    data ?? fallback
