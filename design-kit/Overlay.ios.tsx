import { useEffect } from 'react'
import { FullWindowOverlay } from 'react-native-screens'
import type { OverlayProps } from './Overlay'

/**
 * iOS shows one modal window at a time and silently drops a second one, so that an alert over a sheet, or right after
 * a loader, would never appear. Overlays are laid on the window itself, where any number fits.
 */
export function Overlay({ children, onShow }: OverlayProps) {
  useEffect(() => {
    onShow?.()
  }, [])
  return <FullWindowOverlay>{children}</FullWindowOverlay>
}
