type Text = string | null | undefined

/** Hides the three middle characters, after one leading 0 is dropped. Short numbers stay readable. */
export function maskAccountNumber(number: Text): string {
  const digits = (number ?? '').replace(/^0/, '')
  if (digits.length < 10) return digits
  const start = Math.floor((digits.length - 3) / 2)
  return `${digits.slice(0, start)}***${digits.slice(start + 3)}`
}

/** Hides all but the last four characters, as for identity numbers. */
export const maskNumber = <T extends Text>(text: T): string | T =>
  text && text.length > 4 ? '*'.repeat(text.length - 4) + text.slice(-4) : text
