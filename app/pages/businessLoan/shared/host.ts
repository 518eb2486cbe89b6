import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'
import RNBridge from 'app/bridge'
import { fromJson } from 'app/utils'

export { behindHostLoader } from 'app/bridge/hostLoader'

/** The first of these fields that the host's user record has. If it has none, `byRecord` gets the whole record. */
function identifyUser(fields: string[], byRecord = (text: string) => text): string {
  try {
    const text = RNBridge.getUserInfo()
    if (!text) return 'anonymous'
    const user = (fromJson(text) ?? {}) as Record<string, unknown>
    return String(fields.map(field => user[field]).find(value => value != null) || byRecord(text))
  } catch {
    return 'anonymous'
  }
}

const ID_FIELDS = ['userId', 'uid', 'id', 'phone']

/** Identifies the user to a landing. May be the host's whole record, so never put it into a URL. */
export const getUserIdFromBridge = () => identifyUser(['memberId', ...ID_FIELDS])

/**
 * The user's part of the storage keys of daily data. A digest replaces the record, which contains names and accounts.
 */
export const getUserKey = () => identifyUser(ID_FIELDS, text => bytesToHex(sha256(utf8ToBytes(text))))
