import RNBridge from 'app/bridge'
import { ACCOUNT_TYPE } from 'app/constants'
import serviceInstance, {
  explainTimeout,
  handleCommonResponse,
  markTold,
  noteAsker,
  REQ_SUCCESS,
  type RequestConfig,
  type ResponseEnvelope,
  signedHeaders,
  withBlackBox,
  withoutNulls,
} from 'app/request'
import {
  BUSINESS_LOAN_NODE_SKIP_CODE,
  isApplicationFailedRespCode,
  isBorrowCreditStatusError,
} from 'app/request/responseCodes'
import { Toast } from 'design-kit'
import { withLoanNumbers } from '../shared/numbers'
import { isLoanBankAuthEnabledAsync, isMobileInstallmentUseNewDomainAsync } from './flags'
import { bankSdkRequest, isBankTokenExpiredSilent, isBankTokenFailResult } from './sdk'

export { REQ_SUCCESS }

export interface LoanRequestConfig extends RequestConfig {
  /** A request about phone financing, which has its own switch for the partner bank. */
  useMobileInstallmentDomain?: boolean
  /** The account of the debt. `MOBILE_INSTALLMENT` has the same effect as `useMobileInstallmentDomain`. */
  accountType?: number
}

/**
 * Every request about a debt needs these, so that it goes to the right system. An unknown account is treated as a loan,
 * not as a financed phone.
 */
export interface AboutDebt extends Pick<LoanRequestConfig, 'useMobileInstallmentDomain' | 'hideErrorToast'> {
  accountType: number | undefined
}

/**
 * Sends a loan request to the back-end, as `serviceInstance` does, or through the partner bank's SDK while its gate is
 * open. Codes and figures in the reply are numbers in both cases.
 *
 * Through the bank, `headers`, `code`, `noToken` and `cache` have no effect, and a missing bank token rejects with
 * `{ tokenFail }`. If an expired token has opened the gate's failure page, the promise stays pending, unless
 * `alwaysSettles` is set.
 */
export const loanRequest = async <T = unknown>(config: LoanRequestConfig) =>
  withLoanNumbers(await ask<T>(noteAsker(config)))

async function ask<T>(config: LoanRequestConfig): Promise<ResponseEnvelope<T>> {
  // UNCONFIRMED(back-end): that all requests about a financed phone follow its switch, not only "hirePurchase" paths.
  const isPhoneFinancing =
    config.useMobileInstallmentDomain === true ||
    config.accountType === ACCOUNT_TYPE.MOBILE_INSTALLMENT ||
    config.url.includes('hirePurchase')
  const goesToBank = await (isPhoneFinancing ? isMobileInstallmentUseNewDomainAsync() : isLoanBankAuthEnabledAsync())
  if (!goesToBank) return serviceInstance<T>(config)

  const answer = await askBank<T>(config)
  const envelope = config.keepsNulls ? answer : withoutNulls(answer)
  const { respCode, respMsg } = envelope
  if (respCode === '' || respCode === REQ_SUCCESS) return envelope
  if (respMsg && !config.hideErrorToast && !isAnsweredByScreens(respCode)) {
    RNBridge.showLongToast(respMsg)
    markTold(envelope)
  }
  throw envelope
}

const isAnsweredByScreens = (code: string) =>
  code === BUSINESS_LOAN_NODE_SKIP_CODE || isApplicationFailedRespCode(code) || isBorrowCreditStatusError(code)

/** As `loanRequest`, for the business-loan endpoints. Their replies follow the rules of `app/request`. */
export async function businessLoanRequest<T = unknown>(config: RequestConfig): Promise<ResponseEnvelope<T>> {
  const request = noteAsker({ ...config, url: toVodBusinessLoanPath(config.url) })
  if (!(await isLoanBankAuthEnabledAsync())) return serviceInstance<T>(request)
  return handleCommonResponse<T>(await askBank<T>(request, addBlackBox), request)
}

export const toVodBusinessLoanPath = (path: string) =>
  path.replace(/\/business-bff-product(?=[/?#]|$)/, '/sme-bff-product')

async function askBank<T>(
  { url, method = 'get', data, params, useLoading, alwaysSettles }: RequestConfig,
  prepare = async (body?: object) => body,
): Promise<ResponseEnvelope<T>> {
  const loading = useLoading ? Toast.loading({ duration: Toast.INFINITY }) : undefined
  let result: unknown
  try {
    result = await bankSdkRequest({ method: method.toLowerCase(), path: url, body: await prepare(data), params })
  } catch (error) {
    if (isBankTokenExpiredSilent(error) && !alwaysSettles) return new Promise(() => {})
    explainTimeout(error)
    throw error
  } finally {
    loading?.hide()
  }
  if (isBankTokenFailResult(result)) throw { tokenFail: result }
  return isEnvelope<T>(result) ? result : { respCode: REQ_SUCCESS, data: result as T }
}

const isEnvelope = <T>(value: unknown): value is ResponseEnvelope<T> =>
  typeof value === 'object' && value !== null && 'respCode' in value && value.respCode != null

/** The bank gets the device's black box in the body, as the back-end does. */
async function addBlackBox(body?: object) {
  if (!body || Array.isArray(body) || !(body as { isBlackBox?: boolean }).isBlackBox) return body
  try {
    return withBlackBox(body, await signedHeaders(JSON.stringify(body)))
  } catch {
    return body
  }
}

/**
 * For requests behind a loader: they always settle, even when the host or the partner bank has shown a page for a
 * failure, and only the caller reports it.
 */
export const QUIET = { hideErrorToast: true, alwaysSettles: true }

/** The reply of a service that has nothing to return. */
export type Done = unknown

export type Manner = Partial<typeof QUIET>
