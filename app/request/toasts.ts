import RNBridge from 'app/bridge'
import { failureOf } from './failure'
import { isLeftToHost } from './responseCodes'

/** What the user reads of a failure that gives no reason, unless the screen has words of its own. */
export const TRY_AGAIN = 'Network error, please try again.'

const told = new WeakSet<object>()

/** For whoever shows a failure, in a toast, a dialog or on the page: nobody tells of it again. Gives it back. */
export function markTold<Failure>(failure: Failure): Failure {
  if (typeof failure === 'object' && failure !== null) told.add(failure)
  return failure
}

/** Neither the request layer, nor a screen, nor a page of the host has said anything of this failure yet. */
export const isUntold = (error: unknown) =>
  !isLeftToHost(error) && !(typeof error === 'object' && error !== null && told.has(error))

/** Shows the reason of a failure, else `otherwise`, unless it has been told already. */
export function toastFailure(
  error: unknown,
  otherwise = TRY_AGAIN,
  show: (text: string) => unknown = RNBridge.showShortToast,
) {
  if (!isUntold(error)) return
  markTold(error)
  show(failureOf(error).respMsg || otherwise)
}
