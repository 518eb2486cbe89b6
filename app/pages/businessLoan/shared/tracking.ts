import RNBridge from 'app/bridge'

type Fields = Record<string, string | number | undefined>

/** The analytics fields of a page view, or of a group of clicks. Any other fields are sent unchanged. */
export interface BusinessLoanTrackingRecord extends Fields {
  eventName: string
  businessPage?: string
  /** A time stamp in ms, the same during a whole run. Only when a page is left is it a duration. */
  businessDuration?: number
  businessAppSource?: string
  businessModuleName?: string
  businessElementName?: string
  agentModuleName?: string
  agentModuleScenario?: string
  agentModuleSource?: string
}

const BUILT_AT = Date.now()

/** Every table of business-loan events is built with this. */
export const trackingRecord = (eventName: string, businessPage: string, more?: Fields): BusinessLoanTrackingRecord => ({
  type: 'track',
  eventName,
  businessParentPage: '',
  businessPage,
  businessDuration: BUILT_AT,
  businessAppSource: '',
  businessModuleName: '',
  businessElementName: '',
  ...more,
  from: 'businessLoan',
})

const SCREEN_NAME_BY_EVENT: Record<string, string> = {
  BusinessLoanCreditLandingPageShow: 'BusinessLoanCreditLandingPage',
  BusinessLoanCreditLandingPageClick: 'BusinessLoanCreditLandingPage',
  BusinessLoanPreLimitPageShow: 'BusinessLoanPreLimitPage',
  BusinessLoanPreLimitPageClick: 'BusinessLoanPreLimitPage',
  BusinessLoanReasonForReturnedPreviewShow: 'BusinessLoanReasonForReturnedPreview',
  BusinessLoanReasonForReturnedPreviewClick: 'BusinessLoanReasonForReturnedPreview',
  BusinessLoanBankStmtShow: 'BusinessLoanBankStatementBoostLanding',
  BusinessLoanBankStmtClick: 'BusinessLoanBankStatementBoostLanding',
  BusinessLoanBankStmRsShow: 'BusinessLoanBankStatementResultDetail',
  BusinessLoanBankStmRsClick: 'BusinessLoanBankStatementResultDetail',
}

/** Pages whose name is also their screen name. */
const SCREEN_NAME_BY_PAGE = new Set([
  'BusinessLoanCreditLandingPage',
  'BusinessLoanPreLimitPage',
  'BusinessLoanFaqPage',
  'BusinessLoanReasonForReturnedPreviewPage',
  'BusinessInformationEditFirstPage',
  'BusinessInformationEditSecondPage',
])

const getStandardScreenName = (eventName: string, businessPage = '') =>
  SCREEN_NAME_BY_EVENT[eventName] ?? (SCREEN_NAME_BY_PAGE.has(businessPage) ? businessPage : 'BusinessLoanUnknownPage')

export function trackEvent(record: BusinessLoanTrackingRecord) {
  try {
    RNBridge.logEvent(record.eventName, {
      ...record,
      businessDuration: record.businessDuration ?? Date.now(),
      businessAppSource: record.businessAppSource ?? '',
    })
  } catch {
    // Analytics must never interrupt a screen.
  }
}

const standardFields = ({ eventName, businessPage }: BusinessLoanTrackingRecord) => ({
  screen_name: getStandardScreenName(eventName, businessPage),
  timestamp: Date.now(),
  business_module: 'BusinessLoan',
  business_source: 'businessLoan',
  agentModuleName: 'BusinessLoanCreditIncreaseLimit',
  agentModuleScenario: 'IncreaseAmount',
  agentModuleSource: 'Detail',
})

/** The record's own fields take precedence over the standard ones, even if they are empty. */
export function trackStandardPageShow(record?: BusinessLoanTrackingRecord) {
  if (record?.eventName) trackEvent({ event_type: 'View_Event', ...standardFields(record), ...record })
}

/** `elementName` is "<buttonType>_Button_Click" by default. */
export function trackStandardButtonClick(
  record?: BusinessLoanTrackingRecord,
  buttonType?: string,
  elementName?: string,
) {
  if (!record?.eventName) return
  trackEvent({
    event_type: 'Click_Event',
    ...standardFields(record),
    element_name: elementName || `${buttonType || 'Unknown'}_Button_Click`,
    button_type: buttonType,
    agentElementName: '',
    agentButtonOrder: '1',
    ...record,
    ...(buttonType && { businessElementName: buttonType, agentElementName: buttonType, buttonType }),
  })
}
