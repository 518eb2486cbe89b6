/** The characters between the groups of a phone number keep it on one line. */
export const NO_BREAK_SPACE = '\u00a0'

export const digitsOf = (text: string) => text.replace(/\D/g, '')

/** Groups the digits of a phone number 3-4-4 while it is being typed. */
export function formatPhone(text: string, separator: string) {
  const digits = digitsOf(text)
  return [digits.slice(0, 3), digits.slice(3, 7), digits.slice(7)].filter(Boolean).join(separator)
}

const groupThousands = (digits: string) => digits.replace(/\B(?=(\d{3})+$)/g, ',')

/** Groups thousands while an amount is being typed, and cuts what goes beyond `decimals` places. */
export function formatAmount(text: string, decimals: number | undefined) {
  if (decimals === undefined || decimals < 0) return text
  const [whole = '', ...others] = text.replace(/[^\d.]/g, '').split('.')
  const hasPoint = decimals > 0 && others.length > 0
  return groupThousands(whole) + (hasPoint ? `.${others.join('').slice(0, decimals)}` : '')
}

/**
 * The number in a typed or pasted amount, also in "₦2,500.00", "NGN 2,500" and "2 500". Undefined when it is not a
 * number, such as "2.500,00", or when a field with fewer decimals would drop some kobo.
 */
export function plainAmount(text: string, decimals: number): string | undefined {
  const typed = text.replace(/₦|N(GN)?|\s/gi, '')
  const isAmount = new RegExp(`^[\\d,]*\\.?\\d{0,${Math.max(decimals, 2)}}$`).test(typed)
  const kept = withoutCommas(formatAmount(typed, decimals))
  return isAmount && Number(`0${kept}`) === Number(`0${withoutCommas(typed)}`) ? kept : undefined
}

export const withoutCommas = (text: string) => text.replaceAll(',', '')
