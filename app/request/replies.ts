import type { ResponseEnvelope } from './types'

/** A copy without the fields that are null, at any depth. The entries of a list keep their places. */
export function withoutNulls<T>(value: T): T {
  if (Array.isArray(value)) return value.map(withoutNulls) as T
  if (typeof value !== 'object' || value === null) return value
  const fields = Object.entries(value).filter(([, field]) => field !== null)
  return Object.fromEntries(fields.map(([name, field]) => [name, withoutNulls(field)])) as T
}

/** Returns the data of a reply, and throws when it has none. */
export function dataOf<T>({ data }: ResponseEnvelope<T>): NonNullable<T> {
  if (data === undefined || data === null) throw new Error('The reply has no data')
  return data
}

/** Returns the data of a reply, or `fallback` where no data is a valid answer, such as an empty list. */
export const dataOr =
  <T>(fallback: NoInfer<NonNullable<T>>) =>
  ({ data }: ResponseEnvelope<T>): NonNullable<T> =>
    data ?? fallback
