import type { CascadeOption } from './commands'
import { type BridgeMessage, sendCommand } from './native'

/** A method that passes its arguments on, or `otherwise` when it is given none. */
const command =
  <Entry = unknown, Args extends object = object>(group: string, id: string, otherwise?: BridgeMessage['args']) =>
  (args?: Args) =>
    sendCommand<Entry>({ group, id, args: args ?? otherwise })

/** A method without arguments. */
const plain = (group: string, id: string, args: BridgeMessage['args']) => () => sendCommand({ group, id, args })

/**
 * The host's commands by method name. Each resolves with the host's reply on success and rejects with it otherwise,
 * also when the user cancelled.
 */
const BridgeClient = {
  getAppInfo: command('appInfo', 'get', null),
  getUserInfo: plain('userInfo', 'get', null),
  getContactInfo: plain('contactInfo', 'get', null),
  getVersion: plain('version', 'get', null),

  /** Resolves with the list of chosen indices, one for each level. */
  cascadePicker: command<number[], { title: string; data: CascadeOption[] }>('picker', 'cascade'),
  datePicker: command('picker', 'date'),
  timePicker: command('picker', 'time'),
  calendarPicker: command('picker', 'calendar'),
  somePicker: command('picker', 'some'),
  dateRangePicker: command('picker', 'dateRange'),

  getLocation: command('location', 'get', {}),
  pickLocation: command('location', 'pick'),
  checkPermission: command('permission', 'check'),
  openGoogleMap: command('googleMap', 'open'),

  openPage: command('page', 'open'),
  closePage: plain('page', 'close', {}),
  openBroswer: command('page', 'browser'),
  upgrade: plain('page', 'store', null),
  openChat: command('page', 'chat'),
  openFaceCapture: command('faceCapture', 'open'),
  openLocationSettings: command('page', 'locationSettings'),

  /** `type` 0 takes a photo, 1 picks one. On Android; iOS has `uploadPhotoWith`. */
  uploadPhoto: command<{ photoUrl: string }, { type: number; private: boolean }>('photo', 'upload'),
  savePhoto: command('photo', 'save'),

  getPreferences: command('preferences', 'get'),
  setPreferences: command('preferences', 'set'),

  request: command('request', 'fetch'),

  getStatusBarHeight: plain('statusBar', 'getHeight', {}),
  setStatusBarTheme: command('statusBar', 'setTheme'),
  setPullRefresh: command('page', 'pullRefresh'),

  share: command('share', 'open'),
}

export default BridgeClient
