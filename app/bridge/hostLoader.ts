import { isIOS, onCheckBoolean } from 'app/utils'
import { PageLoading } from 'design-kit'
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

/** The host's indicator on iOS, the kit's loader on Android. */
function setBlockingLoader(isShown: boolean) {
  if (isIOS()) RNBridge.showHud(isShown)
  else if (isShown) PageLoading.show()
  else PageLoading.hide()
}

/** Blocks the screen until the work has ended, well or not. It is no guard against a second tap. */
export function withBlockingLoader<Result>(work: () => Promise<Result>) {
  setBlockingLoader(true)
  return work().finally(() => setBlockingLoader(false))
}

/** The same with the kit's loader on both platforms. */
export function withPageLoading<Result>(work: () => Promise<Result>) {
  PageLoading.show()
  return work().finally(PageLoading.hide)
}

/** For work around a picker of the host: the kit's loader stays for 100 ms after it, and nothing waits for that. */
export function withLingeringLoading<Result>(work: () => Promise<Result>) {
  PageLoading.show()
  return work().finally(() => void setTimeout(PageLoading.hide, 100))
}

/** The blocking loader for a screen's own load: up while `isShown`, and never beyond the screen. */
export function useBlockingLoader(isShown: boolean) {
  useEffect(() => {
    if (!isShown) return
    setBlockingLoader(true)
    return () => setBlockingLoader(false)
  }, [isShown])
}
