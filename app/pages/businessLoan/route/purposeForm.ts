import { useState } from 'react'
import { isNonBlank } from '../shared/texts'
import { COMMON_PAGE_TITLES } from './kit/presets'

export { LocationErrorType, useGetLocation } from './location'

const EXPECTED_LIMIT = 'Your expected credit limit'

/** The texts of the loan-preference form. */
export const PAGE_CONFIG = {
  TITLE: COMMON_PAGE_TITLES.INCREASE_CREDIT_LIMIT,
  SECTION_TITLE: EXPECTED_LIMIT,
  BUTTON_LABELS: { CONFIRM: 'Confirm' },
  FORM_SECTIONS: { LOAN_AMOUNT: EXPECTED_LIMIT, LOAN_PURPOSE: EXPECTED_LIMIT, LOAN_TERM: EXPECTED_LIMIT },
  PLACEHOLDERS: { LOAN_PURPOSE: 'Please select the loan purpose' },
  ERROR_MESSAGES: { REQUIRED_FIELD: 'Please select', LOAN_PURPOSE_REQUIRED: 'Please select usage' },
} as const

export const DEFAULT_VALUES = {
  /** Nothing is chosen. */
  SELECTED_INDEX: -1,
  LOAN_AMOUNT: undefined,
  LOAN_USAGE: undefined,
  BUTTON_DISABLED: false,
} as const

export const COMPONENT_DISPLAY_NAMES = {
  INCREASE_LOAN_PURPOSE: 'IncreaseLoanPurpose',
  INCREASE_LOAN_PURPOSE_CONTENT: 'IncreaseLoanPurposeContent',
  FORM_STATE_MANAGER: 'FormStateManager',
  NAVIGATION_MANAGER: 'NavigationManager',
  VALIDATION_MANAGER: 'ValidationManager',
} as const

export function useFormState<Form extends object>(initialState: Form) {
  const [formState, setFormState] = useState(initialState)
  return {
    formState,
    updateFormState: (change: Partial<Form>) => setFormState(current => ({ ...current, ...change })),
    resetFormState: () => setFormState(initialState),
  }
}

const NAVIGATION_MANAGER = { saveCacheInfo: async () => {} }

/** The form saves nothing when it is left. */
export const useNavigationManager = (_screen?: { navigation?: unknown; route?: unknown }) => NAVIGATION_MANAGER

function validateField(name: string, value: unknown) {
  if (name === 'loanUsage') return isNonBlank(value)
  return !['loanAmountIndex', 'selectLoanTermIndex'].includes(name) || value !== DEFAULT_VALUES.SELECTED_INDEX
}

function validateForm(form: { loanAmountIndex?: number; selectLoanTermIndex?: number; loanUsage?: string }) {
  const fields = ['loanAmountIndex', 'selectLoanTermIndex', 'loanUsage'] as const
  const errorFields = fields.filter(name => !validateField(name, form[name]))
  const errorState = {
    showLoanAmountErrorHint: errorFields.includes('loanAmountIndex'),
    showFrequencyErrorHint: false,
    showLoanTermErrorHint: errorFields.includes('selectLoanTermIndex'),
  }
  return { isValid: !errorFields.length, errorState, errorFields }
}

const VALIDATION_MANAGER = { validateForm, validateField }

export const useValidationManager = () => VALIDATION_MANAGER
