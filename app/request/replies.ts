import type { ResponseEnvelope } from './types'

/** The record that each changed copy was made from. */
const received = new WeakMap<object, object>()

export function copyOf<T extends object>(record: object, copy: T): T {
  received.set(copy, asReceived(record))
  return copy
}

/**
 * A record of a reply as the server sent it, with its null fields, and its numeric texts as texts: what goes to the host,
 * or back to the server. Pass the record itself: a copy that a page has made (`{ ...record }`) is returned as it is.
 */
export const asReceived = <T extends object>(record: T) => (received.get(record) ?? record) as T

/** A copy without the fields that are null, at any depth. The entries of a list keep their places. */
export function withoutNulls<T>(value: T): T {
  if (typeof value !== 'object' || value === null) return value
  if (Array.isArray(value)) return copyOf(value, value.map(withoutNulls) as typeof value)
  const fields = Object.entries(value).filter(([, field]) => field !== null)
  return copyOf(value, Object.fromEntries(fields.map(([name, field]) => [name, withoutNulls(field)])) as typeof value)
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

/**
 * The list of a reply for which the back-end has not said whether it is the data itself or stands in a record: the data,
 * else the field `name`, else the record's only list. Undefined without one.
 */
export function listIn<Row, Name extends string = never>(
  data: Row[] | { [field in Name]?: Row[] } | null | undefined,
  name?: Name,
): Row[] | undefined {
  if (Array.isArray(data)) return data
  const fields: Record<string, unknown> = data ?? {}
  const named = name && fields[name]
  if (Array.isArray(named)) return named
  const lists = Object.values(fields).filter(Array.isArray)
  return lists.length === 1 ? lists[0] : undefined
}

/** The list of a reply that may have any name: the one in which an entry has one of these fields. */
export const listWith = <Row>(data: object | null | undefined, ...fields: (keyof Row)[]): Row[] | undefined =>
  [data, ...Object.values(data ?? {})].find(
    list => Array.isArray(list) && list.some(entry => fields.some(field => entry?.[field] !== undefined)),
  )
