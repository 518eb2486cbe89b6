/*
 * Turns the outcome of a tab's request into what the tab can show. `readTab` makes an answer of
 * the codes that mean nobody is signed in and throws the rest on, for `mapThrownToTabState` to
 * sort into network and service failures.
 */
import { SESSION_CODES } from 'app/request/responseCodes'
import { is_obj } from 'app/utils'
import { isLoanHomeNetworkError as isNetworkRequestError } from '../actions/model'

export type LoanTabState = 'active' | 'networkFail' | 'serviceFail'

export interface LoanTabSlice<Data> {
  state: LoanTabState
  data?: Data
}

const UNLOGGED_RESP_CODES = ['CFRONT_000003']
const AUTH_RESUME_RESP_CODES = SESSION_CODES

export { isNetworkRequestError }

/**
 * Codes are compared as text, so a numeric 123 becomes '123'. A thrown value without the field
 * gives undefined.
 */
export const getRespCode = (thrown: unknown) =>
  is_obj(thrown) && 'respCode' in thrown ? String(thrown.respCode ?? '') : undefined

export const mapThrownToTabState = (thrown: unknown): LoanTabState =>
  isNetworkRequestError(thrown) ? 'networkFail' : 'serviceFail'

/** "Nobody is signed in" is a valid answer, not a failure. */
export interface TabAnswer<Data> {
  data?: Data
  signedOut?: 'never' | 'expired'
}

export async function readTab<Data>(query: () => Promise<{ data?: Data }>): Promise<TabAnswer<Data>> {
  try {
    return { data: (await query()).data }
  } catch (thrown) {
    const code = getRespCode(thrown) ?? ''
    if (UNLOGGED_RESP_CODES.includes(code)) return { signedOut: 'never' }
    if (AUTH_RESUME_RESP_CODES.includes(code)) return { signedOut: 'expired' }
    throw thrown
  }
}
