import { isIOS, onCheckBoolean } from 'app/utils'
import { PageLoading, type PageLoadingProps } from 'design-kit'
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

/** Android's back key does nothing: neither the form nor the screen may change under a check, a PIN or an order. */
const KEEPS_BACK_KEY = { onBack: () => {} }

/**
 * Blocks the screen until the work of a press has ended, well or not, and keeps Android's back key meanwhile. It is no
 * guard against a second tap. The host's indicator on iOS, the kit's loader on Android.
 */
export function withBlockingLoader<Result>(work: () => Promise<Result>) {
  if (!isIOS()) return withPageLoading(work)
  RNBridge.showHud(true)
  return work().finally(() => RNBridge.showHud(false))
}

/** The same with the kit's loader on both platforms. */
export function withPageLoading<Result>(work: () => Promise<Result>, look?: Pick<PageLoadingProps, 'maskVisible'>) {
  PageLoading.show({ ...look, ...KEEPS_BACK_KEY })
  return work().finally(PageLoading.hide)
}

/** For work around a picker of the host: the kit's loader stays for 100 ms after it, and nothing waits for that. */
export function withLingeringLoading<Result>(work: () => Promise<Result>) {
  PageLoading.show(KEEPS_BACK_KEY)
  return work().finally(() => void setTimeout(PageLoading.hide, 100))
}

/** The kit's loader until the returned function runs, or the back key takes it away: another one may show by then. */
function showDismissibleLoader() {
  let isUp = true
  function hide() {
    if (isUp) PageLoading.hide()
    isUp = false
  }
  PageLoading.show({ onBack: hide })
  return hide
}

/** For what a press only reads: Android's back key takes the kit's loader away, and the work goes on. */
export function withReadLoading<Result>(work: () => Promise<Result>) {
  return work().finally(showDismissibleLoader())
}

/**
 * The blocking loader for a screen's own load: up while `isShown`, and never beyond the screen. Android's back key takes
 * it away, and the load goes on.
 */
export function useBlockingLoader(isShown: boolean) {
  useEffect(() => {
    if (!isShown) return
    if (!isIOS()) return showDismissibleLoader()
    RNBridge.showHud(true)
    return () => RNBridge.showHud(false)
  }, [isShown])
}
