import type { Metrics } from 'react-native-safe-area-context'

export * from 'react-native-safe-area-context'

/** A phone knows its size and its edges before the layer starts; nothing has to be drawn twice to find them out. */
export const initialWindowMetrics: Metrics = {
  frame: { x: 0, y: 0, width: innerWidth, height: innerHeight },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
}
