/*
 * Reports what the user sees and presses on the form, in two independent streams. Fixed records go
 * straight to the bridge's event log, while node events carry the name of the current step and the
 * caller's context. The hook sends the fixed page views by itself when the step changes;
 * everything else waits for a call to one of the returned functions.
 */
import RNBridge from 'app/bridge'
import { useEffect } from 'react'
import { getChannelEnumFromStore, getScenario, getTrackingScenarioFromStore } from '../../route'
import { type NodeTrackingContext, trackNodeClick, trackNodeShow } from '../../route/tracking'
import { CHANNEL_ENUM } from '../../shared/channels'
import { type BusinessLoanTrackingRecord, trackingRecord } from '../../shared/tracking'
import { STEP_CONFIG, TRACKED_NODE } from '../constants'

const FIRST_PAGE = 'BusinessInformationEditFirstPage'
const SECOND_PAGE = 'BusinessInformationEditSecondPage'

export const BusinessInfoStep1PageShow = trackingRecord('BusinessInformationEditFirstPageShow', FIRST_PAGE)
export const BusinessInfoStep2PageShow = trackingRecord('BusinessInformationEditSecondPageShow', SECOND_PAGE)
export const BusinessInformationEditFirstPageClick = trackingRecord(
  'BusinessInformationEditFirstPageClick',
  FIRST_PAGE,
  { businessElementName: 'NextButton' },
)
export const BusinessInformationEditSecondPageClick = trackingRecord(
  'BusinessInformationEditSecondPageClick',
  SECOND_PAGE,
  { businessElementName: 'SubmitButton' },
)

/**
 * Takes `from` out of every event. The module name is sent only together with an element name, so
 * a page view without an element carries neither.
 */
function send(record: BusinessLoanTrackingRecord) {
  const { eventName, from: _from, businessModuleName, businessElementName, ...page } = record
  RNBridge.logEvent(eventName, businessElementName ? { ...page, businessModuleName, businessElementName } : page)
}

/**
 * Indexed by the step, so the order must match the step numbers. Step 1 gives "Address"; a number
 * past the end falls back to the first name.
 */
const STEP_NAMES = ['BasicInformation', 'Address', 'DescriptionInformation']

/** Decided by the channel of the running application, unless that is a pre-approved offer. */
export function getUnifiedScenario(routeScenario?: string) {
  // Without a channel, or for a pre-approved offer, the route's scenario is used, and getScenario
  // only if that is missing or empty.
  const channel = getChannelEnumFromStore()
  if (channel && channel !== CHANNEL_ENUM.PRE_CREDIT) return getTrackingScenarioFromStore()
  return routeScenario || getScenario()
}

interface TrackingOptions {
  currentStep?: number
  isAddCreditCAC?: boolean
  isAddCreditPDF?: boolean
  /** Ignored. */
  isStep2Only?: boolean
  nodeModuleParameter?: NodeTrackingContext
}

/** Also reports the page views of the first and the last step. */
export function useBusinessInfoTracking(options: TrackingOptions = {}) {
  const { currentStep = 0, isAddCreditCAC, isAddCreditPDF, nodeModuleParameter } = options
  const stepName = STEP_NAMES[currentStep] ?? STEP_NAMES[0]

  // The contact step has no page view of this kind. Returning to the first or last step sends its
  // view again.
  useEffect(() => {
    if (isAddCreditCAC || isAddCreditPDF) return
    if (currentStep === STEP_CONFIG.BASIC_INFO) send(BusinessInfoStep1PageShow)
    if (currentStep === STEP_CONFIG.DESCRIPTION_INFO) send(BusinessInfoStep2PageShow)
  }, [currentStep, isAddCreditCAC, isAddCreditPDF])

  return {
    trackNextButtonClick: () => send(BusinessInformationEditFirstPageClick),
    trackSubmitButtonClick: () => send(BusinessInformationEditSecondPageClick),
    trackPageShow: () => trackNodeShow(TRACKED_NODE, nodeModuleParameter, stepName),
    trackButtonClick: (buttonOrder: string, elementName: string) =>
      trackNodeClick(TRACKED_NODE, buttonOrder, elementName, nodeModuleParameter, stepName),
    trackNodeShow,
    trackNodeClick,
  }
}
