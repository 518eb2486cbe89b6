import { coverContainer } from 'design-kit'
import { Overlay as AndroidOverlay, type OverlayProps } from 'design-kit/overlay/Overlay'
import { Overlay as IOSOverlay } from 'design-kit/overlay/Overlay.ios'
import { isIOS } from '../host/facts'
import { type Surface, stage, topPage } from '../host/stage'

/** One build shows both platforms, and each has its own overlay. */
export const Overlay = (props: OverlayProps) => (isIOS() ? <IOSOverlay {...props} /> : <AndroidOverlay {...props} />)

/** iOS notifies a screen when a page covers it, and when it is visible again. The browser's stack does not. */
const covered = new WeakMap<Surface, () => void>()

stage.subscribe(({ surfaces }, before) => {
  const [top, former] = [topPage(surfaces), topPage(before.surfaces)]
  if (top === former || !isIOS()) return
  if (former?.kind === 'layer' && surfaces.includes(former)) covered.set(former, coverContainer())
  if (top) covered.get(top)?.()
})
