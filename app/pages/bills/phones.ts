import { pickContactNumber } from 'app/bridge/phone'
import { TRANS_TYPE } from 'app/constants'
import { acceptLocalDigits, digitsOnly, formatPhone, getPhoneNumberWithoutCountryCode } from 'app/utils'

/** The number of digits of a local number, with its leading 0. */
export const LOCAL_DIGITS = 11

/**
 * The new text of a number field after a number was typed, pasted or picked: its local digits, in groups. Undefined if
 * the text has too many digits for one number: a part of it would be somebody else's number.
 */
export function acceptPhone(text: string): string | undefined {
  const digits = acceptLocalDigits(text)
  const lacksZero = digits?.length === LOCAL_DIGITS - 1 && !digits.startsWith('0')
  return digits === undefined ? undefined : formatPhone(lacksZero ? `0${digits}` : digits)
}

/** Whether the number is complete. If it starts with a country code, it is still being typed. */
export function isWholePhone(text: string): boolean {
  const digits = digitsOnly(text)
  return /^0\d{10}$/.test(digits) && getPhoneNumberWithoutCountryCode(digits) === digits
}

/** Opens the host's contacts, and calls `onPick` with the selected number. */
export async function pickContact(onPick: (phone: string) => void) {
  const phone = await pickContactNumber({ orderType: '0', transType: TRANS_TYPE.DATA_BUNDLE })
  if (phone) onPick(phone)
}
