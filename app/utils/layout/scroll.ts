import type { ScrollViewProps } from 'react-native'

/** How business-loan pages scroll. */
export const getScrollViewProps = (overrides?: ScrollViewProps): ScrollViewProps => ({
  showsVerticalScrollIndicator: false,
  keyboardShouldPersistTaps: 'handled',
  bounces: false,
  overScrollMode: 'never',
  ...overrides,
})
