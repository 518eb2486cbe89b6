/*
 * Turns a failed call into what the merchant sees and tells the caller whether its flow can
 * continue. `handleBusinessLoanError` is the centre: it reads the code with `failureOf`, tries the
 * special cases first, then sorts the rest by `ErrorType`, which decides between a dialog and the
 * fallback. A failure is marked as told once a dialog is shown for it here, so that the general
 * dialog does not appear twice for the same error. The handlers at the end are thin wrappers
 * around it, except the one for navigation, which ignores the error and has options of its own.
 */
import type { Navigation } from 'app/bridge'
import { failureOf, isUntold, markTold } from 'app/request'
import {
  BUSINESS_LOAN_NODE_SKIP_CODE,
  CREDIT_ALREADY_APPROVED_RESP_CODE,
  CREDIT_APPLICATION_FAILED_CODE,
  CREDIT_EXPIRED_CODE,
  CREDIT_FROZEN_CODE,
  CREDIT_REASSESSMENT_NOT_ELIGIBLE_CODE,
  GUARANTOR_BVN_NOT_FOUND_CODE,
  isApplicationFailedRespCode,
} from 'app/request/responseCodes'
import { Modal } from 'design-kit'
import { Alert } from 'react-native'
import { handleApplicationFailedApiError, showApplicationFailedModal } from './dialogs'
import { behindHostLoader } from './host'

export const ERROR_CODES = {
  NETWORK_ERROR: 'FX000007',
  TIMEOUT_ERROR: 'FX000008',
  UNAUTHORIZED: 'FX000001',
  FORBIDDEN: 'FX000003',
  NOT_FOUND: 'FX000004',
  SERVER_ERROR: 'FX000005',
  BUSINESS_LOAN_CREDIT_APPLY_FX000007: CREDIT_APPLICATION_FAILED_CODE,
  CREDIT_VALIDITY_APPLICATION_FAILED: CREDIT_EXPIRED_CODE,
  CREDIT_FROZEN_APPLICATION_FAILED: CREDIT_FROZEN_CODE,
  CREDIT_REASSESSMENT_NOT_ELIGIBLE: CREDIT_REASSESSMENT_NOT_ELIGIBLE_CODE,
  CREDIT_ALREADY_APPROVED: CREDIT_ALREADY_APPROVED_RESP_CODE,
  GUARANTOR_BVN_INFO_NOT_FOUND: GUARANTOR_BVN_NOT_FOUND_CODE,
  NODE_CONFIRM_SKIP_ERROR: BUSINESS_LOAN_NODE_SKIP_CODE,
} as const

/**
 * Decides the default message and, in `handleBusinessLoanError`, also the fallback and the
 * returned value.
 */
export enum ErrorType {
  NETWORK = 'NETWORK',
  BUSINESS = 'BUSINESS',
  VALIDATION = 'VALIDATION',
  SYSTEM = 'SYSTEM',
}

/**
 * A code that is not listed, such as FX000005, falls to `SYSTEM` unless
 * `isApplicationFailedRespCode` accepts it.
 */
const TYPE_BY_CODE = new Map<unknown, ErrorType>([
  [ERROR_CODES.NETWORK_ERROR, ErrorType.NETWORK],
  [ERROR_CODES.TIMEOUT_ERROR, ErrorType.NETWORK],
  [ERROR_CODES.UNAUTHORIZED, ErrorType.BUSINESS],
  [ERROR_CODES.FORBIDDEN, ErrorType.BUSINESS],
  [ERROR_CODES.NOT_FOUND, ErrorType.VALIDATION],
])

export const getErrorType = (respCode?: string) =>
  isApplicationFailedRespCode(respCode) ? ErrorType.NETWORK : (TYPE_BY_CODE.get(respCode) ?? ErrorType.SYSTEM)

/**
 * Typed by `ErrorType`, so a new type without a message does not compile.
 */
const MESSAGES: Record<ErrorType, string> = {
  NETWORK: 'Network connection failed. Please check your internet connection and try again.',
  BUSINESS: 'You do not have permission to perform this operation.',
  VALIDATION: 'The requested resource was not found.',
  SYSTEM: 'System error occurred. Please try again later.',
}

/**
 * The back-end's own message wins; an empty one counts as missing.
 */
export function getUserFriendlyMessage(error: unknown) {
  const { respCode, respMsg } = failureOf(error)
  return respMsg || MESSAGES[getErrorType(respCode)]
}

/** The back-end's message of a failure, or else the message of the thrown error, or else `fallback`. */
export function failureText(error: unknown, fallback: string) {
  const { respMsg, message } = failureOf(error) as { respMsg?: string; message?: string }
  return respMsg || message || fallback
}

/**
 * More than a text: a dialog with exactly this title is shown as the application-failed one, so
 * both uses must keep sharing this constant.
 */
const APPLICATION_FAILED = 'Application failed'

export interface BusinessLoanDialogPresentation {
  title: string
  useApplicationFailedModal: boolean
}

export const buildBusinessLoanDialogPresentation = (title: string): BusinessLoanDialogPresentation => ({
  title,
  useApplicationFailedModal: title === APPLICATION_FAILED,
})

/**
 * A given title beats the code. FX000007 alone yields "Application failed" and its dialog, but
 * with the title "Oops" it yields a plain alert; FX000003 alone yields "Request failed".
 */
