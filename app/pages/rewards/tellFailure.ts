import RNBridge from 'app/bridge'
import { failureOf, isLeftToHost } from 'app/request'
import { TRY_AGAIN } from './model'

/** After a press whose request has failed: tells of what the request layer has not, as a missing network. */
export function tellFailure(error: unknown) {
  const { respCode, respMsg } = failureOf(error)
  if (!respCode && !isLeftToHost(error)) RNBridge.showShortToast(respMsg || TRY_AGAIN)
}
