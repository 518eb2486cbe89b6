import { DeviceEventEmitter } from 'react-native-web'
import { record } from './log'

/** Tells running screens that something happened, as the host does. */
export const sendNotice = (name: string, payload: object = {}) => {
  record('notice', name, payload)
  DeviceEventEmitter.emit(name, payload)
}
