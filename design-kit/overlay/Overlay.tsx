import type { ReactNode } from 'react'
// biome-ignore lint/style/noRestrictedImports: this is the one place that opens a window of the platform
import { Modal as PlatformModal } from 'react-native'

export type OverlayProps = {
  children?: ReactNode
  /** Called for the hardware back button, which does nothing by itself. */
  onBack?: () => void
  onShow?: () => void
  /** iOS: a text field behind the overlay keeps the focus. On Android it always loses it. */
  keepsFocus?: boolean
  /** Covers the status bar too. */
  statusBarTranslucent?: boolean
}

/** A transparent window above all that the layer shows. It takes every touch. */
export function Overlay({ children, onBack, onShow, statusBarTranslucent }: OverlayProps) {
  return (
    <PlatformModal
      transparent
      animationType="none"
      statusBarTranslucent={statusBarTranslucent}
      onRequestClose={() => onBack?.()}
      onShow={onShow}
    >
      {children}
    </PlatformModal>
  )
}
