import { DeviceEventEmitter, NativeEventEmitter } from 'react-native'
import { nativeNotices } from './native'

/** What a notice carries. Credit routes, and on Android the checkout's result, come as JSON text in `rn_key_params`. */
export interface HostNotice {
  rn_key_params?: string
  rn_key_params_ext?: string
  /** Android: repeats when the host sends the same notice again. */
  rn_key_event_tag?: string
  [field: string]: unknown
}

/** Listens for a notice of the host. Returns the function that ends the subscription. */
export function receiveNotify(name: string, handler: (notice: HostNotice) => void, _flag?: boolean): () => void {
  const subscription = new NativeEventEmitter(nativeNotices()).addListener(name, notice =>
    handler((notice ?? {}) as HostNotice),
  )
  return () => subscription.remove()
}

/** iOS: the layer shows again, after a host page on top of it closed. On Android the app's state tells this. */
export const onRefreshRNView = (handler: () => void) => receiveNotify('refreshRNView', () => handler())

/** Events between screens, and from host pages that know nothing of notices. */
export type DeviceEvent = 'freshStatement' | 'freshKovaSafeFeedback' | 'refreshApplyList'

/** Returns the function that ends the subscription. */
export function onDeviceEvent(name: DeviceEvent, handler: () => void): () => void {
  const subscription = DeviceEventEmitter.addListener(name, () => handler())
  return () => subscription.remove()
}

export const sendDeviceEvent = (name: DeviceEvent) => DeviceEventEmitter.emit(name)
