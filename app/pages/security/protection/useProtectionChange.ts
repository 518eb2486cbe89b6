import RNBridge from 'app/bridge'
import { openFaceCapture } from 'app/bridge/commands'
import { withPageLoading } from 'app/bridge/hostLoader'
import { pageToWebView } from 'app/bridge/links'
import type { Load } from 'app/request'
import { toastSorry } from 'app/request'
import { useIsOpen, useOneAtATime } from 'app/utils'

/** Resolves with undefined if the member cancels or the capture fails. The host has then shown a message. */
const captureFace = (scene: string) =>
  RNBridge.nativeBridge<{ faceToken?: string } | null>(openFaceCapture(scene, true, true)).then(
    ({ entry }) => entry?.faceToken,
    () => undefined,
  )

/** Every change of a protection needs this identity check. `settings` is the load of the screen. */
export function useProtectionChange(scene: string, settings: Pick<Load<unknown>, 'doubt' | 'reload'>) {
  const { run } = useOneAtATime()
  const isOpen = useIsOpen()

  return {
    /** Opens the authentication page if the server has set one. The member then has to press again for the change. */
    leavesToAuthenticate(link: string | undefined) {
      if (!link) return false
      settings.doubt()
      pageToWebView(link)
      return true
    },
    /**
     * Captures the face, sends the change with its token, and reloads. Calls `onSaved` before the reload. Resolves with
     * whether the change was saved.
     */
    send: (request: (faceToken: string) => Promise<unknown>, onSaved: () => void) =>
      run(async () => {
        const faceToken = await captureFace(scene)
        if (!faceToken || !isOpen.current) return false
        const isSaved = await withPageLoading(() => request(faceToken)).then(() => true, toastSorry)
        if (!isOpen.current) return false
        if (isSaved) onSaved()
        // A change without a reply may have been made nevertheless.
        settings.doubt()
        await settings.reload()
        return !!isSaved
      }),
  }
}
