import type { ReactNode } from 'react'
import { KeyboardAvoidingView, type StyleProp, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

interface KeyboardAreaProps {
  /** False lets the keyboard cover it. */
  enabled?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Fills a screen down to the keyboard. The content itself leaves room for the system's bar at the bottom. */
export function KeyboardArea({ enabled, style, children }: KeyboardAreaProps) {
  const { bottom } = useSafeAreaInsets()
  return (
    // The keyboard covers that bar, which then needs no room above it.
    <KeyboardAvoidingView
      enabled={enabled}
      behavior="padding"
      keyboardVerticalOffset={-bottom}
      style={[{ flex: 1 }, style]}
    >
      {children}
    </KeyboardAvoidingView>
  )
}
