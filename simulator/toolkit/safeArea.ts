import type { Metrics } from 'react-native-safe-area-context'

export * from 'react-native-safe-area-context'

/** As phone.css has it; nothing in tests. */
const inset = (side: string) => {
  const length = getComputedStyle(document.documentElement).getPropertyValue(`--${side}`)
  return Number.parseInt(length, 10) || 0
}

/** A phone knows its size and its edges before the layer starts; nothing has to be drawn twice to find them out. */
export const initialWindowMetrics: Metrics = {
  frame: { x: 0, y: 0, width: innerWidth, height: innerHeight },
  get insets() {
    return { top: inset('top'), right: 0, bottom: inset('bottom'), left: 0 }
  },
}
