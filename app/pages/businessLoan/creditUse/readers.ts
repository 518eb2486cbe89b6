import { is_obj, type Json, parseFiniteNumber } from 'app/utils'

// The credit replies are loosely typed: numbers come as texts, flags as texts or numbers.

export const trimStr = (value: unknown) => String(value ?? '').trim()

/** Trimmed; nothing when it is blank. */
export const filled = (value: unknown) => trimStr(value) || undefined

/** The same for fields in which only a text counts. */
export const filledText = (value: unknown) => (typeof value === 'string' ? filled(value) : undefined)

export const readFirstRecord = (...candidates: unknown[]): Json => candidates.find(value => is_obj(value)) ?? {}

export const listOf = <Entry>(list?: Entry[]) => (Array.isArray(list) ? list.filter(entry => entry != null) : [])

function parseFlag(value: unknown) {
  if (typeof value === 'boolean') return value
  if (typeof value === 'number') return value === 1
  const word = filledText(value)?.toLowerCase() ?? ''
  if (['true', '1', 'yes', 'y'].includes(word)) return true
  return ['false', '0', 'no', 'n'].includes(word) ? false : undefined
}

/** The first of the keys whose value can be read. */
const picker =
  <Value>(read: (value: unknown) => Value | undefined) =>
  (record: Json, keys: string[]) =>
    keys.map(key => read(record[key])).find(value => value !== undefined)

export const pickString = picker(filled)
export const pickNumber = picker(parseFiniteNumber)
export const pickBoolean = picker(parseFlag)
