/*
 * Builds the analytics calls for the loan-preference form and the steps sheet from four fixed
 * event records. Show calls send a record as it is, while click calls add the type of the button.
 * The hook hands out one shared object and holds no state, so the calls can be used in any order.
 */
import { trackingRecord, trackStandardButtonClick, trackStandardPageShow } from '../../shared/tracking'

/**
 * These values are sent with the click events, so changing one changes what is reported.
 */
export const IntentionChoicePageButtonType = { NEXT: 'Next', QUIT: 'Quit' } as const
export const PreparationPageButtonType = { QUIT: 'Quit', CONFIRM: 'Confirm' } as const

const INTENTION_SHOW = trackingRecord('BusinessLoanCreditIncreaseLimitIntentionChoiceShow', 'IntentionChoicePage')
const INTENTION_CLICK = trackingRecord('BusinessLoanCreditIncreaseLimitIntentionChoiceClick', 'IntentionChoicePage')
const PREPARATION_SHOW = trackingRecord('BusinessLoanCreditIncreaseLimitPreparationShow', 'PreparationModal')
const PREPARATION_CLICK = trackingRecord('BusinessLoanCreditIncreaseLimitPreparationClick', 'PreparationPage')

const trackIntentionChoiceClick = (buttonType: string) => trackStandardButtonClick(INTENTION_CLICK, buttonType)
const trackPreparationClick = (buttonType: string) => trackStandardButtonClick(PREPARATION_CLICK, buttonType)

/**
 * Created once with the module, so the hook returns the same object on each render and its
 * functions are stable as effect dependencies.
 */
const PREPARATION_TRACKING = {
  trackIntentionChoiceClick,
  trackPreparationClick,
  trackIntentionChoicePageShow: () => trackStandardPageShow(INTENTION_SHOW),
  trackPreparationModalShow: () => trackStandardPageShow(PREPARATION_SHOW),
  trackIntentionChoiceNextClick: () => trackIntentionChoiceClick(IntentionChoicePageButtonType.NEXT),
  trackIntentionChoiceQuitClick: () => trackIntentionChoiceClick(IntentionChoicePageButtonType.QUIT),
  trackQuitClick: () => trackPreparationClick(PreparationPageButtonType.QUIT),
  trackConfirmClick: () => trackPreparationClick(PreparationPageButtonType.CONFIRM),
  // Sends the same record and button type as `trackQuitClick`. The third argument is what tells
  // the two apart.
  trackModalCloseClick: () =>
    trackStandardButtonClick(PREPARATION_CLICK, PreparationPageButtonType.QUIT, 'Modal_Close_Button_Click'),
}

/** The analytics of the loan-preference form and of the steps sheet. */
export const useBusinessLoanPreparationTracking = () => PREPARATION_TRACKING

export default useBusinessLoanPreparationTracking
