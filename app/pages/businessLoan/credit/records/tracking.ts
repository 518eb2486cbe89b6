/*
 * Builds and sends the analytics events of the record list. The page's three trackers name the
 * event and its fields, two helpers add the standard fields for a page view or a click, and `send`
 * drops the blank ones and passes the rest to the native bridge.
 */
import RNBridge from 'app/bridge'
import { filled } from '../../creditUse/readers'
import { quietly } from '../../shared/quietly'

// The list has its own analytics: its events have other fields than those of the rest of the business loan.

type TrackingRecord = Record<string, string | number | undefined> & { eventName?: string }

/** Left out when they are blank. */
const OPTIONAL_FIELDS = [
  'businessParentPage',
  'businessAppSource',
  'businessModuleName',
  'businessElementName',
  'event_type',
  'screen_name',
  'element_name',
  'button_type',
  'business_module',
  'business_source',
  'applyId',
  'applyStatus',
]

/**
 * Both helpers spread these before the caller's record, so a field in the record wins.
 */
const STANDARD = {
  screen_name: 'BusinessLoan_CreditLimitRecord_Page',
  business_module: 'BusinessLoan',
  business_source: 'businessLoan',
}

function send(record: TrackingRecord) {
  const { eventName, businessPage = '' } = record
  const now = String(Date.now())
  // Values are sent as text: a status of 2 goes out as "2". A field that is not in the list above
  // is dropped.
  const optional = OPTIONAL_FIELDS.filter(name => filled(record[name])).map(name => [name, String(record[name])])
  const fixed = {
    type: 'track',
    businessPage: String(businessPage),
    businessDuration: now,
    timestamp: now,
    from: 'businessLoan',
  }
  // A record without an event name is not sent.
  if (eventName) quietly(() => RNBridge.logEvent(eventName, { ...fixed, ...Object.fromEntries(optional) }))
}

export const trackStandardPageShow = (record: TrackingRecord) =>
  send({ event_type: 'View_Event', ...STANDARD, ...record })

/**
 * The element name falls back to one made from the button type: "View" alone gives
 * "View_Button_Click", and with no type it is "Unknown_Button_Click".
 */
export const trackStandardButtonClick = (record: TrackingRecord, buttonType?: string, elementName?: string) =>
  send({
    event_type: 'Click_Event',
    ...STANDARD,
    element_name: elementName || `${buttonType || 'Unknown'}_Button_Click`,
    button_type: buttonType,
    ...record,
  })

const businessPage = 'BusinessLoanCreditLimitRecord'
const CLICK = { eventName: 'BusinessLoanCreditIncreaseLimitRecordClick', businessPage }

// "Limi" and the Chinese element names must stay: the analysts' reports use them.
const TRACKING = {
  trackPageShow: () => trackStandardPageShow({ eventName: 'BusinessLoanCreditIncreaseLimiRecordShow', businessPage }),
  trackRecordItemClick: (applyId: string, applyStatus?: number) =>
    trackStandardButtonClick({ ...CLICK, businessElementName: 'View', applyId, applyStatus }, 'View', '查看'),
  trackBackClick: () => trackStandardButtonClick({ ...CLICK, businessElementName: 'Quit' }, 'Quit', '退出'),
}

/**
 * One shared object, so its functions keep their identity between renders.
 */
export const useCreditLimitRecordTracking = () => TRACKING
