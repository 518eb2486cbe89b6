import RNBridge from 'app/bridge'
import { failureOf } from './failure'
import { isLeftToHost } from './responseCodes'

/** Shown for a failure without a message, unless the screen has a text of its own. */
export const TRY_AGAIN = 'Network error, please try again.'

const told = new WeakSet<object>()

/** Call this when you show a failure yourself, in any way: no other code reports it again. Returns the failure. */
export function markTold<Failure>(failure: Failure): Failure {
  if (typeof failure === 'object' && failure !== null) told.add(failure)
  return failure
}

/** True while neither the request layer, nor a screen, nor a page of the host has reported this failure. */
export const isUntold = (error: unknown) =>
  !isLeftToHost(error) && !(typeof error === 'object' && error !== null && told.has(error))

/** Shows a failure's message, or `otherwise` if it has none. Does nothing for a failure that was already reported. */
export function toastFailure(
  error: unknown,
  otherwise = TRY_AGAIN,
  show: (text: string) => unknown = RNBridge.showShortToast,
) {
  if (!isUntold(error)) return
  markTold(error)
  show(failureOf(error).respMsg || otherwise)
}

export const SOMETHING_WRONG = 'Sorry, something went wrong, please try again later.'

/** `toastFailure` for screens that apologise where a failure has no message. */
export const toastSorry = (error: unknown) => toastFailure(error, SOMETHING_WRONG)
