import RNBridge from 'app/bridge'
import { answerWithin } from 'app/bridge/native'
import { AxiosHeaders } from 'axios'
import { isIOS } from 'design-kit'
import type { RequestConfig } from './types'

/** The host's signature of a text. All fields but the black box are sent as headers. */
export interface SignedHeaders {
  QB_TOKEN?: string
  QB_REQ_SIGN?: string
  QB_REQ_SIGN_V2?: string
  QB_COUNTRY_CODE?: string
  /** Base64 text of a JSON record with the device's `blackBox`. */
  QB_BODY_WITH_BLACK_BOX?: string
  [header: string]: string | number | null | undefined
}

/** Marks in a request's record; they are sent along. */
interface RequestMarks {
  isBlackBox?: boolean
  isClearMemberId?: boolean
}

/** Returns the signature as JSON text: directly on Android, as a promise on iOS. */
export const sign = (text?: string) =>
  isIOS()
    ? answerWithin(60_000, RNBridge.getHttpRequestHeaderInfo(text), 'The host did not sign the request')
    : RNBridge.getHttpHeaderInfo(text)

export const signedHeaders = async (text?: string): Promise<SignedHeaders> => JSON.parse(await sign(text))

/** Adds the device's black box to a body that asks for it. The signature covers the body without it. */
export function withBlackBox(body: object, signed: SignedHeaders): object {
  if (!(body as RequestMarks).isBlackBox || !signed.QB_BODY_WITH_BLACK_BOX) return body
  const { blackBox } = JSON.parse(atob(signed.QB_BODY_WITH_BLACK_BOX))
  return blackBox ? { blackBox, ...body } : body
}

export function headersOf(
  { headers: own, code, data, params }: RequestConfig,
  signed: SignedHeaders,
  hasBody: boolean,
) {
  const { QB_BODY_WITH_BLACK_BOX, ...fields } = signed
  const headers = AxiosHeaders.from(own)
  if (code) headers.set('GAME-PRODUCT-ACTIVITY-CODE', code)
  if (hasBody) headers.set('Content-Type', 'application/json')
  for (const [name, value] of Object.entries(fields)) headers.set(name, value ?? null)

  if (signed.QB_REQ_SIGN_V2) {
    headers.delete(['QB_REQ_SIGN', 'QB_REQ_SIGN_2'])
  } else {
    headers.delete('QB_REQ_SIGN_V2')
    if (!hasBody) headers.set('QB_REQ_SIGN_2', signed.QB_REQ_SIGN)
  }

  const isMemberCleared = [data, params].some((marks: RequestMarks = {}) => marks.isClearMemberId)
  if (isMemberCleared) headers.delete('memberId')
  headers.set('countryCode', signed.QB_COUNTRY_CODE || 'NG')
  return headers
}
