/*
 * Sets up what the kit's components share: safe area, theme, toasts and the portal. The nesting
 * matters: `Toast` and whatever the portal draws need the theme above them.
 */
import { ThemeProvider as RestyleProvider } from '@shopify/restyle'
import type { ReactNode } from 'react'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { Toast } from './feedback/Toast'
import { Coverable } from './overlay/cover'
import { Portal } from './overlay/portal'
import { type KitTheme, lightTheme } from './theme'

/** Mounted once around the screen stack: every screen, dialog and toast is drawn inside it. */
export function ThemeProvider({ theme = lightTheme, children }: { theme?: KitTheme; children?: ReactNode }) {
  // With the initial metrics the insets are known at the first render, without waiting for a
  // measurement.
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <RestyleProvider theme={theme}>
        <Toast />
        <Portal>
          <Coverable>{children}</Coverable>
        </Portal>
      </RestyleProvider>
    </SafeAreaProvider>
  )
}
