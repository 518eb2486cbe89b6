const isNumeric = (text: string) => text.trim() !== '' && Number.isFinite(Number(text))

/**
 * Gives what copies a reply, with numbers in the fields that are meant as such, also where they came as texts. A
 * feature's service sends every reply through it once, so that no screen has to.
 */
export function numbersIn(isNumber: (field: string, text: string) => boolean) {
  const read = (value: unknown, field: string): unknown => {
    if (typeof value === 'string') return isNumeric(value) && isNumber(field, value) ? Number(value) : value
    if (Array.isArray(value)) return value.map(entry => read(entry, field))
    if (typeof value !== 'object' || value === null) return value
    return Object.fromEntries(Object.entries(value).map(([name, held]) => [name, read(held, name)]))
  }
  return <Reply>(reply: Reply) => read(reply, '') as Reply
}
