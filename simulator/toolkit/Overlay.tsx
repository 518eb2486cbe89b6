import { coverContainer } from 'design-kit'
import { Overlay as AndroidOverlay, type OverlayProps } from 'design-kit/overlay/Overlay'
import { Overlay as IOSOverlay } from 'design-kit/overlay/Overlay.ios'
import { createContext, useContext, useEffect, useEffectEvent } from 'react'
import { useStore } from 'zustand'
import { isIOS } from '../host/facts'
import { type Surface, stage, topPage } from '../host/stage'
import { dialogs } from './services'

/** The page of the layer around a component. */
export const PageContext = createContext<Surface | undefined>(undefined)

/** One build shows both platforms, and each has its own overlay. */
export const Overlay = (props: OverlayProps) => (isIOS() ? <IOSOverlay {...props} /> : <Dialog {...props} />)

/** On Android a dialog disappears with its container, which may be unmounted later. */
function Dialog(props: OverlayProps) {
  const page = useContext(PageContext)
  const isOpen = useStore(stage, ({ surfaces }) => !page || surfaces.includes(page))
  const back = useEffectEvent(() => props.onBack?.())
  useEffect(() => {
    if (!isOpen) return
    const dialog = { page, back: () => back() }
    dialogs.add(dialog)
    return () => void dialogs.delete(dialog)
  }, [page, isOpen])
  return isOpen && <AndroidOverlay {...props} />
}

/** iOS notifies a screen when a page covers it, and when it is visible again. The browser's stack does not. */
const covered = new WeakMap<Surface, () => void>()

stage.subscribe(({ surfaces }, before) => {
  const [top, former] = [topPage(surfaces), topPage(before.surfaces)]
  if (top === former || !isIOS()) return
  if (former?.kind === 'layer' && surfaces.includes(former)) covered.set(former, coverContainer())
  if (top) covered.get(top)?.()
})
