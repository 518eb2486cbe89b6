import { getMobileNumberValidLength, getPhoneNumberWithoutCountryCode as withoutPrefix } from '../utils/phoneNumbers'
import RNBridge from './index'

/** The number without its international prefix; one of the host country's local length stays as it is. */
export function getPhoneNumberWithoutCountryCode(number: string | null | undefined): string {
  const isLocal =
    number && number.length > 4 && number.length <= getMobileNumberValidLength(RNBridge.getCountryLocale())
  return isLocal ? number : withoutPrefix(number)
}

/** Opens the dialler with the number. */
export const callSomeoneAction = (number: string) => RNBridge.callPhone(number)
