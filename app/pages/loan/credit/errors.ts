import RNBridge from 'app/bridge'
import { failureOf, isLeftToHost } from 'app/request'
import { isBankTokenExpiredSilent } from '../bank/sdk'
import type { CreditInfo } from './records'

/** An error of a credit run, as its caller gets it. */
export interface CreditErrorRecord {
  /** The error's own, or 500. */
  code: string | number
  message: string
  originalError?: unknown
  /** ISO 8601, in UTC. */
  timestamp: string
  creditType?: string
}

/** Whether the host or the partner bank already shows a page for this error: its sign-in, for example. */
export const isToldByPage = (error: unknown) => isLeftToHost(error) || isBankTokenExpiredSilent(error)

/** An error's message, or the message of a refusal. Never a whole reply, which may contain personal data. */
export function textOf(error: unknown): string {
  if (typeof error !== 'object' || error === null) return String(error ?? '')
  const { respMsg, respCode } = failureOf(error)
  return respMsg || ('message' in error && String(error.message)) || String(respCode ?? '')
}

/** `context` says where the error happened. */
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

/** Reports an error of the manager, a handler or a service to analytics. */
export const logCreditError = (
  event: 'event_creditError' | 'event_creditHandlerError' | 'event_creditServiceError',
  errorMessage: string,
  { type: creditType, loanProduct }: Partial<CreditInfo> = {},
) => RNBridge.logEvent(event, { errorMessage, creditType, loanProduct })
