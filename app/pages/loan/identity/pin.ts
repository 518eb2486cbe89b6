import { md5 } from '@noble/hashes/legacy.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'
import RNBridge from 'app/bridge'
import { getConfigByKey } from 'app/bridge/commands'
import { PIN_SALT_SETTING } from 'app/pages/security/identity/constants'
import { nn_str } from 'app/utils'
import { checkPin } from '../api/applicationService'

/** The PIN's digits by cell; a cell without one is empty. */
export const NO_PIN = ['', '', '', '']

/** Whether all digits are there. */
export const isComplete = (pin: string[]) => !pin.includes('')

/**
 * The PIN after the text of one cell has changed, and the cell where typing goes on. A digit typed into a full cell is
 * meant for the next one, or else takes the place of the old. What is no digit changes nothing: `pin` itself comes back.
 */
export function typePin(pin: string[], cell: number, text: string): { pin: string[]; next: number } {
  const put = (place: number, digit: string) => pin.map((old, index) => (index === place ? digit : old))
  if (!text) return { pin: put(cell, ''), next: Math.max(cell - 1, 0) }
  const digit = text.replace(pin[cell] ?? '', '')
  if (!/^\d$/.test(digit)) return { pin, next: cell }
  const place = pin[cell] && pin[cell + 1] === '' ? cell + 1 : cell
  return { pin: put(place, digit), next: place + 1 }
}

/** The back-end keeps and compares the PIN in this form. */
export const digestPin = (pin: string[], salt: string) =>
  bytesToHex(md5(utf8ToBytes(pin.join('') + salt))).toUpperCase()

/** Asks the back-end whether this is the member's PIN. Without the salt no digest could be right: nothing is sent. */
export async function askPin(pin: string[]) {
  const { entry } = await RNBridge.nativeBridge(getConfigByKey(PIN_SALT_SETTING))
  const salt = nn_str(entry)
  if (!salt) throw new Error(`The setting ${PIN_SALT_SETTING} is missing`)
  return (await checkPin({ pin: digestPin(pin, salt) })).data
}
