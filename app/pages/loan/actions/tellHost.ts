import RNBridge from 'app/bridge'

/** Leaves a step of a loan to the host. Never rejects: the host tells the user what has gone wrong. */
export async function tellHost(key: string, args: object = {}) {
  await RNBridge.nativeBridge({ group: 'credit', id: 'routeManager', args: { key, ...args } }).catch(() => {})
}
