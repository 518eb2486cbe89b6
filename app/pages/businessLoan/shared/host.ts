import RNBridge from 'app/bridge'
import { fromJson } from 'app/utils'

/** Keeps the host's full-screen loader up while `work` runs, however that ends. */
export async function behindHostLoader<Result>(work: () => Result | Promise<Result>, message?: string) {
  RNBridge.showVeltoCashLoaing(message)
  try {
    return await work()
  } finally {
    RNBridge.dismissVeltoCashLoading()
  }
}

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
