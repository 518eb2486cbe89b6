export { COMPONENT_DISPLAY_NAMES, PAGE_CONFIG, STYLE_CONFIG } from '../../form/purpose/constants'

export const API_CONFIG = {
  ROUTES: { SAVE_LOAN_INTENTION: 'saveLoanIntention', ROUTE_CONFIRM: 'routeConfirm' },
  EVENTS: { ENTER: 'ENTER', NEXT: 'NEXT' },
  ROUTER_NAMES: { LOAN_EXPECTATION: 'LoanExpectation' },
} as const

export const DEFAULT_VALUES = {
  SELECTED_INDEX: -1,
  LOAN_AMOUNT: null,
  LOAN_USAGE: null,
  BUTTON_DISABLED: false,
} as const

/** The fields of the saved intention. */
export const FORM_FIELDS = {
  LOAN_AMOUNT: 'loanAmount',
  LOAN_INTENTION: 'loanIntention',
  REPAYMENT_FREQUENCY: 'repaymentFrequency',
  LOAN_PERIOD: 'loanPeriod',
} as const

export const VALIDATION_RULES = {
  REQUIRED_FIELDS: ['loanAmountIndex', 'selectFrequencyIndex', 'selectLoanTermIndex', 'loanUsage'],
  ERROR_STATES: {
    LOAN_AMOUNT: 'showLoanAmountErrorHint',
    FREQUENCY: 'showFrequencyErrorHint',
    LOAN_TERM: 'showLoanTermErrorHint',
  },
} as const

/** How a draft of this form is stored. This page keeps none. */
export const CACHE_CONFIG = {
  KEY_PREFIX: 'business_expectation_cache_',
  STORAGE_KEYS: {
    LOAN_AMOUNT: 'loanAmount',
    LOAN_AMOUNT_INDEX: 'loanAmountIndex',
    FREQUENCY_INDEX: 'selectFrequencyIndex',
    LOAN_TERM_INDEX: 'selectLoanTermIndex',
    LOAN_USAGE: 'loanUsage',
    LOAN_USAGE_INDEX: 'loanUsageIndex',
  },
} as const
