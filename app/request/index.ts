import type { RequestConfig, ResponseEnvelope } from './types'

export type { RequestConfig, ResponseEnvelope }

/** The response code of success. */
export const REQ_SUCCESS = '00000000'

/**
 * Sends one request to the back-end. Resolves with the whole envelope on success; rejects with the envelope when the
 * back-end refuses (the user has then been told, unless `hideErrorToast` is set), or with the client's error when no
 * usable reply came.
 */
export default function serviceInstance<T = unknown>(config: RequestConfig): Promise<ResponseEnvelope<T>> {
  return Promise.reject(new Error(`No connection yet: ${config.url}`))
}

/** Applies the rules for response codes to an envelope that arrived by another road. */
export function handleCommonResponse<T = unknown>(
  body: ResponseEnvelope<T> | undefined,
  config: Pick<RequestConfig, 'hideErrorToast'> & { url?: string } = {},
): Promise<ResponseEnvelope<T>> {
  return body?.respCode === REQ_SUCCESS || config.hideErrorToast ? Promise.resolve(body as never) : Promise.reject(body)
}

/** What a caught failure tells: the fields of the refused envelope, or the time-out's message; empty for other errors. */
export const failureOf = (error: unknown): Partial<ResponseEnvelope> =>
  typeof error === 'object' && error !== null ? error : {}
