import { isRecord } from '../../../route/model'
import { BUSINESS_LOAN_ROUTE_CONSTANTS } from '../constants'

export enum ErrorCategory {
  NETWORK = 'NETWORK',
  TIMEOUT = 'TIMEOUT',
  VALIDATION = 'VALIDATION',
  BRIDGE = 'BRIDGE',
  BUSINESS = 'BUSINESS',
  UNKNOWN = 'UNKNOWN',
}

export enum ErrorSeverity {
  LOW = 'LOW',
  MEDIUM = 'MEDIUM',
  HIGH = 'HIGH',
  CRITICAL = 'CRITICAL',
}

interface RouteError extends Error {
  operation: string
  routeInfo?: unknown
  originalError: unknown
  timestamp?: number
  /** Category and severity: "NETWORK_MEDIUM". */
  code?: string
}

const { LOG_PREFIX } = BUSINESS_LOAN_ROUTE_CONSTANTS
const MAX_HISTORY_SIZE = 100

const kind = (category: ErrorCategory, severity: ErrorSeverity, userMessage: string) => {
  const retryable = category !== ErrorCategory.VALIDATION
  return { category, severity, recoverable: retryable, retryable, userMessage }
}

/** No screen shows these messages. */
const RULES = [
  [/network|connection|fetch/i, kind(ErrorCategory.NETWORK, ErrorSeverity.MEDIUM, '网络连接异常，请检查网络后重试')],
  [/timeout/i, kind(ErrorCategory.TIMEOUT, ErrorSeverity.MEDIUM, '操作超时，请重试')],
  [/validation|invalid/i, kind(ErrorCategory.VALIDATION, ErrorSeverity.LOW, '参数验证失败，请检查输入')],
  [/bridge|native/i, kind(ErrorCategory.BRIDGE, ErrorSeverity.HIGH, '系统通信异常，请重试')],
] as const
const UNKNOWN = kind(ErrorCategory.UNKNOWN, ErrorSeverity.MEDIUM, '操作失败，请重试')

const messageOf = (error: unknown) => String((isRecord(error) && error.message) || error)

const classify = ({ originalError }: RouteError) =>
  RULES.find(([words]) => words.test(messageOf(originalError)))?.[1] ?? UNKNOWN

export const createLogMessage = (operation: string, details?: unknown) =>
  `${LOG_PREFIX}.${operation} >>>${details === undefined ? '' : ` ${JSON.stringify(details)}`}`

export const createErrorMessage = (operation: string, error: unknown) =>
  `${LOG_PREFIX}.${operation} error: ${messageOf(error)}`

export function createRouteError(operation: string, error: unknown, routeInfo?: unknown): RouteError {
  const text = isRecord(error) ? error.message || error.error || error.description || JSON.stringify(error) : error
  const message = `${LOG_PREFIX}.${operation} failed: ${String(text)}`
  return Object.assign(new Error(message), { operation, routeInfo, originalError: error })
}

export {
  debugLog as logDebugInfo,
  debugLog as logOperationError,
  debugLog as logOperationStart,
  debugLog as logOperationSuccess,
} from 'app/utils'

let errorHistory: RouteError[] = []

/** Classifies a failure, and records it for the statistics. */
export function handleRouteError(operation: string, error: unknown, routeInfo?: unknown): RouteError {
  const routeError = createRouteError(operation, error, routeInfo)
  const { category, severity } = classify(routeError)
  errorHistory = [...errorHistory, routeError].slice(-MAX_HISTORY_SIZE)
  return Object.assign(routeError, { timestamp: Date.now(), code: `${category}_${severity}` })
}

export const isErrorRetryable = (error: RouteError) => classify(error).retryable

export const getUserErrorMessage = (error: RouteError) => classify(error).userMessage

export function createRecoveryStrategy(error: RouteError) {
  const { retryable, recoverable, userMessage } = classify(error)
  return { shouldRetry: retryable, fallbackAction: recoverable ? 'fallback' : 'abort', userMessage }
}

export function getErrorStats() {
  const kinds = errorHistory.map(classify)
  const countBy = (field: 'category' | 'severity', values: string[]) =>
    Object.fromEntries(values.map(value => [value, kinds.filter(found => found[field] === value).length]))
  return {
    totalErrors: errorHistory.length,
    errorsByCategory: countBy('category', Object.values(ErrorCategory)),
    errorsBySeverity: countBy('severity', Object.values(ErrorSeverity)),
    recentErrors: errorHistory.slice(-10),
  }
}

export function resetErrorHistory() {
  errorHistory = []
}
