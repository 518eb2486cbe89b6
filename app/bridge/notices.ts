import { onAppActiveChange } from 'app/platform/appState'
import { is_obj } from 'app/utils/data/readers'
import { isIOS } from 'design-kit/platform'
import { DeviceEventEmitter, NativeEventEmitter } from 'react-native'
import { nativeNotices, unpacked } from './native'

/** What a notice carries. */
export interface HostNotice {
  /** JSON text: the steps of a credit route, or on Android the fields of any notice. */
  rn_key_params?: string
  rn_key_params_ext?: string
  /** Android: repeats when the host sends the same notice again. */
  rn_key_event_tag?: string
  [field: string]: unknown
}

type NoticeHandler = (notice: HostNotice) => void

/** The fields of `rn_key_params` also stand in the notice itself. */
function withParams(notice: HostNotice): HostNotice {
  const params = unpacked(notice.rn_key_params)
  return is_obj(params) ? { ...notice, ...params } : notice
}

/** Listens for a notice of the host. Returns the function that ends the subscription. */
export function receiveNotify(name: string, handler: NoticeHandler): () => void {
  const emitter = new NativeEventEmitter(nativeNotices())
  const subscription = emitter.addListener(name, notice => handler(withParams((notice ?? {}) as HostNotice)))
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
      // An error that was thrown here would keep this notice from the other listeners.
    }
  })

export type PayOutcome = 'success' | 'failed' | 'pending'

/** Reads the `payStatus` of a checkout's outcome, or the `orderStatus` of its order. An unknown one counts as pending. */
export function mapPayStatusToResultStatus(value: unknown): PayOutcome {
  const status = String(value ?? '').toLowerCase()
  if (status === '1' || status === 'success') return 'success'
  return ['2', 'fail', 'failed'].includes(status) ? 'failed' : 'pending'
}

/** Calls back each time the user returns from a page of the host. Returns the unsubscribe function. */
export const onPageResume = (handler: () => void) =>
  isIOS() ? receiveNotify('refreshRNView', () => handler()) : onAppActiveChange(isActive => isActive && handler())

/**
 * Resolves when the host page that was just opened covers the screen. Only Android reports that, and the host may show no
 * page: then it resolves after `limit` ms.
 */
export const hostPageComes = (limit: number) =>
  new Promise<void>(resolve => {
    const timer = setTimeout(end, limit)
    // "Active" is no sign of it: the member may just be returning from another page of the host.
    const stop = onAppActiveChange(isActive => isActive || end())
    function end() {
      clearTimeout(timer)
      stop()
      resolve()
    }
  })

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
