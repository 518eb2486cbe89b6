import RNBridge from 'app/bridge'

/** Lets the host do a step of a loan. Never rejects: the host itself reports what went wrong. */
export async function tellHost(key: string, args: object = {}) {
  await RNBridge.nativeBridge({ group: 'credit', id: 'routeManager', args: { key, ...args } }).catch(() => {})
}
