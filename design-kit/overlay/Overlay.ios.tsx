import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { FullWindowOverlay } from 'react-native-screens'
import type { OverlayProps } from './Overlay'

/**
 * iOS shows one modal window at a time and silently drops a second one, so that an alert over a sheet, or right after
 * a loader, would never appear. Overlays are laid on the window itself, where any number fits.
 */
export function Overlay({ children, onBack, onShow }: OverlayProps) {
  useEffect(() => {
    onShow?.()
  }, [])
  return (
    <FullWindowOverlay>
      {/* The scrub of two fingers is the back button of those who cannot see the screen. */}
      <View collapsable={false} onAccessibilityEscape={onBack} style={StyleSheet.absoluteFill}>
        {children}
      </View>
    </FullWindowOverlay>
  )
}
