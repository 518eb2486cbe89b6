/**
 * Holds the texts, sizes and component names for the loan purpose form. `LoanPurposeForm` and
 * `SelectionSection` take their labels, messages and text sizes from here, and scale the numbers
 * with `px` themselves. `as const` keeps the literal types and makes the properties read-only for
 * the compiler, but freezes nothing at run time.
 */
export const PAGE_CONFIG = {
  TITLE: 'Apply Loan Amount',
  SECTION_TITLE: 'Loan Preference',
  BUTTON_LABELS: { CONFIRM: 'Confirm' },
  FORM_SECTIONS: {
    LOAN_AMOUNT: 'Requested Loan Amount',
    REPAYMENT_FREQUENCY: 'Requested Repayment Frequency',
    LOAN_TERM: 'Requested Loan Term',
    LOAN_PURPOSE: 'What is the purpose of your loan',
  },
  PLACEHOLDERS: { LOAN_PURPOSE: 'Please select the loan purpose' },
  ERROR_MESSAGES: { REQUIRED_FIELD: 'Please select', LOAN_PURPOSE_REQUIRED: 'Please select usage' },
} as const

/** Numbers are design units. */
export const STYLE_CONFIG = {
  GRID_ITEM: { HEIGHT: 40, BORDER_RADIUS: 'spacingX2', MARGIN_BOTTOM: 'spacingX2' },
  SPACING: { SECTION_MARGIN_TOP: 'spacingX8', GRID_MARGIN_TOP: 'spacingX6', INPUT_MARGIN_TOP: 'spacingX4' },
  TYPOGRAPHY: {
    SECTION_TITLE: { FONT_SIZE: 16, LINE_HEIGHT: 18 },
    FORM_LABEL: { FONT_SIZE: 12, LINE_HEIGHT: 14 },
    GRID_ITEM: { FONT_SIZE: 12, LINE_HEIGHT: 16 },
  },
  GRID: { COLUMNS: 2, ITEM_PADDING: 6 },
} as const

/**
 * Plain strings with no tie to the components: renaming a component does not change its entry
 * here.
 */
export const COMPONENT_DISPLAY_NAMES = {
  BUSINESS_LOAN_PURPOSE: 'BusinessLoanPurpose',
  FORM_STATE_MANAGER: 'FormStateManager',
  CACHE_MANAGER: 'CacheManager',
  NAVIGATION_MANAGER: 'NavigationManager',
  VALIDATION_MANAGER: 'ValidationManager',
  LOAN_PURPOSE_CONTENT: 'LoanPurposeContent',
  LOAN_PURPOSE_FORM: 'LoanPurposeForm',
  SELECTION_SECTION: 'SelectionSection',
  COMMON_LOAN_FORM: 'CommonLoanForm',
} as const
