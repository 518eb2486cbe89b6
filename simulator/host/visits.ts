const listeners: ((address: string) => void)[] = []

/**
 * Lets a stand-in of the back-end hear that the user has been to a web page, or has finished a page of the host. The host
 * must not import such stand-ins where they run code of the layer: that code needs the host first.
 */
export const onVisit = (listener: (address: string) => void) => void listeners.push(listener)

export function tellOfVisit(address: string) {
  for (const listener of listeners) listener(address)
}
