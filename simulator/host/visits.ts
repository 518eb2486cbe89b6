const listeners: ((address: string) => void)[] = []

/**
 * Calls the listener when the user has visited a web page or completed a page of the host. The host must not import the
 * back-end's stand-ins directly if they run code of the layer, because that code needs the host first.
 */
export const onVisit = (listener: (address: string) => void) => void listeners.push(listener)

export function tellOfVisit(address: string) {
  for (const listener of listeners) listener(address)
}
