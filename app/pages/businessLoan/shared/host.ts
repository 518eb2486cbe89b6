import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'
import RNBridge from 'app/bridge'
import { fromJson } from 'app/utils'

export { behindHostLoader } from 'app/bridge/hostLoader'

/** The first of these fields that the host's user has. Without a usable one, `byRecord` has the whole record. */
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

/** Who asks for a landing. It may be the host's whole record: never put it into an address. */
export const getUserIdFromBridge = () => identifyUser(['memberId', ...ID_FIELDS])

/** Ends the storage keys of what is remembered for a day. A digest stands for the record, which holds name and accounts. */
export const getUserKey = () => identifyUser(ID_FIELDS, text => bytesToHex(sha256(utf8ToBytes(text))))
