/*
 * Builds the analytics records of the landing, pre-limit, FAQ and returned-reasons pages once,
 * when the module loads, and offers ready senders for the credit landing's events. A sender copies
 * a shared record, lays its own version or status over the copy and passes it to the standard
 * tracking functions, which add the screen name, time and element name.
 */
import { trackingRecord, trackStandardButtonClick, trackStandardPageShow } from './tracking'

const creditLanding = (eventName: string) => trackingRecord(eventName, 'BusinessLoanCreditLandingPage', { status: '' })
export const BusinessLoanCreditLandingPageShow = creditLanding('BusinessLoanCreditLandingPageShow')
export const BusinessLoanCreditLandingPageClick = creditLanding('BusinessLoanCreditLandingPageClick')
export const BusinessLoanCreditLandingPageButtonType = {
  APPLY_NOW: 'ApplyNow',
  REVIEW: 'Review',
  RESUBMIT: 'Resubmit',
  FAQ: 'FAQ',
  CHECK_MY_LIMIT: 'CheckMyLimit',
} as const

/**
 * These agent fields replace the standard ones, since a record's own fields are spread after them:
 * a pre-limit click says ApplyForPreCredit, while the FAQ record, which sets none, goes out with
 * IncreaseAmount.
 */
const preLimit = (eventName: string) =>
  trackingRecord(eventName, 'BusinessLoanPreLimitPage', {
    agentModuleName: 'BusinessLoanPreLimitPage',
    agentModuleScenario: 'ApplyForPreCredit',
    agentModuleSource: 'Detail',
  })
export const BusinessLoanPreLimitPageShow = preLimit('BusinessLoanPreLimitPageShow')
export const BusinessLoanPreLimitPageClick = preLimit('BusinessLoanPreLimitPageClick')
export const BusinessLoanPreLimitPageButtonType = { GET_MY_LIMIT: 'GetMyLimit', I_WANT_MRORE: 'IWantMore' } as const

export const BusinessLoanFaqShow = trackingRecord('BusinessLoanFaqShow', 'BusinessLoanFaqPage')

const returned = (eventName: string) => trackingRecord(eventName, 'BusinessLoanReasonForReturnedPreviewPage')
export const BusinessLoanReasonForReturnedPreviewShow = returned('BusinessLoanReasonForReturnedPreviewShow')
export const BusinessLoanReasonForReturnedPreviewClick = returned('BusinessLoanReasonForReturnedPreviewClick')
export const BusinessLoanReasonForReturnedPreviewButtonType = { RESUBMIT: 'Resubmit', BACK: 'Back' } as const

const { APPLY_NOW, CHECK_MY_LIMIT, REVIEW, RESUBMIT, FAQ } = BusinessLoanCreditLandingPageButtonType

/**
 * `more` is spread last, so a given status replaces the empty one, and the shared record itself
 * stays unchanged.
 */
const click = (buttonType: string, elementName: string, more?: { version?: string; status?: string }) =>
  trackStandardButtonClick({ ...BusinessLoanCreditLandingPageClick, ...more }, buttonType, elementName)

const creditLandingSenders = {
  trackApplyClick: (version?: string) => click(APPLY_NOW, 'Apply_Button_Click', { version }),
  trackCheckLimitClick: (version?: string) => click(CHECK_MY_LIMIT, 'CheckMyLimit_Button_Click', { version }),
  // Passing the button type as element name sends "Review" instead of the default
  // "Review_Button_Click".
  trackReviewClick: () => click(REVIEW, REVIEW),
  trackResubmitClick: () => click(RESUBMIT, RESUBMIT),
  // Status 0 is sent as "0"; only a missing status becomes an empty string.
  trackFaqClick: (status?: number) => click(FAQ, FAQ, { status: String(status ?? '') }),
  trackPageShowWithStatus: (status?: number, version?: string) =>
    trackStandardPageShow({ ...BusinessLoanCreditLandingPageShow, status: String(status ?? ''), version }),
}

export const useBusinessLoanPreTracking = () => creditLandingSenders
