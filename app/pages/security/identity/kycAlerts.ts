/*
 * Provides the alerts around entering a BVN or NIN. `handleError` looks up a refusal's code to
 * choose the title, the button and whether the input is focused again. `dialCall` helps to find
 * the number: off iOS it tries the dialler first and falls back to copying the code, while on iOS
 * the alert's button does the copying.
 */
import { tryCopyToClipboard } from 'app/bridge/clipboard'
import { failureOf, isLeftToHost } from 'app/request'
import { isIOS } from 'app/utils'
import { Modal, Toast } from 'design-kit'
import { Linking } from 'react-native'
import { reasonOf } from '../failures'
import { dialLinkOf } from './model'

const FAILED = 'Verification Failed'

/** `refocuses`: another number may work. */
const REFUSALS = [
  {
    codes: ['40060412', '40060705', 'CFRONT_300009', 'CFRONT_800417'],
    title: FAILED,
    okText: 'Re-Enter',
    refocuses: true,
  },
  { codes: ['40060901', '40060902', 'CFRONT_800525'], title: FAILED, okText: 'Confirm' },
  { codes: ['VL000115', 'VL000116', '40060418', '40060419'], title: 'Verification Channel Upgrade', okText: 'Confirm' },
]
const OTHER = { title: FAILED, okText: 'Try Again', refocuses: true }

export function handleError(error: unknown, refocus: () => void) {
  if (isLeftToHost(error)) return
  const { respCode = '' } = failureOf(error)
  // "VL000115" gives "Verification Channel Upgrade" without refocusing. A missing or unlisted code
  // falls back to `OTHER`.
  const { title, okText, refocuses } = REFUSALS.find(({ codes }) => codes.includes(respCode)) ?? OTHER
  Modal.alert({ title, okText, content: reasonOf(error), onPress: refocuses ? refocus : undefined })
}

const copy = (code: string) => void tryCopyToClipboard(code).catch(() => {})

const openDialler = async (link: string) => (await Linking.canOpenURL(link)) && Linking.openURL(link).then(() => true)

/** For a member who does not know the number. On iOS an app cannot dial such a code. */
export async function dialCall({ name, dialCode }: { name: string; dialCode: string }) {
  if (!isIOS()) {
    // A dialler that is unavailable and one that throws both count as false, so the member still
    // gets the alert.
    if (await openDialler(dialLinkOf(dialCode)).catch(() => false)) return
    copy(dialCode)
  }
  Modal.alert({
    title: `Don't know your ${name}?`,
    content: `Dial ${dialCode} to get`,
    okText: 'Confirm',
    onPress() {
      if (!isIOS()) return Toast.middle({ content: 'copy successful' })
      copy(dialCode)
      return Toast.success({ content: 'Copied' })
    },
  })
}
