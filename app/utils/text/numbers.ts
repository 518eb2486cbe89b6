/** "1 day", "2 days", "0 days". */
export const counted = (count: number, unit: string) => `${count} ${unit}${count === 1 ? '' : 's'}`

/** "1st", "12th", "121st". */
export function ordinalOf(count: number | string) {
  const number = Number(count)
  // The tens digit marks a teen: 111 gives 11 % 10 = 1.
  const isTeen = Math.floor(number / 10) % 10 === 1
  // Last digits 4 to 9 index past the list, and the resulting undefined falls through to "th".
  return number + ((!isTeen && ['th', 'st', 'nd', 'rd'][number % 10]) || 'th')
}

/** "07". */
export const twoDigits = (count: number | string) => String(count).padStart(2, '0')

/** Drops everything but the digits. */
export const digitsOnly = (text?: string | number | null) => String(text ?? '').replace(/\D/g, '')
