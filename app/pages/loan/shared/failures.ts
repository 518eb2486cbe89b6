import { TRY_AGAIN } from 'app/request'
import { is_obj, nn_str } from 'app/utils'
import { BUSY_TEXT } from './constants'

/** Whether a request failed because of the network, not because the server refused. */
export function isLoanHomeNetworkError(failure: unknown): boolean {
  if (!is_obj(failure)) return false
  if (failure.isAxiosError && !failure.response) return true
  if (['ERR_NETWORK', 'ECONNABORTED', 'ETIMEDOUT'].includes(nn_str(failure.code))) return true
  const message = nn_str(failure.message) || nn_str(failure.respMsg)
  return /network error|network request failed|timeout|failed to fetch/i.test(message)
}

/** The message for a failure without one. Pass it to `toastFailure`. */
export const reasonFor = (failure: unknown) => (isLoanHomeNetworkError(failure) ? TRY_AGAIN : BUSY_TEXT)
