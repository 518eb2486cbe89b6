import { pickContactNumber } from 'app/bridge/phone'
import { TRANS_TYPE } from 'app/constants'
import { acceptLocalDigits, digitsOnly, formatPhone, getPhoneNumberWithoutCountryCode } from 'app/utils'

/** Digits of a local number, with its leading 0. */
export const LOCAL_DIGITS = 11

/**
 * What a number field shows after a number was typed, pasted or picked: its local digits, grouped. Nothing when the text
 * holds more than one number can have: a part of it would be somebody else's number.
 */
export function acceptPhone(text: string): string | undefined {
  const digits = acceptLocalDigits(text)
  const lacksZero = digits?.length === LOCAL_DIGITS - 1 && !digits.startsWith('0')
  return digits === undefined ? undefined : formatPhone(lacksZero ? `0${digits}` : digits)
}

/** Whether the number is complete; one that begins with a country's code is still being typed. */
export function isWholePhone(text: string): boolean {
  const digits = digitsOnly(text)
  return /^0\d{10}$/.test(digits) && getPhoneNumberWithoutCountryCode(digits) === digits
}

/** The host's contacts; hands on the number of the one that the user picks. */
export async function pickContact(onPick: (phone: string) => void) {
  const phone = await pickContactNumber({ orderType: '0', transType: TRANS_TYPE.DATA_BUNDLE })
  if (phone) onPick(phone)
}
