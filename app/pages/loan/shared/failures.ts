import { TRY_AGAIN } from 'app/request'
import { is_obj, nn_str } from 'app/utils'
import { BUSY_TEXT } from './constants'

/** Whether a request failed for want of a network, and not by the server's refusal. */
export function isLoanHomeNetworkError(failure: unknown): boolean {
  if (!is_obj(failure)) return false
  if (failure.isAxiosError && !failure.response) return true
  if (['ERR_NETWORK', 'ECONNABORTED', 'ETIMEDOUT'].includes(nn_str(failure.code))) return true
  const message = nn_str(failure.message) || nn_str(failure.respMsg)
  return /network error|network request failed|timeout|failed to fetch/i.test(message)
}

/** What to tell of a failure that gives no reason: for `toastFailure`, in place of its own text. */
export const reasonFor = (failure: unknown) => (isLoanHomeNetworkError(failure) ? TRY_AGAIN : BUSY_TEXT)
