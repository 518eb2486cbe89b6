import { coverContainer } from 'design-kit'
import { Overlay as AndroidOverlay, type OverlayProps } from 'design-kit/overlay/Overlay'
import { Overlay as IOSOverlay } from 'design-kit/overlay/Overlay.ios'
import { isIOS } from '../host/facts'
import { type Surface, stage, topPage } from '../host/stage'

/** One build shows both platforms, of which each has an overlay of its own. */
export const Overlay = (props: OverlayProps) => (isIOS() ? <IOSOverlay {...props} /> : <AndroidOverlay {...props} />)

/** iOS tells a screen that a page covers it, and that it shows again. The browser's stack does not. */
const covered = new WeakMap<Surface, () => void>()

stage.subscribe(({ surfaces }, before) => {
  const [top, former] = [topPage(surfaces), topPage(before.surfaces)]
  if (top === former || !isIOS()) return
  if (former?.kind === 'layer' && surfaces.includes(former)) covered.set(former, coverContainer())
  if (top) covered.get(top)?.()
})
