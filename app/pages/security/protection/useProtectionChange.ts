import RNBridge, { useOnPageResume } from 'app/bridge'
import { openFaceCapture } from 'app/bridge/commands'
import { withPageLoading } from 'app/bridge/hostLoader'
import { pageToWebView } from 'app/bridge/links'
import { useIsOpen, useOneAtATime } from 'app/utils'
import { useRef } from 'react'
import { tellFailure } from '../failures'

/** Nothing when the member leaves the capture or it fails: the host has said what there is to say. */
const captureFace = (scene: string) =>
  RNBridge.nativeBridge<{ faceToken?: string } | null>(openFaceCapture(scene, true, true)).then(
    ({ entry }) => entry?.faceToken,
    () => undefined,
  )

/** The identity check that every change of a protection passes. `reload` reads the screen's settings again. */
export function useProtectionChange(scene: string, reload: () => Promise<unknown>) {
  const { run } = useOneAtATime()
  const isOpen = useIsOpen()
  const reloadOnActive = useRef(false)

  useOnPageResume(() => {
    if (!reloadOnActive.current) return
    reloadOnActive.current = false
    return reload()
  })

  return {
    /** Opens the authentication page, where the server names one: the change then waits for another press. */
    leavesToAuthenticate(link: string | undefined) {
      if (!link) return false
      reloadOnActive.current = true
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
        const isSaved = await withPageLoading(() => request(faceToken)).then(() => true, tellFailure)
        if (!isOpen.current) return false
        if (isSaved) onSaved()
        // A change whose reply was lost may have been made all the same.
        await reload()
        return !!isSaved
      }),
  }
}
