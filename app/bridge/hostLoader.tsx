import { isIOS, onCheckBoolean } from 'app/utils'
import { Overlay, PageLoading, type PageLoadingProps } from 'design-kit'
import { createSlot } from 'design-kit/overlay/portal'
import { useEffect, useState } from 'react'
import { hideLoadingDialog } from './commands'
import RNBridge from './index'
import { hostPageComes } from './notices'

/** Hides a loader when `work` has settled, also when it throws synchronously. */
async function behind<Result>(hide: () => void, work: () => Result | Promise<Result>) {
  try {
    return await work()
  } finally {
    hide()
  }
}

/** Shows the host's full-screen loader while `work` runs, whether it succeeds or fails. */
export function behindHostLoader<Result>(work: () => Result | Promise<Result>, message?: string) {
  RNBridge.showVeltoCashLoaing(message)
  return behind(RNBridge.dismissVeltoCashLoading, work)
}

/** The same loader for a screen's own load: visible while `isShown` is true and the screen is mounted. */
export function useHostLoader(isShown: boolean) {
  useEffect(() => {
    if (!isShown) return
    RNBridge.showVeltoCashLoaing()
    return () => RNBridge.dismissVeltoCashLoading()
  }, [isShown])
}

/** Hides the dialog that the host shows while a screen opens. */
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
 * Shows the kit's loader until the returned function is called. Each caller gets its own loader: when a load ends, the
 * screen stays blocked for an order that is still running. With `givesWay`, Android's back key hides the loader and the
 * work goes on. Otherwise the key does nothing: neither the form nor the screen may change during a check, a PIN or an
 * order.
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
 * Blocks the screen while the work of a press runs; Android's back key then does nothing. It does not guard against a
 * second tap. Shows the host's indicator on iOS, the kit's loader on Android.
 */
export const withBlockingLoader = <Result,>(work: () => Promise<Result>) => behind(showBlockingLoader(), work)

/** The same with the kit's loader on both platforms. */
export const withPageLoading = <Result,>(work: () => Promise<Result>, look?: Pick<PageLoadingProps, 'maskVisible'>) =>
  behind(showLoader(look), work)

/** For work around a picker of the host: the kit's loader stays 100 ms longer. The promise does not wait for that. */
export function withLingeringLoading<Result>(work: () => Promise<Result>) {
  const hide = showLoader()
  return behind(() => void setTimeout(hide, 100), work)
}

/** For a press that only reads data: Android's back key hides the kit's loader, and the work goes on. */
export const withReadLoading = <Result,>(work: () => Promise<Result>) => behind(showLoader({ givesWay: true }), work)

/**
 * The blocking loader for a screen's own load: visible while `isShown` is true and the screen is mounted. Android's
 * back key hides it, and the load goes on.
 */
export function useBlockingLoader(isShown: boolean) {
  useEffect(() => {
    if (isShown) return showBlockingLoader(true)
  }, [isShown])
}

/** How long the host may take to show a page that was opened, in ms. */
export const PAGE_COMES = 800

/**
 * Call this when you open a page of the host and await its result. Until that page covers the screen, an invisible
 * overlay takes all touches, and the screen cannot be left.
 */
export function holdScreenUntilCovered() {
  const slot = createSlot()
  slot.open(<Overlay keepsFocus />)
  void hostPageComes(PAGE_COMES).then(slot.close)
}
