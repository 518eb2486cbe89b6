/** A record whose fields are not known yet, such as a reply of the back-end. */
export type Json = Record<string, unknown>

export const is_nil = (value: unknown): value is null | undefined => value === null || value === undefined

/** With `strict`, NaN does not count. */
export const is_num = (value: unknown, strict = false): value is number =>
  typeof value === 'number' && !(strict && Number.isNaN(value))

export const is_str = (value: unknown, nonEmpty = false): value is string =>
  typeof value === 'string' && !(nonEmpty && value === '')

/** Whether the value is a record. A list is not. */
export const is_obj = (value: unknown, nonEmpty = false): value is Json =>
  typeof value === 'object' && value !== null && !Array.isArray(value) && !(nonEmpty && Object.keys(value).length === 0)

export const is_func = (value: unknown): value is (...args: never[]) => unknown => typeof value === 'function'

/** Parses a JSON text, or returns undefined if it cannot. Other values are returned as they are: hosts send both. */
export function fromJson(value: unknown): unknown {
  if (typeof value !== 'string') return value
  try {
    return JSON.parse(value)
  } catch {
    return undefined
  }
}

/** The value at a dotted path, such as "data.list.0.price". */
const at = (record: unknown, path: string): unknown =>
  path.split('.').reduce<unknown>((value, key) => (is_nil(value) ? undefined : (value as Json)[key]), record)

/**
 * The getters read a dotted path of a record. They return the fallback for a missing value or another type; none
 * throws.
 */
export function ok_str(record: unknown, path: string, fallback = ''): string {
  const value = at(record, path)
  return is_str(value) ? value : fallback
}

export function ok_num(record: unknown, path: string, fallback = 0): number {
  const value = at(record, path)
  return is_num(value, true) ? value : fallback
}

export const ok_int = (record: unknown, path: string, fallback = 0) => Math.trunc(ok_num(record, path, fallback))

export function ok_arr<T = unknown>(record: unknown, path: string, fallback: T[] = []): T[] {
  const value = at(record, path)
  return Array.isArray(value) ? value : fallback
}

export function ok_obj<T extends object = Json>(record: unknown, path: string, fallback = {} as T): T {
  const value = at(record, path)
  return is_obj(value) ? (value as T) : fallback
}

export function ok_any<T = unknown>(record: unknown, path: string, fallback?: T): T | undefined {
  const value = at(record, path)
  return is_nil(value) ? fallback : (value as T)
}

/** Converts the value to a text. Returns the fallback if it is missing or a record. */
export const nn_str = (value: unknown, fallback = '') =>
  is_str(value) || is_num(value, true) ? String(value) : fallback

/** Converts a number or a numeric text to a number. Returns the fallback for anything else. */
export function nn_num(value: unknown, fallback = 0): number {
  const number = is_num(value) || is_str(value, true) ? Number(value) : Number.NaN
  return Number.isNaN(number) ? fallback : number
}

/** The same, but returns undefined if the value is missing, empty or not finite. */
export function parseFiniteNumber(value: unknown) {
  const number = is_nil(value) || value === '' ? Number.NaN : Number(value)
  return Number.isFinite(number) ? number : undefined
}

export const nn_int = (value: unknown, fallback = 0) => Math.trunc(nn_num(value, fallback))

export const nn_arr = <T = unknown>(value: T[] | null | undefined, fallback: T[] = []): T[] =>
  Array.isArray(value) ? value : fallback
