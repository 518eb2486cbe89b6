/**
 * Holds the fixed texts and the component names of the loan-preference form, without any logic.
 * The section title and the three form sections share one caption, so changing it changes all
 * four.
 */
const EXPECTED_LIMIT = 'Your expected credit limit'

/** The texts of the loan-preference form. */
export const PAGE_CONFIG = {
  TITLE: 'Increase credit limit',
  SECTION_TITLE: EXPECTED_LIMIT,
  BUTTON_LABELS: { CONFIRM: 'Confirm' },
  FORM_SECTIONS: { LOAN_AMOUNT: EXPECTED_LIMIT, LOAN_PURPOSE: EXPECTED_LIMIT, LOAN_TERM: EXPECTED_LIMIT },
  PLACEHOLDERS: { LOAN_PURPOSE: 'Please select the loan purpose' },
  ERROR_MESSAGES: { REQUIRED_FIELD: 'Please select', LOAN_PURPOSE_REQUIRED: 'Please select usage' },
} as const

/**
 * `as const` keeps each name a literal type instead of a plain string.
 */
export const COMPONENT_DISPLAY_NAMES = {
  INCREASE_LOAN_PURPOSE: 'IncreaseLoanPurpose',
  INCREASE_LOAN_PURPOSE_CONTENT: 'IncreaseLoanPurposeContent',
  FORM_STATE_MANAGER: 'FormStateManager',
  NAVIGATION_MANAGER: 'NavigationManager',
  VALIDATION_MANAGER: 'ValidationManager',
} as const
