const isNumeric = (text: string) => text.trim() !== '' && Number.isFinite(Number(text))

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
    if (Array.isArray(value)) return value.map(entry => read(entry, field))
    if (typeof value !== 'object' || value === null) return value
    return Object.fromEntries(Object.entries(value).map(([name, held]) => [name, read(held, name)]))
  }
  return <Reply>(reply: Reply) => read(reply, '') as Reply
}
