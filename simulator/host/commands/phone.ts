import { QB_BRIDGE_RESP_CODE } from 'app/bridge/native'
import { askToSignIn } from '../choices'
import type { Commands } from '../commands'
import { processInfo } from '../creditRoute'
import { facts, isIOS, statusBarHeight, versionCode } from '../facts'
import { opens, showPage } from '../pages'
import { stage, topLayer } from '../stage'

const nothing = () => {}
const granted = () => ({ granted: true, status: 'granted' })
const position = () => ({ ...facts.location, locateTime: Date.now() })
/** The host rejects without a reason. */
export const refusePosition = () => Promise.reject({ code: QB_BRIDGE_RESP_CODE.FAILED })

type Setting = { key: string; value?: unknown }
const read = ({ key }: Setting) => (key === 'processInfo' ? JSON.stringify(processInfo()) : facts.storage[key])
const write = ({ key, value }: Setting) => {
  facts.storage[key] = isIOS() ? value : String(value)
}

export const commands: Commands = {
  'appInfo/get': () => ({ version: facts.version, versionCode: versionCode(), env: facts.env }),
  'userInfo/get': () => facts.user,
  'version/get': () => facts.version,

  'storage/get': read,
  'storage/save': write,
  'preferences/get': read,
  'preferences/set': write,

  'location/get': () => (facts.hasPosition ? position() : refusePosition()),
  'location/pick': position,
  'location/requestPermission': granted,
  'camera/requestPermission': granted,
  'storage/requestPermission': granted,
  'permission/check': granted,
  'check/permission': granted,
  'general/checkPermissions': () => ({ allGranted: true, missingPermissions: [] }),
  'check/cameraStatus': granted,

  'page/open': ({ path, ...params }: { path: string }) => showPage(path, params),
  'page/close': () => topLayer()?.leave(),
  'page/back': () => topLayer()?.leave(),
  'page/browser': ({ url }: { url: string }) => showPage(url),
  'page/store': opens('App store'),
  'page/chat': opens('Customer service'),
  'page/locationSettings': opens('Location settings'),
  'page/pullRefresh': nothing,
  'googleMap/open': opens('Map'),
  'orderDetail/open': opens('Order detail'),

  'statusBar/getHeight': statusBarHeight,
  'statusBar/setTheme': nothing,
  'popGesture/set': nothing,
  'loadingDialog/show': ({ message }: { message: string }) => stage.setState({ loader: message }),
  'loadingDialog/hide': () => stage.setState({ loader: undefined }),
  'richTextAlertView/show': nothing,

  'event/send': nothing,
  'logEvent/upload': nothing,
  'setRequestInterestDisable/set': nothing,
  /** The host handles sessions that have ended. */
  'session/globalRespCode': () => void askToSignIn(),
}
