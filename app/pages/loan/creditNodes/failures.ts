import RNBridge from 'app/bridge'
import { failureOf, isLeftToHost } from 'app/request'

/** The request layer tells of a refusal, but not of a request that never reached the back-end. */
export function tellIfUnsent(error: unknown) {
  if (!failureOf(error).respCode && !isLeftToHost(error)) RNBridge.showShortToast('Network error, please try again')
}
