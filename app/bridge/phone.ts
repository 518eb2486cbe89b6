import {
  getMobileNumberValidLength,
  getPhoneNumberWithoutCountryCode as withoutPrefix,
} from 'app/utils/text/phoneNumbers'
import { isIOS } from 'design-kit/platform'
import RNBridge from './index'

/** The number without its international prefix; one of the host country's local length stays as it is. */
export function getPhoneNumberWithoutCountryCode(number: string | null | undefined): string {
  const isLocal =
    number && number.length > 4 && number.length <= getMobileNumberValidLength(RNBridge.getCountryLocale())
  return isLocal ? number : withoutPrefix(number)
}

/** Opens the dialler with the number. */
export const callSomeoneAction = (number: string) => RNBridge.callPhone(number)

/** Opens the host's contacts, on Android with `params`. Resolves with the chosen number, or with undefined. */
export const pickContactNumber = (params: object = {}) =>
  new Promise<string | undefined>(resolve => {
    const leave = () => resolve(undefined)
    if (isIOS()) {
      const take = (contact: { phone?: string } | null) => resolve(contact?.phone)
      RNBridge.navigateToPageForResult('bill/Contact', {}, 1, take, leave)
    } else {
      const take = (contact: { result?: string } | null) => resolve(contact?.result)
      RNBridge.navigateToPageForResult('/contact/all', params, 1, take, leave)
    }
  })
