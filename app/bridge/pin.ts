import { fromJson, is_nil, is_obj, isIOS, type Json } from 'app/utils'
import { getBridgeParams } from './commands'
import { holdScreenUntilCovered } from './hostLoader'
import RNBridge from './index'

const recordOf = (value: unknown): Json => (is_obj(value) ? value : {})

/** The hosts put the token in different places of their reply. */
function tokenIn(reply: unknown): string {
  const { entry, data, ...own } = recordOf(reply)
  const places = [entry, own, recordOf(data).entry, data, fromJson(entry)].map(recordOf)
  return places.map(({ token }) => (is_nil(token) ? '' : String(token).trim())).find(text => text !== '') ?? ''
}

export type PinScene = 'enable' | 'resume' | 'disable'

/**
 * Has the member enter the PIN, for a token that the back-end takes for one change in the flow of that code. The token is
 * empty when the host gave none; rejects when the member left the page.
 */
export async function requestPinToken(flowCode: string, scene: PinScene): Promise<{ token: string }> {
  holdScreenUntilCovered()
  return { token: tokenIn(await RNBridge.nativeBridge(getBridgeParams('verification', 'start', { flowCode, scene }))) }
}

function passesHostPage(path: string, params: object, requestCode: number) {
  holdScreenUntilCovered()
  return new Promise<boolean>(resolve =>
    RNBridge.navigateToPageForResult(
      path,
      params,
      requestCode,
      () => resolve(true),
      () => resolve(false),
    ),
  )
}

/** The host's PIN page; false when the member leaves it. */
export const askForPin = ({
  path = isIOS() ? 'pin/authentication' : '/account/authentication',
  requestCode = 1,
} = {}) => passesHostPage(path, {}, requestCode)

/** The host's risk page, for the `data` of the reply that asked for it; false when the member leaves it. */
export const passRiskCheck = (data: unknown) =>
  passesHostPage('/coreImpl/risk_control_verify', { extra_rn_data: JSON.stringify(data) }, 101)
