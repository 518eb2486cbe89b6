import { onCheckBoolean } from 'app/utils'
import { useEffect, useState } from 'react'
import { hideLoadingDialog } from './commands'
import RNBridge from './index'

/** Keeps the host's full-screen loader up while `work` runs, however that ends. */
export async function behindHostLoader<Result>(work: () => Result | Promise<Result>, message?: string) {
  RNBridge.showVeltoCashLoaing(message)
  try {
    return await work()
  } finally {
    RNBridge.dismissVeltoCashLoading()
  }
}

/** The same loader for a screen's own load: up while `isShown`, and never beyond the screen. */
export function useHostLoader(isShown: boolean) {
  useEffect(() => {
    if (!isShown) return
    RNBridge.showVeltoCashLoaing()
    return () => RNBridge.dismissVeltoCashLoading()
  }, [isShown])
}

/** Takes down the dialog that the host shows while a screen opens. */
export const hideOpeningLoader = () => void RNBridge.nativeBridge(hideLoadingDialog()).catch(() => {})

/**
 * With the start parameter `useLoading` the host shows a dialog of its own while the screen opens. It is hidden when the
 * first load has ended, or the screen has closed. True while it is up.
 */
export function useOpeningLoader(params: object | undefined, isLoading: boolean) {
  const [isUp, setIsUp] = useState(() => onCheckBoolean('useLoading', params))
  if (isUp && !isLoading) setIsUp(false)
  useEffect(() => {
    if (isUp) return hideOpeningLoader
  }, [isUp])
  return isUp
}
