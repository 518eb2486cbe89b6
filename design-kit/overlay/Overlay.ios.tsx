import { useEffect, useState } from 'react'
// biome-ignore lint/style/noRestrictedImports: only its `State`, which knows the field that has the keyboard.
import { StyleSheet, TextInput, View } from 'react-native'
import { FullWindowOverlay } from 'react-native-screens'
import { useIsCovered } from './cover'
import type { OverlayProps } from './Overlay'

/**
 * iOS shows one modal window at a time and silently drops a second one: an alert over a sheet, or right after a loader,
 * would never appear. So overlays are drawn on the window itself, where any number can show. They hide while the host app
 * shows something: see `cover.tsx`.
 */
export function Overlay({ children, onBack, onShow, keepsFocus }: OverlayProps) {
  const isCovered = useIsCovered()
  // Read before the effect: by then a field within the overlay may have taken the focus.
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
        // Takes the touches that no part of the overlay handles. They would reach the button that opened it.
        onStartShouldSetResponder={() => true}
        // VoiceOver's two-finger scrub does what the back button does.
        onAccessibilityEscape={onBack}
        style={[StyleSheet.absoluteFill, { opacity: isCovered ? 0 : 1 }]}
      >
        {children}
      </View>
    </FullWindowOverlay>
  )
}
