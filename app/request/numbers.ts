import { copyOf } from './replies'

/** Not "01", and not what a number cannot hold to its last digit: they are codes and ids. */
const isNumeric = (text: string) =>
  text.trim() !== '' && Number.isFinite(Number(text)) && !/^\s*[-+]?(0\d|\d{16})/.test(text)

/** "20261205" and "202612" are dates, unlike a day of the month and a time in ms. */
const isCompactDate = (field: string, text: string) => /(date|time)$/i.test(field) && /^\d{6}(\d\d)?$/.test(text)

/**
 * Returns a function that copies a reply and turns numeric texts into numbers, in the fields for which `isNumber`
 * returns true. A feature's service passes every reply through it, so that no screen has to.
 */
export function numbersIn(isNumber: (field: string) => boolean) {
  const readText = (text: string, field: string) =>
    isNumeric(text) && isNumber(field) && !isCompactDate(field, text) ? Number(text) : text
  const read = (value: unknown, field: string): unknown => {
    if (typeof value === 'string') return readText(value, field)
    if (typeof value !== 'object' || value === null) return value
    if (Array.isArray(value))
      return copyOf(
        value,
        value.map(entry => read(entry, field)),
      )
    return copyOf(value, Object.fromEntries(Object.entries(value).map(([name, held]) => [name, read(held, name)])))
  }
  return <Reply>(reply: Reply) => read(reply, '') as Reply
}
