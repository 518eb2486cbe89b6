import { is_nil, is_obj, isIOS, type Json } from 'app/utils'
import { getBridgeParams } from './commands'
import { holdScreenUntilCovered } from './hostLoader'
import RNBridge from './index'

const recordOf = (value: unknown): Json => (is_obj(value) ? value : {})

/** Each host puts the token in a different place of its reply. */
function tokenIn(reply: unknown): string {
  const { entry, data, ...own } = recordOf(reply)
  const places = [entry, own, recordOf(data).entry, data].map(recordOf)
  return places.map(({ token }) => (is_nil(token) ? '' : String(token).trim())).find(text => text !== '') ?? ''
}

export type PinScene = 'enable' | 'resume' | 'disable'

/**
 * Opens the PIN page. Resolves with a token that the back-end accepts for one change in the flow `flowCode`. The token is
 * empty when the host returned none. Rejects when the member has left the page.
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

/** Opens the host's PIN page; resolves with false when the member leaves it. */
export const askForPin = ({
  path = isIOS() ? 'pin/authentication' : '/account/authentication',
  requestCode = 1,
} = {}) => passesHostPage(path, {}, requestCode)

/** Opens the host's risk page, for the `data` of the reply that requires it; resolves like `askForPin`. */
export const passRiskCheck = (data: unknown) =>
  passesHostPage('/coreImpl/risk_control_verify', { extra_rn_data: JSON.stringify(data) }, 101)
