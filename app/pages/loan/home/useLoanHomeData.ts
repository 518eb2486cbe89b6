import { failureOf, useLoad } from 'app/request'
import { SESSION_CODES } from 'app/request/responseCodes'
import { useRef } from 'react'
import { isLoanHomeNetworkError, isUserLoggedInLocally, parseIsLoginParam, parseQueryDataInfo } from '../actions/model'
import { type QueryDataInfo, queryLoanHomeData } from '../api/homeService'

const NOT_SIGNED_IN_CODE = 'CFRONT_000003'

/** "Nobody is signed in" is a valid answer, not a failure. */
interface Answer {
  data?: QueryDataInfo
  unlogged?: boolean
  /** The server has ended the session, and the host signs the user in again. */
  needsAuthResume?: boolean
  /** An answer, too: old debts must not stay on screen as if they were today's. */
  error?: Error
}

const SIGNED_OUT: Answer = { unlogged: true }

async function askForHome(): Promise<Answer> {
  try {
    return { data: parseQueryDataInfo((await queryLoanHomeData()).data ?? {}) }
  } catch (failure) {
    const code = String(failureOf(failure).respCode)
    if (code === NOT_SIGNED_IN_CODE) return SIGNED_OUT
    if (SESSION_CODES.includes(code)) return { unlogged: true, needsAuthResume: true }
    if (failure instanceof Error) return { error: failure }
    return { error: new Error(isLoanHomeNetworkError(failure) ? 'Network Error' : 'queryDataInfo failed') }
  }
}

interface Options {
  enabled?: boolean
  /** Whether the user is signed in, as far as the screen knows. If it says no, no request is sent. */
  isLogin?: unknown
}

/** The data of the loan home. Reloads whenever the member comes back. */
export function useLoanHomeData({ enabled = true, isLogin }: Options = {}) {
  const hint = parseIsLoginParam(isLogin)
  const saysSignedOut = hint === false
  const overrulesHint = useRef(false)
  /** A request of a member who has signed out meanwhile would open the sign-in. */
  const asksServer = () => (!saysSignedOut || overrulesHint.current) && isUserLoggedInLocally()
  const load = useLoad(async () => (asksServer() ? askForHome() : SIGNED_OUT), {
    key: hint,
    enabled,
    keepsFresh: true,
    dropsWhileBusy: true,
  })

  /** Resolves with whether there is new data. Ignores `isLogin`, because the user may have signed in since. */
  async function refresh({ silent }: { silent?: boolean } = {}) {
    if (saysSignedOut && !isUserLoggedInLocally()) {
      load.setData(SIGNED_OUT)
      return false
    }
    overrulesHint.current = true
    const answer = silent ? load.refresh() : load.reload()
    overrulesHint.current = false
    return !!(await answer)?.data
  }

  const isWaiting = !load.data
  const error = load.isLoading ? undefined : load.data?.error
  return {
    data: load.data?.data,
    loading: isWaiting ? !saysSignedOut : load.isLoading,
    error,
    isNetworkError: isLoanHomeNetworkError(error),
    unlogged: isWaiting ? saysSignedOut : !!load.data?.unlogged,
    needsAuthResume: !!load.data?.needsAuthResume,
    refresh,
  }
}
