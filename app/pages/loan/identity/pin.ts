import { md5 } from '@noble/hashes/legacy.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'
import RNBridge from 'app/bridge'
import { getConfigByKey } from 'app/bridge/commands'
import { PIN_SALT_SETTING } from 'app/pages/security/identity/constants'
import { nn_str } from 'app/utils'
import { checkPin } from '../api/applicationService'

/** The PIN's digits by cell. An empty cell is an empty text. */
export const NO_PIN = ['', '', '', '']

/** Whether all digits are there. */
export const isComplete = (pin: string[]) => !pin.includes('')

/**
 * The PIN after a change of one cell's text, and the cell to focus next. A digit typed into a full cell goes into the
 * next one if that is empty; otherwise it replaces the old digit. Returns the same `pin` if the text is not a digit.
 */
export function typePin(pin: string[], cell: number, text: string): { pin: string[]; next: number } {
  const put = (place: number, digit: string) => pin.map((old, index) => (index === place ? digit : old))
  if (!text) return { pin: put(cell, ''), next: Math.max(cell - 1, 0) }
  const digit = text.replace(pin[cell] ?? '', '')
  if (!/^\d$/.test(digit)) return { pin, next: cell }
  const place = pin[cell] && pin[cell + 1] === '' ? cell + 1 : cell
  return { pin: put(place, digit), next: place + 1 }
}

/** The format in which the back-end stores and compares the PIN. */
export const digestPin = (pin: string[], salt: string) =>
  bytesToHex(md5(utf8ToBytes(pin.join('') + salt))).toUpperCase()

/** Checks the member's PIN at the back-end. Throws without the salt, because no digest could be right. */
export async function askPin(pin: string[]) {
  const { entry } = await RNBridge.nativeBridge(getConfigByKey(PIN_SALT_SETTING))
  const salt = nn_str(entry)
  if (!salt) throw new Error(`The setting ${PIN_SALT_SETTING} is missing`)
  return (await checkPin({ pin: digestPin(pin, salt) })).data
}
