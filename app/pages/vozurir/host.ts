import RNBridge, { getSignedInUser, type HostNotice, type Navigation, receiveNotify } from 'app/bridge'
import { getBridgeParams, sendEventToNative } from 'app/bridge/commands'
import { pageToWebView } from 'app/bridge/links'
import { getPhoneNumberWithoutCountryCode } from 'app/bridge/phone'
import { type PinScene, requestPinToken } from 'app/bridge/pin'
import { asReceived } from 'app/request'
import { fromJson, is_nil, is_obj, isAndroid, isIOS, type Json } from 'app/utils'
import { ENHANCED_VERIFY_BRIDGE, NETWORK_BRIDGE, NETWORK_STATUS_NOTICE, PIN_FLOW_CODE, WEB_PAGES } from './constants'

const recordOf = (value: unknown): Json => (is_obj(value) ? value : {})
const trimmed = (value: unknown) => (is_nil(value) ? '' : String(value).trim())

/** Lets the host check a payment. Rejects if it is not confirmed. */
export async function handleEnhancedVerify(payOrderResult?: object | null, checkPayOther?: object | null) {
  await RNBridge.nativeBridge(
    getBridgeParams(ENHANCED_VERIFY_BRIDGE.GROUP, ENHANCED_VERIFY_BRIDGE.ID, {
      jsonString: JSON.stringify(asReceived(payOrderResult ?? {})),
      checkPayOtherJsonString: JSON.stringify(asReceived(checkPayOther ?? {})),
    }),
  )
}

/** Resolves with the token for one change after the PIN, or with an empty text if the member closes the PIN page. */
export const askPinToken = (scene: PinScene) =>
  requestPinToken(PIN_FLOW_CODE, scene).then(
    ({ token }) => token,
    () => '',
  )

export interface NetworkState {
  connected: boolean
  status?: string
}

/** If the payload cannot be parsed, the phone counts as connected: a request will show whether it is. */
export function parseNetworkPayload(payload: unknown): NetworkState {
  const whole = recordOf(fromJson(payload))
  const { connected, status } = ([whole.entry, whole.data].find(part => is_obj(part)) as Json) ?? whole
  const isOff = connected === false || connected === 0
  const isOn = connected === true || connected === 1
  return { connected: isOn || !(isOff || status === 'none'), status: status as string | undefined }
}

const networkMonitor = (action: 'start' | 'stop') =>
  RNBridge.nativeBridge(getBridgeParams(NETWORK_BRIDGE.GROUP, NETWORK_BRIDGE.ID, { action }))

/** Makes the host report changes from now on. Resolves with the current state. */
export const startNetworkMonitor = (): Promise<NetworkState> =>
  networkMonitor('start').then(parseNetworkPayload, () => ({ connected: true }))

export const stopNetworkMonitor = () => void networkMonitor('stop').catch(() => {})

const readNotice = ({ rn_key_params, ...notice }: HostNotice) =>
  parseNetworkPayload(isAndroid() && typeof rn_key_params === 'string' ? JSON.parse(rn_key_params) : notice)

/** Calls `handler` for each change that the monitor reports. Returns the function that ends this. */
export const onNetworkChange = (handler: (state: NetworkState) => void) =>
  receiveNotify(NETWORK_STATUS_NOTICE, notice => {
    try {
      handler(readNotice(notice))
    } catch {
      // Ignore a notice that cannot be parsed.
    }
  })

/** The pages for drivers. */
export const goRiderH5 = () => pageToWebView(WEB_PAGES.RIDER)

export const goTransactionHistory = () => pageToWebView(WEB_PAGES.TRANSACTION_HISTORY)

/** The member's account number, as other people need it; empty if it is unknown. */
export function getUserAccountNumberFromBridge(): string {
  const { accountNumber, accountNo, phoneNumber, mobileNo } = getSignedInUser()
  const number = [accountNumber, accountNo, phoneNumber, mobileNo].map(trimmed).find(text => text !== '')
  return getPhoneNumberWithoutCountryCode(number)
}

const PAYMENT_CODE_CHANGED = 90001

/** Tells Android's own pages to update: they show whether the code is on. */
export const notifyAndroidRefreshZubiCodeStatus = () => {
  if (!isIOS()) RNBridge.nativeBridge(sendEventToNative(PAYMENT_CODE_CHANGED)).catch(() => {})
}

export const popVozuRirSettings = (navigation: Navigation) => RNBridge.pop(navigation)
