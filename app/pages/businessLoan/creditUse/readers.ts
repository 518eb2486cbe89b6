import { is_obj, type Json, parseFiniteNumber } from 'app/utils'

// The types in the credit replies vary: numbers may be texts, flags may be texts or numbers.

export const trimStr = (value: unknown) => String(value ?? '').trim()

/** Trimmed; undefined when it is blank. */
export const filled = (value: unknown) => trimStr(value) || undefined

/** The same, but undefined for anything that is not a text. */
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

/** Returns the first value that can be read. */
const picker =
  <Value>(read: (value: unknown) => Value | undefined) =>
  (record: Json, keys: string[]) =>
    keys.map(key => read(record[key])).find(value => value !== undefined)

export const pickString = picker(filled)
export const pickNumber = picker(parseFiniteNumber)
export const pickBoolean = picker(parseFlag)
