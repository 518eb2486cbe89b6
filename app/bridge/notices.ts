import { NavigationContext } from '@react-navigation/native'
import { isAppActive, onAppActiveChange } from 'app/platform/appState'
import { useOnRefocus } from 'app/utils/interaction/useOnRefocus'
import { onNewDay } from 'app/utils/time/today'
import { useContainer } from 'design-kit'
import { isIOS } from 'design-kit/platform'
import { useContext, useEffect, useEffectEvent } from 'react'
import { DeviceEventEmitter, NativeEventEmitter } from 'react-native'
import { nativeNotices } from './native'
import type { Navigation } from './navigation'

/** What a notice carries. Credit routes, and on Android the checkout's result, come as JSON text in `rn_key_params`. */
export interface HostNotice {
  rn_key_params?: string
  rn_key_params_ext?: string
  /** Android: repeats when the host sends the same notice again. */
  rn_key_event_tag?: string
  [field: string]: unknown
}

type NoticeHandler = (notice: HostNotice) => void

/** Listens for a notice of the host. Returns the function that ends the subscription. */
export function receiveNotify(name: string, handler: NoticeHandler): () => void {
  const emitter = new NativeEventEmitter(nativeNotices())
  const subscription = emitter.addListener(name, notice => handler((notice ?? {}) as HostNotice))
  return () => subscription.remove()
}

/** The checkout's outcome. */
export interface PayResultNotice {
  /** Which feature's payment it is. */
  resultNoticeName?: string
  transType?: string
  orderNo?: string
  /** Some notices name the order here. */
  orderId?: string
  payStatus?: string | number
  tips?: string
  failReason?: string
  payId?: string
  orderData?: unknown
  [field: string]: unknown
}

/** Listens for outcomes of the checkout, of every feature; one that cannot be read is dropped. */
export const onPayResult = (handler: (result: PayResultNotice) => void) =>
  receiveNotify('NoticePayResultToRn', notice => {
    try {
      handler(isIOS() ? notice : (JSON.parse(notice.rn_key_params ?? '') ?? {}))
    } catch {
      // The others that listen still get it, and so do later ones.
    }
  })

export type PayOutcome = 'success' | 'failed' | 'pending'

/** Reads the `payStatus` of a checkout's outcome, or the `orderStatus` of its order. What is not known may still succeed. */
export function mapPayStatusToResultStatus(value: unknown): PayOutcome {
  const status = String(value ?? '').toLowerCase()
  if (status === '1' || status === 'success') return 'success'
  return ['2', 'fail', 'failed'].includes(status) ? 'failed' : 'pending'
}

/** Calls back each time the user returns from a page of the host. Returns the function that ends this. */
export const onPageResume = (handler: () => void) =>
  isIOS() ? receiveNotify('refreshRNView', () => handler()) : onAppActiveChange(isActive => isActive && handler())

/**
 * Ends when the host page that was just asked for covers the screen. Only Android tells of that, and a host may show none:
 * then it ends after `limit` ms.
 */
export const hostPageComes = (limit: number) =>
  new Promise<void>(resolve => {
    const timer = setTimeout(end, limit)
    // The member may only just be coming back from another page of the host.
    const stop = onAppActiveChange(isActive => isActive || end())
    function end() {
      clearTimeout(timer)
      stop()
      resolve()
    }
  })

/** Runs `callback` each time the user returns from a page of the host, while the screen is open; its failure is ignored. */
export function useOnPageResume(callback: () => unknown) {
  const resume = useEffectEvent(async () => {
    try {
      await callback()
    } catch {
      // The screen keeps what it shows.
    }
  })
  useEffect(() => onPageResume(() => void resume()), [])
}

/** Calls back when the member returns to this screen, from another one or from a page of the host. */
export function useOnReturn(navigation: Navigation, callback: () => unknown) {
  useOnRefocus(callback)
  useOnPageResume(() => navigation.isFocused() && callback())
}

/** What tells of one and the same way back comes within this time, in ms. */
const TOGETHER = 50

/**
 * Calls back once each time the member is back at this screen, whichever way: from another screen or container, a page of
 * the host or another app, or because a new day has begun. Never while anything covers the screen, nor when it opens.
 */
export function useOnComeBack(callback: () => unknown, isEnabled = true) {
  const navigation = useContext(NavigationContext)
  const container = useContainer()
  const comeBack = useEffectEvent(callback)
  useEffect(() => {
    if (!isEnabled) return
    let wasAway = false
    let told: ReturnType<typeof setTimeout>
    const leave = () => {
      wasAway = true
      clearTimeout(told)
    }
    const isSeen = () =>
      isAppActive() && container.isInFront() && container.isUncovered() && navigation?.isFocused() !== false
    // One way back may be told of by the app, the host, the container and the stack.
    const arrive = () => {
      clearTimeout(told)
      if (!wasAway || !isSeen()) return
      told = setTimeout(() => {
        wasAway = false
        comeBack()
      }, TOGETHER)
    }
    const returned = () => {
      leave()
      arrive()
    }
    const stops = [
      navigation?.addListener('blur', leave),
      navigation?.addListener('focus', arrive),
      container.onChange(() => (container.isInFront() ? arrive() : leave())),
      onAppActiveChange(isActive => (isActive ? arrive() : leave())),
      onNewDay(returned),
      // Android is told of the host's pages by the app's state, iOS only when they have gone.
      isIOS() ? receiveNotify('refreshRNView', returned) : undefined,
    ]
    return () => {
      clearTimeout(told)
      for (const stop of stops) stop?.()
    }
  }, [isEnabled, navigation])
}

/** Events that do not come from the host's notice module: from its other pages, or from screen to screen. */
export type DeviceEvent =
  | 'freshStatement'
  | 'freshKovaSafeFeedback'
  | 'refreshApplyList'
  | 'ISSUE_CARD_NEED_REFRESH'
  | 'RESTOCK_CARD_NEED_REFRESH'
  | 'businessInfo:validationError'
  | 'businessInfo:validationError:ack'
  | 'businessInfo:addressValidationError'

/** Returns the function that ends the subscription. */
export function onDeviceEvent(name: DeviceEvent, handler: NoticeHandler): () => void {
  const subscription = DeviceEventEmitter.addListener(name, notice => handler((notice ?? {}) as HostNotice))
  return () => subscription.remove()
}

export const sendDeviceEvent = (name: DeviceEvent, payload?: HostNotice) => DeviceEventEmitter.emit(name, payload)
