export { COMPONENT_DISPLAY_NAMES, PAGE_CONFIG, STYLE_CONFIG } from '../../form/purpose/constants'

/**
 * `as const` keeps the literal types, so a misspelt event or route name fails to compile.
 */
export const API_CONFIG = {
  ROUTES: { SAVE_LOAN_INTENTION: 'saveLoanIntention', ROUTE_CONFIRM: 'routeConfirm' },
  EVENTS: { ENTER: 'ENTER', NEXT: 'NEXT' },
  ROUTER_NAMES: { LOAN_EXPECTATION: 'LoanExpectation' },
} as const

/**
 * No list has the index -1, so 0 remains a real choice.
 */
export const DEFAULT_VALUES = {
  SELECTED_INDEX: -1,
  LOAN_AMOUNT: null,
  LOAN_USAGE: null,
  BUTTON_DISABLED: false,
} as const

/**
 * `loanUsage` is required too, but has no flag among `ERROR_STATES`.
 */
export const VALIDATION_RULES = {
  REQUIRED_FIELDS: ['loanAmountIndex', 'selectFrequencyIndex', 'selectLoanTermIndex', 'loanUsage'],
  ERROR_STATES: {
    LOAN_AMOUNT: 'showLoanAmountErrorHint',
    FREQUENCY: 'showFrequencyErrorHint',
    LOAN_TERM: 'showLoanTermErrorHint',
  },
} as const
