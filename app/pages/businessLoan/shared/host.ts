import RNBridge from 'app/bridge'
import { fromJson } from 'app/utils'

export { behindHostLoader } from 'app/bridge/hostLoader'

/** Who asks for a landing. Without a usable id this is the host's whole record: never put it into an address. */
export function getUserIdFromBridge(): string {
  try {
    const text = RNBridge.getUserInfo()
    if (!text) return 'anonymous'
    const { memberId, userId, uid, id, phone } = (fromJson(text) ?? {}) as Record<string, unknown>
    return String((memberId ?? userId ?? uid ?? id ?? phone) || text)
  } catch {
    return 'anonymous'
  }
}
