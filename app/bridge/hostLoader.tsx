import { isIOS, onCheckBoolean } from 'app/utils'
import { Overlay, PageLoading, type PageLoadingProps } from 'design-kit'
import { createSlot } from 'design-kit/overlay/portal'
import { useEffect, useState } from 'react'
import { hideLoadingDialog } from './commands'
import RNBridge from './index'
import { hostPageComes } from './notices'

/** Takes a loader away when the work has ended, also when it throws before its first wait. */
async function behind<Result>(hide: () => void, work: () => Result | Promise<Result>) {
  try {
    return await work()
  } finally {
    hide()
  }
}

/** Keeps the host's full-screen loader up while `work` runs, however that ends. */
export function behindHostLoader<Result>(work: () => Result | Promise<Result>, message?: string) {
  RNBridge.showVeltoCashLoaing(message)
  return behind(RNBridge.dismissVeltoCashLoading, work)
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

/**
 * Shows the kit's loader until the returned function runs. Each caller has one of its own: a load that ends does not
 * uncover the order that runs beside it. `givesWay`: Android's back key takes it away, and the work goes on. Otherwise the
 * key does nothing: neither the form nor the screen may change under a check, a PIN or an order.
 */
function showLoader({ givesWay, ...look }: PageLoadingProps & { givesWay?: boolean } = {}) {
  const slot = createSlot()
  slot.open(<PageLoading loading {...look} onBack={givesWay ? slot.close : () => {}} />)
  return slot.close
}

/** The host's indicator on iOS, the kit's loader on Android. */
function showBlockingLoader(givesWay?: boolean) {
  if (!isIOS()) return showLoader({ givesWay })
  RNBridge.showHud(true)
  return () => RNBridge.showHud(false)
}

/**
 * Blocks the screen until the work of a press has ended, well or not, and keeps Android's back key meanwhile. It is no
 * guard against a second tap. The host's indicator on iOS, the kit's loader on Android.
 */
export const withBlockingLoader = <Result,>(work: () => Promise<Result>) => behind(showBlockingLoader(), work)

/** The same with the kit's loader on both platforms. */
export const withPageLoading = <Result,>(work: () => Promise<Result>, look?: Pick<PageLoadingProps, 'maskVisible'>) =>
  behind(showLoader(look), work)

/** For work around a picker of the host: the kit's loader stays for 100 ms after it, and nothing waits for that. */
export function withLingeringLoading<Result>(work: () => Promise<Result>) {
  const hide = showLoader()
  return behind(() => void setTimeout(hide, 100), work)
}

/** For what a press only reads: Android's back key takes the kit's loader away, and the work goes on. */
export const withReadLoading = <Result,>(work: () => Promise<Result>) => behind(showLoader({ givesWay: true }), work)

/**
 * The blocking loader for a screen's own load: up while `isShown`, and never beyond the screen. Android's back key takes
 * it away, and the load goes on.
 */
export function useBlockingLoader(isShown: boolean) {
  useEffect(() => {
    if (isShown) return showBlockingLoader(true)
  }, [isShown])
}

/** Until the host shows a page that it was asked for, in ms. */
export const PAGE_COMES = 800

/**
 * For a host page on which the screen's work goes on, and whose outcome the screen awaits: until it has come, the screen
 * takes no touch and cannot be left. Nothing shows of this.
 */
export function holdScreenUntilCovered() {
  const slot = createSlot()
  slot.open(<Overlay keepsFocus />)
  void hostPageComes(PAGE_COMES).then(slot.close)
}
