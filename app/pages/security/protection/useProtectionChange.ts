import RNBridge from 'app/bridge'
import { openFaceCapture } from 'app/bridge/commands'
import { withPageLoading } from 'app/bridge/hostLoader'
import { pageToWebView } from 'app/bridge/links'
import type { Load } from 'app/request'
import { toastSorry } from 'app/request'
import { useIsOpen, useOneAtATime } from 'app/utils'

/** Nothing when the member leaves the capture or it fails: the host has said what there is to say. */
const captureFace = (scene: string) =>
  RNBridge.nativeBridge<{ faceToken?: string } | null>(openFaceCapture(scene, true, true)).then(
    ({ entry }) => entry?.faceToken,
    () => undefined,
  )

/** The identity check that every change of a protection passes. `settings` are what the screen shows of it. */
export function useProtectionChange(scene: string, settings: Pick<Load<unknown>, 'doubt' | 'reload'>) {
  const { run } = useOneAtATime()
  const isOpen = useIsOpen()

  return {
    /** Opens the authentication page, where the server names one: the change then waits for another press. */
    leavesToAuthenticate(link: string | undefined) {
      if (!link) return false
      settings.doubt()
      pageToWebView(link)
      return true
    },
    /**
     * Captures the face, sends the change with its token and reloads; `onSaved` comes before the reload. Tells whether the
     * change was saved.
     */
    send: (request: (faceToken: string) => Promise<unknown>, onSaved: () => void) =>
      run(async () => {
        const faceToken = await captureFace(scene)
        if (!faceToken || !isOpen.current) return false
        const isSaved = await withPageLoading(() => request(faceToken)).then(() => true, toastSorry)
        if (!isOpen.current) return false
        if (isSaved) onSaved()
        // A change whose reply was lost may have been made all the same.
        settings.doubt()
        await settings.reload()
        return !!isSaved
      }),
  }
}
