import type { Metrics } from 'react-native-safe-area-context'

export * from 'react-native-safe-area-context'

/** The value in phone.css; 0 in tests. */
const inset = (side: string) => {
  const length = getComputedStyle(document.documentElement).getPropertyValue(`--${side}`)
  return Number.parseInt(length, 10) || 0
}

/** Known before the layer starts, as on a phone, so that nothing renders twice to measure the edges. */
export const initialWindowMetrics: Metrics = {
  frame: { x: 0, y: 0, width: innerWidth, height: innerHeight },
  get insets() {
    return { top: inset('top'), right: 0, bottom: inset('bottom'), left: 0 }
  },
}
