import { amountFormat, decimalToCents, getAmountWithCurrency, numberFmt, thousandNumberFilter } from './money/amounts'
import { digitsOnly } from './text/numbers'
import { formatMobileNumber, getPhoneNumberWithoutCountryCode } from './text/phoneNumbers'

// What the helpers offer and no screen uses: first the second names of some.

export const fmtAmount = (amount: Parameters<typeof amountFormat>[0], _flag?: boolean) => getAmountWithCurrency(amount)
export const moneyUnit = (amount: Parameters<typeof amountFormat>[0]) => amountFormat(amount)
export const thumbnailFormat = numberFmt
export const thousandNum = thousandNumberFilter
export const extractInputAmount = decimalToCents
export const cleanPhoneNumber = digitsOnly

type Text = string | null | undefined

/** A stored number for display: local and masked. */
export const getSecurityPhoneV2 = <T extends Text>(number: T): string | T =>
  number && number.length > 6 ? formatMobileNumber(getPhoneNumberWithoutCountryCode(number), true) : number

export const removeCountryCode = (number: Text, code: string) =>
  number?.startsWith(code) ? number.slice(code.length) : (number ?? '')

/** Missing or the empty text; 0 and false are not empty. */
export const isStringEmpty = (value: unknown): value is '' | null | undefined =>
  value === null || value === undefined || value === ''

/** Without letters and digits that are easily taken for one another. */
const CHARACTERS = 'ABCDEFGHJKMNPQRSTWXYZabcdefhijkmnprstwxyz2345678'

export const randomString = (length?: number) =>
  Array.from({ length: length || 32 }, () => CHARACTERS[Math.floor(Math.random() * CHARACTERS.length)]).join('')

export const is_type = <T>(value: unknown, type: abstract new (...args: never[]) => T): value is T =>
  value instanceof type

/** The picture that a screen's own table holds under that name. */
export const imageResource = <T>(name: string, pictures: Record<string, T>): T | undefined => pictures[name]
