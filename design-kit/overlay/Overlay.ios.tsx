import { useEffect, useState } from 'react'
// biome-ignore lint/style/noRestrictedImports: only its `State`, which knows the field that has the keyboard.
import { StyleSheet, TextInput, View } from 'react-native'
import { FullWindowOverlay } from 'react-native-screens'
import { useIsCovered } from './cover'
import type { OverlayProps } from './Overlay'

/**
 * iOS shows one modal window at a time and silently drops a second one, so that an alert over a sheet, or right after
 * a loader, would never appear. Overlays are laid on the window itself, where any number fits. They
 * hide while the host app shows something: see `cover.tsx`.
 */
export function Overlay({ children, onBack, onShow, keepsFocus }: OverlayProps) {
  const isCovered = useIsCovered()
  // One within the overlay may take the focus before the effect runs.
  const [fieldBehind] = useState(TextInput.State.currentlyFocusedInput)
  useEffect(() => {
    if (!keepsFocus && fieldBehind) TextInput.State.blurTextInput(fieldBehind)
    onShow?.()
  }, [])
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={!isCovered}>
      <View
        collapsable={false}
        pointerEvents={isCovered ? 'none' : 'auto'}
        // What no part of the overlay wants must not go on to the button that opened it.
        onStartShouldSetResponder={() => true}
        // The scrub of two fingers is the back button of those who cannot see the screen.
        onAccessibilityEscape={onBack}
        style={[StyleSheet.absoluteFill, { opacity: isCovered ? 0 : 1 }]}
      >
        {children}
      </View>
    </FullWindowOverlay>
  )
}
