import RNBridge, { type Navigation, useOnPageResume } from 'app/bridge'
import { hideLoadingDialog } from 'app/bridge/commands'
import { isLeftToHost } from 'app/request'
import { useOnRefocus } from 'app/utils'
import { useEffect, useState } from 'react'

export const hideHostLoader = () => void RNBridge.nativeBridge(hideLoadingDialog()).catch(() => {})

/**
 * The host opens some screens behind a loading dialog of its own. Hides that when the first load has ended or the screen
 * closes, and tells whether it is still up.
 */
export function useHostLoader(wasPutUp: boolean, isLoading: boolean) {
  const [isUp, setIsUp] = useState(wasPutUp)
  if (isUp && !isLoading) setIsUp(false)
  useEffect(() => (isUp ? hideHostLoader : undefined), [isUp])
  return isUp
}

/**
 * Calls back when the member returns to this screen, from another one or from a page of the host. Not after `lastError`
 * has led to the host's sign-in: who leaves that would be sent there again.
 */
export function useOnReturn(navigation: Navigation, callback: () => unknown, lastError?: unknown) {
  useOnRefocus(callback)
  useOnPageResume(() => navigation.isFocused() && !isLeftToHost(lastError) && callback())
}
