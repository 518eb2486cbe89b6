/*
 * Builds the button handlers of the limit landing from values its caller passes in, without
 * reading a store. The handlers record a tracking click and then act: the main one through
 * useLandingStart, the record one by navigation, and back through the caller's leave. The status
 * that steers the main button is taken from the mid section at render, so the caller must
 * re-render with new data.
 */
import type { Navigation } from 'app/bridge'
import { isFastClick } from 'app/utils'
import type { PreferenceParams } from '../../form/preference/model'
import { CHANNEL_ENUM } from '../../shared/channels'
import { shouldNavigateToResubmit, shouldNavigateToReview } from '../../shared/status'
import { trackingRecord, trackStandardButtonClick } from '../../shared/tracking'
import { useLandingStart } from '../start/useLandingStart'
import { BUSINESS_LOAN_CREDIT_LIMIT_RECORD_DEFAULTS, type CreditHome } from './model'

export const LANDING_SHOW = trackingRecord('BusinessLoanCreditIncreaseLimitLandingPageShow', 'LandingPage')
const LANDING_CLICK = trackingRecord('BusinessLoanCreditIncreaseLimitLandingPageClick', 'BusinessLoanCreditLimit')
const INTENTION_CLICK = trackingRecord('BusinessLoanCreditIncreaseLimitIntentionChoiceClick', 'BusinessLoanCreditLimit')

/**
 * additionalParams go in first, so they can add fields but not replace the fixed ones. An empty
 * channelEnum counts as absent.
 */
interface PurposeOptions {
  channelEnum?: string
  additionalParams?: PreferenceParams
}

/** Opens the loan-preference page for a higher limit. */
export const navigateToIncreaseLoanPurpose = (
  navigation: Navigation,
  { channelEnum, additionalParams }: PurposeOptions = {},
) =>
  navigation.navigate('IncreaseLoanPurpose', {
    ...additionalParams,
    channelEnum: channelEnum || CHANNEL_ENUM.INCREASE_AMOUNT,
    scenarioId: 'increase',
    from: 'BusinessLoanPre',
    source: 'increase',
    isCredit: false,
    businessType: 'LIMIT_INCREASE',
    flowType: 'LIMIT_ADJUSTMENT',
  })

interface Landing extends Pick<CreditHome, 'applyInfo' | 'midSection'> {
  navigation: Navigation
  /**
   * Called after the Quit click has been recorded. Its result is ignored, so it must deal with its
   * own failures.
   */
  leave: () => unknown
}

/** The main button opens the result of a running request, or checks and then opens the loan-preference page. */
export function useLimitActions({ navigation, applyInfo, midSection, leave }: Landing) {
  const start = useLandingStart({
    navigation,
    channelEnum: CHANNEL_ENUM.INCREASE_AMOUNT,
    fromPage: 'BusinessLoanCreditLimit',
    // Takes nothing from the start hook: the preference page gets only the fixed parameters.
    follow: () => navigateToIncreaseLoanPurpose(navigation),
  })
  // Undefined while the section has not loaded.
  const status = midSection?.businessLoanStatus
  return {
    isProcessing: start.isRunning,
    // Hands back the result of press, so a caller can wait for it.
    handleCreditLimit: () => {
      trackStandardButtonClick(INTENTION_CLICK, 'Next')
      return start.press(applyInfo, shouldNavigateToReview(status) || shouldNavigateToResubmit(status))
    },
    handleBack: () => {
      trackStandardButtonClick(INTENTION_CLICK, 'Quit')
      leave()
    },
    handleShowRecord: () => {
      // Stops a double tap before it is recorded or opens the page twice.
      if (isFastClick()) return
      trackStandardButtonClick(LANDING_CLICK, 'ViewIncreaseRecord')
      navigation.navigate('BusinessLoanCreditLimitRecord', BUSINESS_LOAN_CREDIT_LIMIT_RECORD_DEFAULTS)
    },
    // Records the tap and does nothing else.
    handleCustomerService: () => trackStandardButtonClick(LANDING_CLICK, 'CustomerService'),
  }
}
