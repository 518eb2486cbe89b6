import type { ResponseEnvelope } from './types'

/** Nobody is signed in: the request was not sent, and the host shows its sign-in. */
export class SignedOutError extends Error {
  message = 'Nobody is signed in'
}

/** The fields of a caught error: all of the refusal's, only `respMsg` after a time-out, otherwise none. */
export const failureOf = (error: unknown): Partial<ResponseEnvelope> =>
  typeof error === 'object' && error !== null ? error : {}

/** False for a lost reply. A server that does not know the path answers with an HTTP status alone. */
export function isAnswered(error: unknown) {
  const { respCode, response }: { respCode?: string; response?: object } = failureOf(error)
  return !!(respCode || response)
}

/** A request that timed out may still be running on the server: screens show this text. */
export function explainTimeout(error: unknown) {
  if (typeof error === 'object' && error !== null && 'message' in error && String(error.message).includes('timeout')) {
    Object.assign(error, {
      respMsg: 'The request is being processed. Please wait for a while and try it again.',
    })
  }
}
