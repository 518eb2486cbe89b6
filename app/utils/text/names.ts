/** The handle of a kit input: takes the error that the field shows. */
export interface ErrorField {
  setErrors(error: [message: string, type: 'error']): void
}

export const vowelsRegex = /^[aeiouAEIOU]+$/
export const consonantsRegex = /^[^aeiouAEIOU]+$/

/** "Ṣọlá" is "Sola". */
const withoutAccents = (name: string) => name.normalize('NFD').replace(/[\u0300-\u036f]/g, '')

function report(fails: boolean, message: string, field: ErrorField | null | undefined) {
  if (fails) field?.setErrors([message, 'error'])
  return fails
}

/** True, and the field shows why, when a name has only vowels or none. */
export function containsNonAlphabetic(name: string, field: ErrorField | null | undefined) {
  const letters = withoutAccents(name)
  const isOneKind = vowelsRegex.test(letters) || consonantsRegex.test(letters)
  return report(isOneKind, 'Name cannot be all vowels or consonants', field)
}

/** True, and the field shows why, when a name has the same character three times in a row. */
export const hasConsecutiveThree = (name: string, field: ErrorField | null | undefined) =>
  report(/(.)\1\1/.test(name), 'Name cannot have more than three repeated letters in a row', field)
