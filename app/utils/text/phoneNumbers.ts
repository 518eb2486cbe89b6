import { digitsOnly } from './numbers'

type Text = string | null | undefined

const LOCAL_LENGTHS: Record<string, number> = { NG: 11, GH: 10, TZ: 10, AO: 9 }

/** Digits of a local number, by two-letter country code. */
export const getMobileNumberValidLength = (country?: string | null) => LOCAL_LENGTHS[country ?? 'NG'] ?? 11

/** Digits of a local number that was typed without its leading 0. */
export function getMobileNumberAcceptedLength(country?: string | null) {
  const length = getMobileNumberValidLength(country)
  return country === 'AO' || country === 'GH' ? length : length - 1
}

/** The longer forms come first: "0234" begins like "023…" and "234…" would leave its 0 behind. */
const PREFIXES = ['00', '0', ''].flatMap(zeros => ['234', '233', '255', '244'].map(code => zeros + code))

const withoutPrefix = (number: string) => number.slice(PREFIXES.find(prefix => number.startsWith(prefix))?.length ?? 0)

/**
 * The number without its international prefix. It also cuts local numbers that begin like one, as Ghanaian numbers do;
 * `app/bridge/phone` has a form that leaves numbers of local length alone.
 */
export const getPhoneNumberWithoutCountryCode = (number: Text) =>
  number && number.length > 4 ? withoutPrefix(number) : ''

/** "080 1234 5678", masked "080 **** 5678". Numbers of an unusual length stay as they are. */
export function formatMobileNumber(number: Text, mask = false): string {
  if (!number || number.length < 9 || number.length > 11) return number ?? ''
  const middle = number.length === 11 ? 4 : 3
  const groups = [number.slice(0, 3), mask ? '*'.repeat(middle) : number.slice(3, 3 + middle), number.slice(3 + middle)]
  return groups.join(' ')
}

/** The digits without the country code of Nigeria. */
export const nationalDigits = (number: Text | number) => digitsOnly(number).replace(/^0{0,2}234/, '')

/** How business-loan contacts are sent: "0234" and the local number with its leading 0. Nigerian numbers only. */
export function formatPhoneForSubmission(number: Text | number): string {
  if (!number) return ''
  const local = nationalDigits(number)
  return `0234${(local.length === 10 ? `0${local}` : local).slice(0, 11)}`
}

/** Local digits, at most 11; they may or may not begin with 0. */
export const normalizeLocalPhoneNumber = (number: Text | number) => withoutPrefix(digitsOnly(number)).slice(0, 11)

/** With `acceptShort` a number without its leading 0 is valid as well. */
export function isValidMobileNumber(number: Text, country?: string | null, acceptShort = false): boolean {
  if (!number || !/^\d+$/.test(number)) return false
  if (number.length === getMobileNumberValidLength(country)) return true
  return acceptShort && !number.startsWith('0') && number.length === getMobileNumberAcceptedLength(country)
}

const group344 = (digits: string) => digits.replace(/^(.{3})(.{4})(.+)$/, '$1 $2 $3')

/** Groups a number while it is typed: "080", "080 1", "080 1234 5". */
export function formatPhone(text: Text): string {
  const digits = (text ?? '').replace(/\s/g, '')
  return digits.length < 8 ? digits.replace(/^(.{3})(.+)$/, '$1 $2') : group344(digits)
}

/** Digits grouped 3, 4 and the rest, from eight digits on. */
export const formatPhoneNumberAddSpace = (number: Text) => group344(digitsOnly(number))

/** The typed or pasted digits, without a country code if that makes them too long; undefined if they still are. */
export function acceptLocalDigits(text: string): string | undefined {
  const digits = digitsOnly(text)
  const local = digits.length > 11 ? withoutPrefix(digits) : digits
  return local.length > 11 ? undefined : local
}

/** The prefix and the local number, filled up with leading zeros to 11 digits. */
export const formatPhoneNumber = (prefix: string, number: Text) =>
  number ? prefix + digitsOnly(number).padStart(11, '0') : ''

/**
 * Converts a typed text to a local number of the country, and adds the leading 0 if an 11-digit number lacks it.
 * Returns undefined for anything else, such as a number that begins with a country code.
 */
export function validLocalNumber(typed: string, country: string | undefined) {
  const digits = digitsOnly(typed)
  const has11 = getMobileNumberValidLength(country) === 11
  if (has11 && withoutPrefix(digits) !== digits) return
  const lacksZero = has11 && digits.length === 10 && !digits.startsWith('0')
  const number = lacksZero ? `0${digits}` : digits
  return isValidMobileNumber(number, country) ? number : undefined
}
