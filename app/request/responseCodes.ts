import { RESPONSE_CODE, staticFile } from 'app/constants'
import { failureOf, SignedOutError } from './failure'

/** The response code of success. */
export const REQ_SUCCESS = RESPONSE_CODE.SUCCESS

/** The host then asks the user the regulator's questions. */
export const REGULATOR_CODES = ['CFRONT_000019', 'CFRONT_000020']

/** The session has ended. */
export const SESSION_CODES = ['CFRONT_000002', 'CFRONT_000009']

const leftToHost = new WeakSet<object>()

/** Marks a refusal for which the host shows its own page. The partner bank may refuse with the same codes: no page opens. */
export const leaveToHost = (reply: object) => void leftToHost.add(reply)

/**
 * Whether the host has opened its own page for this failure: its sign-in, or the regulator's questions. Polling stops
 * then, or the page would open each time.
 */
export const isLeftToHost = (error: unknown) => error instanceof SignedOutError || leftToHost.has(error as object)

// UNCONFIRMED(back-end): that these codes mean "try again later", and that no other one does.
const BUSY_CODES = ['SYS_0500', 'VL000074', 'FX000005', 'FX000007', 'FX000008']

const NO_VERDICTS = [...REGULATOR_CODES, ...SESSION_CODES, ...BUSY_CODES]

/**
 * Whether the back-end has refused on purpose. Only then may a screen say "invalid", "failed" or "none": a lost reply, an
 * ended session and a busy service say nothing about what was asked.
 */
export function isVerdict(error: unknown) {
  const { respCode } = failureOf(error)
  return !!respCode && !NO_VERDICTS.includes(String(respCode))
}

/** The business-loan pages offer to skip the step. */
export const BUSINESS_LOAN_NODE_SKIP_CODE = '50100055'

export const CREDIT_APPLICATION_FAILED_CODE = '50100054'
export const CREDIT_EXPIRED_CODE = '50100059'
export const CREDIT_REASSESSMENT_NOT_ELIGIBLE_CODE = '50100060'
export const CREDIT_FROZEN_CODE = '50100061'
export const CREDIT_ALREADY_APPROVED_RESP_CODE = '50100062'
export const GUARANTOR_BVN_NOT_FOUND_CODE = '1003'

const APPLICATION_FAILED_CODES = [
  CREDIT_APPLICATION_FAILED_CODE,
  CREDIT_EXPIRED_CODE,
  CREDIT_REASSESSMENT_NOT_ELIGIBLE_CODE,
  CREDIT_FROZEN_CODE,
  GUARANTOR_BVN_NOT_FOUND_CODE,
]

/** Some services send their codes as numbers. */
type RespCode = string | number | null | undefined

/** Refusals that the "Application failed" dialog answers. */
export const isApplicationFailedRespCode = (code: RespCode) => APPLICATION_FAILED_CODES.includes(String(code))

export const isCreditReassessmentNotEligibleRespCode = (code: RespCode) =>
  String(code) === CREDIT_REASSESSMENT_NOT_ELIGIBLE_CODE

export const isCreditAlreadyApprovedRespCode = (code: RespCode) => String(code) === CREDIT_ALREADY_APPROVED_RESP_CODE

export const BORROW_CREDIT_EXPIRED_CODE = 'VB000129'
export const BORROW_CREDIT_FROZEN_CODE = 'VB000130'

const BORROW_CREDIT_STATUS_TITLES = new Map<unknown, string>([
  [BORROW_CREDIT_EXPIRED_CODE, 'Your credit has expired'],
  [BORROW_CREDIT_FROZEN_CODE, 'Your credit has been frozen'],
])

export const BORROW_CREDIT_STATUS_ERROR_ICON_URL = staticFile('loan/credit-status-error.png')

export const isBorrowCreditStatusError = (code: RespCode) => BORROW_CREDIT_STATUS_TITLES.has(code)

export const getBorrowCreditStatusErrorTitle = (code: RespCode) => BORROW_CREDIT_STATUS_TITLES.get(code)

/** Refusals that the request layer keeps quiet about: the screens show dialogs of their own. */
export const isAnsweredByScreens = (code: RespCode) =>
  code === BUSINESS_LOAN_NODE_SKIP_CODE ||
  isApplicationFailedRespCode(code) ||
  isCreditAlreadyApprovedRespCode(code) ||
  isBorrowCreditStatusError(code)

/** What the borrow page's credit-status dialog shows for a refused reply; null when it is about something else. */
export function getBorrowCreditStatusErrorDialogParams(reply: unknown) {
  const { respCode, respMsg } = failureOf(reply)
  const title = getBorrowCreditStatusErrorTitle(respCode)
  return respCode && title ? { title, content: respMsg || '', respCode } : null
}
