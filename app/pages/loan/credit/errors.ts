import RNBridge from 'app/bridge'
import { failureOf, isLeftToHost } from 'app/request'
import { isBankTokenExpiredSilent } from '../bank/sdk'
import type { CreditInfo } from './records'

/** A fault in a credit run, as the run's caller hears of it. */
export interface CreditErrorRecord {
  /** The error's own, or 500. */
  code: string | number
  message: string
  originalError?: unknown
  /** ISO 8601, in UTC. */
  timestamp: string
  creditType?: string
}

/** Whether a page tells the user already: the host's sign-in, for example, or the partner bank's failure page. */
export const isToldByPage = (error: unknown) => isLeftToHost(error) || isBankTokenExpiredSilent(error)

/** An error's message, or what the back-end says of a refusal; never a whole reply, which may tell of the user. */
export function textOf(error: unknown): string {
  if (typeof error !== 'object' || error === null) return String(error ?? '')
  const { respMsg, respCode } = failureOf(error)
  return respMsg || ('message' in error && String(error.message)) || String(respCode ?? '')
}

/** `context` says where it happened. */
export function describeError(context: string, error?: unknown, creditType?: string): CreditErrorRecord {
  const { code = 500 } = (error ?? {}) as { code?: string | number }
  return {
    code,
    message: error == null ? context : `${context}: ${textOf(error)}`,
    originalError: error,
    timestamp: new Date().toISOString(),
    creditType,
  }
}

/** Tells analytics of a fault in the manager, in a handler or in a service. */
export const logCreditError = (
  event: 'event_creditError' | 'event_creditHandlerError' | 'event_creditServiceError',
  errorMessage: string,
  { type: creditType, loanProduct }: Partial<CreditInfo> = {},
) => RNBridge.logEvent(event, { errorMessage, creditType, loanProduct })
