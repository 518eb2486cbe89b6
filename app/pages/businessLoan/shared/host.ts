import RNBridge from 'app/bridge'
import { fromJson } from 'app/utils'

export { behindHostLoader } from 'app/bridge/hostLoader'

/** The first of these fields that the host's user has. Without a usable one this is the whole record. */
function identifyUser(fields: string[]): string {
  try {
    const text = RNBridge.getUserInfo()
    if (!text) return 'anonymous'
    const user = (fromJson(text) ?? {}) as Record<string, unknown>
    return String(fields.map(field => user[field]).find(value => value != null) || text)
  } catch {
    return 'anonymous'
  }
}

const ID_FIELDS = ['userId', 'uid', 'id', 'phone']

/** Who asks for a landing. It may be the host's whole record: never put it into an address. */
export const getUserIdFromBridge = () => identifyUser(['memberId', ...ID_FIELDS])

/** Ends the storage keys of what is remembered for a day. */
export const getUserKey = () => identifyUser(ID_FIELDS)
