import RNBridge from 'app/bridge'
import { handleGlobalRespCode } from 'app/bridge/commands'
import { isByItself } from 'app/utils/interaction/byItself'
import { isIOS } from 'design-kit'
import { send } from './client'
import { leadsTo, noteAsking } from './hostPages'
import { withoutNulls } from './replies'
import {
  isAnsweredByScreens,
  isLeftToHost,
  isVerdict,
  leaveToHost,
  REGULATOR_CODES,
  REQ_SUCCESS,
  SESSION_CODES,
} from './responseCodes'
import { markTold } from './toasts'
import type { RequestConfig, ResponseEnvelope } from './types'

export { explainTimeout, failureOf, isAnswered } from './failure'
export { numbersIn } from './numbers'
export { asReceived, dataOf, dataOr, listIn, listWith, withoutNulls } from './replies'
export { signedHeaders, withBlackBox } from './signature'
export { isUntold, markTold, SOMETHING_WRONG, TRY_AGAIN, toastFailure, toastSorry } from './toasts'
export { useLastData } from './useLastData'
export { type Load, type LoadOptions, useLoad } from './useLoad'
export { type PagedRows, type PageQuery, usePagedRows } from './usePagedRows'
export { usePoll } from './usePoll'
export type { RequestConfig, ResponseEnvelope }
export { isLeftToHost, isVerdict, REQ_SUCCESS }

/**
 * Adds the time of the call, and whether the screen makes it by itself. Both are only known synchronously: code that
 * awaits something before it sends the request calls this first.
 */
export function noteAsker<Config extends RequestConfig>(config: Config): Config {
  if (config.askedAt !== undefined) return config
  const isUnasked = isByItself()
  return { ...config, ...noteAsking(isUnasked), ...(isUnasked && { hideErrorToast: true }) }
}

/**
 * Sends one request to the back-end. Resolves with the whole envelope on success. Rejects with the envelope when the
 * back-end refuses (a toast then shows why, unless `hideErrorToast` is set), or with the client's error when there is no
 * usable reply.
 */
export default async function serviceInstance<T = unknown>(config: RequestConfig): Promise<ResponseEnvelope<T>> {
  const request = noteAsker(config)
  return handleCommonResponse((await send(request)) as ResponseEnvelope<T>, request)
}

/** For pages with loaders: the promise always settles, even when the host takes over a session that has ended. */
export const pageRequest = <T = unknown>(config: RequestConfig) =>
  serviceInstance<T>({ ...config, alwaysSettles: true })

/** Applies the rules for response codes to a reply. Replies that other clients have received are passed in directly. */
export async function handleCommonResponse<T = unknown>(
  body: ResponseEnvelope<T> | null | undefined,
  config: Partial<RequestConfig> = {},
): Promise<ResponseEnvelope<T>> {
  const { url = '', hideErrorToast, alwaysSettles, keepsNulls } = config
  const envelope = body || ({} as ResponseEnvelope<T>)
  const { respCode, respMsg, data } = envelope
  // The host gets its records unchanged, with their null fields.
  const reply = keepsNulls ? envelope : withoutNulls(envelope)

  if (respCode === REQ_SUCCESS) {
    const validation = (data as { validationCheckResp?: object } | null | undefined)?.validationCheckResp
    if (validation && leadsTo('questions', config)) RNBridge.navigateToCBNDialog(url, JSON.stringify(validation))
    return reply
  }

  if ([...REGULATOR_CODES, ...SESSION_CODES].includes(respCode)) leaveToHost(reply)
  if (REGULATOR_CODES.includes(respCode)) {
    if (leadsTo('questions', config)) RNBridge.navigateToCBNDialog(url, JSON.stringify(envelope.validationCheckResp))
  } else if (SESSION_CODES.includes(respCode)) {
    if (!leadsTo('signIn', config)) throw reply
    // The host handles it from here: the promise stays pending, so that no failure shows behind the host's page.
    const isTaken = isIOS() && (await isTakenByHost(respCode, respMsg))
    if (isTaken && !alwaysSettles) return new Promise(() => {})
    if (!isTaken) RNBridge.navigateToLoginOrRegisterPage()
  } else if (respMsg && !hideErrorToast && !isAnsweredByScreens(respCode)) {
    RNBridge.showLongToast(respMsg)
    markTold(reply)
  }
  throw reply
}

const isTakenByHost = (respCode: string, respMsg: string | undefined) =>
  RNBridge.nativeBridge(handleGlobalRespCode(respCode, respMsg)).then(
    () => true,
    () => false,
  )