export function resolveBusinessLoanDialogPresentation(respCode?: string, title?: string) {
  const hasFailed = isApplicationFailedRespCode(respCode) || respCode === ERROR_CODES.NETWORK_ERROR
  return buildBusinessLoanDialogPresentation(title || (hasFailed ? APPLICATION_FAILED : 'Request failed'))
}

export interface BusinessLoanErrorOptions {
  /** If false, the only possible dialog is the one that offers to skip a node. */
  showModal?: boolean
  /**
   * Applies to the general dialogs only, not to the skip alert or to application-failed codes
   * handled by `handleApplicationFailedApiError`.
   */
  modalOkText?: string
  /** Called for failures without a dialog: unknown codes, and lost replies. */
  fallbackAction?: () => void
  /**
   * May return a promise; the host's loader stays until it settles.
   */
  onSkip?: () => unknown
  /** With `navigation`, decides where the merchant goes after "Application failed". */
  applicationFailedContext?: string
  navigation?: Navigation
  /**
   * Passed on only for application-failed codes that are shown with a dialog.
   */
  onApplicationFailedModalActive?: (active: boolean) => void
  /** What has failed, for developers. */
  context?: string
}

function offerSkip(message: string | undefined, onSkip?: () => unknown) {
  const skip = () => {
    // A rejection is dropped here, so an `onSkip` that wants to tell the merchant about it has to
    // do so itself.
    if (onSkip) behindHostLoader(onSkip).catch(() => {})
  }
  Alert.alert('', message || 'An error occurred. Please try again.', [{ text: 'Skip', onPress: skip }], {
    cancelable: false,
  })
}

/** Shows the dialog for a failed call, or calls the fallback. Returns false if the flow cannot continue. */
export function handleBusinessLoanError(error: unknown, options: BusinessLoanErrorOptions = {}, title?: string) {
  const { showModal = true, modalOkText = 'Confirm', applicationFailedContext = 'preCheck', navigation } = options
  const { respCode, respMsg } = failureOf(error)

  // With `showModal` false, such a code falls through to the type check, counts as `NETWORK` and
  // returns false without a dialog.
  if (showModal && isApplicationFailedRespCode(respCode)) {
    handleApplicationFailedApiError(error, {
      context: applicationFailedContext,
      navigation,
      onModalActive: options.onApplicationFailedModalActive,
    })
    return false
  }
  // Has to come before the type check: `TYPE_BY_CODE` has no entry for this code, so it could end
  // in the fallback without the offer to skip.
  if (respCode === ERROR_CODES.NODE_CONFIRM_SKIP_ERROR) {
    markTold(error)
    offerSkip(respMsg, options.onSkip)
    return false
  }

  const type = getErrorType(respCode)
  // The error is not marked as told here, since nothing was shown. FX000005, for example, runs the
  // fallback and returns true.
  if (type === ErrorType.SYSTEM) {
    options.fallbackAction?.()
    return true
  }
  // An error that was already told gets no second dialog, but the returned value stays the same.
  if (showModal && isUntold(error)) {
    markTold(error)
    const content = getUserFriendlyMessage(error)
    const dialog = resolveBusinessLoanDialogPresentation(respCode, title)
    if (dialog.useApplicationFailedModal) showApplicationFailedModal(content, modalOkText)
    else Modal.alert({ title: dialog.title, content, okText: modalOkText })
  }
  // True for FX000004, false for network and permission failures, whether or not a dialog was
  // shown.
  return type === ErrorType.VALIDATION
}

/**
 * The fixed context is spread last, so it replaces a `context` in the options.
 */
export const createErrorHandler =
  (context: string) =>
  (error: unknown, options: BusinessLoanErrorOptions = {}, title?: string) =>
    handleBusinessLoanError(error, { ...options, context }, title)

/**
 * The default title makes general failures use the application-failed dialog too: FX000003 would
 * otherwise get a plain alert.
 */
export const handleApplicationFailedError = (
  error: unknown,
  options: BusinessLoanErrorOptions = {},
  title = APPLICATION_FAILED,
) => handleBusinessLoanError(error, options, title)

export interface NavigationErrorOptions {
  platform: string
  showErrorDialog?: boolean
  errorTitle?: string
  errorMessage?: string
  /**
   * Takes precedence over `fallbackAction` when the merchant confirms the dialog.
   */
  retryAction?: () => void
  fallbackAction?: () => void
}

/** Reports that the host's business-loan flow could not be opened. */
export function handleNavigationError(
  _error: unknown,
  {
    platform,
    showErrorDialog = true,
    errorTitle = 'Navigation Error',
    errorMessage = `Failed to navigate to business loan on ${platform}. Please try again.`,
    retryAction,
    fallbackAction,
  }: NavigationErrorOptions,
) {
  // Runs on "Confirm". Without a dialog nobody asks for a retry, so only `fallbackAction` is
  // called then.
  const onPress = () => void (retryAction ?? fallbackAction)?.()
  if (showErrorDialog) Modal.alert({ title: errorTitle, content: errorMessage, okText: 'Confirm', onPress })
  else fallbackAction?.()
}

/**
 * The first four differ only in the context they attach.
 */
export const ErrorHandlers = {
  preVerify: createErrorHandler('Pre-verify Request'),
  queryProgress: createErrorHandler('Query Progress Page Info'),
  newInterface: createErrorHandler('New Business Loan Interface'),
  general: createErrorHandler('General Business Loan Operation'),
  navigation: handleNavigationError,
  applicationFailed: handleApplicationFailedError,
}
