import RNBridge from 'app/bridge'
import { failureOf } from './failure'
import { isLeftToHost } from './responseCodes'

/** What the user reads of a failure that gives no reason, unless the screen has words of its own. */
export const TRY_AGAIN = 'Network error, please try again.'

/** No reply came, so neither the request layer nor the host has said anything: a lost network, a time-out. */
export const isUntold = (error: unknown) => !failureOf(error).respCode && !isLeftToHost(error)

/** Shows the reason of a failure, else `otherwise`. Says nothing behind a page that the host has opened for it. */
export function toastFailure(
  error: unknown,
  otherwise = TRY_AGAIN,
  show: (text: string) => unknown = RNBridge.showShortToast,
) {
  if (!isLeftToHost(error)) show(failureOf(error).respMsg || otherwise)
}

/** The same for a request whose refusals the request layer shows: only what that has left unsaid. */
export function toastIfUntold(...failure: Parameters<typeof toastFailure>) {
  if (isUntold(failure[0])) toastFailure(...failure)
}
