import { failureOf, useLoad } from 'app/request'
import { SESSION_CODES } from 'app/request/responseCodes'
import { useRef } from 'react'
import { isLoanHomeNetworkError, isUserLoggedInLocally, parseIsLoginParam, parseQueryDataInfo } from '../actions/model'
import { type QueryDataInfo, queryLoanHomeData } from '../api/homeService'

const NOT_SIGNED_IN_CODE = 'CFRONT_000003'

/** That nobody is signed in is an answer, not a failure. */
interface Answer {
  data?: QueryDataInfo
  unlogged?: boolean
  /** The server has ended the session, and the host signs the user in again. */
  needsAuthResume?: boolean
}

const SIGNED_OUT: Answer = { unlogged: true }

async function askForHome(): Promise<Answer> {
  try {
    return { data: parseQueryDataInfo((await queryLoanHomeData()).data ?? {}) }
  } catch (failure) {
    const code = String(failureOf(failure).respCode)
    if (code === NOT_SIGNED_IN_CODE) return SIGNED_OUT
    if (SESSION_CODES.includes(code)) return { unlogged: true, needsAuthResume: true }
    if (failure instanceof Error) throw failure
    throw new Error(isLoanHomeNetworkError(failure) ? 'Network Error' : 'queryDataInfo failed')
  }
}

interface Options {
  enabled?: boolean
  /** What the screen knows of the sign-in; while it says no, the back-end is not asked. */
  isLogin?: unknown
}

/** The loan home's data, read again whenever the member comes back. */
export function useLoanHomeData({ enabled = true, isLogin }: Options = {}) {
  const hint = parseIsLoginParam(isLogin)
  const saysSignedOut = hint === false
  const overrulesHint = useRef(false)
  /** A request of a member who has signed out meanwhile would bring up the sign-in. */
  const asksServer = () => (!saysSignedOut || overrulesHint.current) && isUserLoggedInLocally()
  const load = useLoad(async () => (asksServer() ? askForHome() : SIGNED_OUT), {
    key: hint,
    enabled,
    keepsFresh: true,
    dropsWhileBusy: true,
  })

  /** Tells whether there is new data. The user may have signed in since the hint was given. */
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

  const isWaiting = !load.data && !load.error
  return {
    data: load.data?.data,
    loading: isWaiting ? !saysSignedOut : load.isLoading,
    error: load.hasFailed ? (load.error as Error) : undefined,
    isNetworkError: isLoanHomeNetworkError(load.error),
    unlogged: isWaiting ? saysSignedOut : !!load.data?.unlogged,
    needsAuthResume: !!load.data?.needsAuthResume,
    refresh,
  }
}
