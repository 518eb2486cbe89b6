/*
 * Keeps a form's values in React state and checks the loan amount, loan term and usage.
 * `updateFormState` merges edits into `formState`. `validateForm` asks `validateField` about each
 * checked field and turns the failures into hint flags and a list of field names. Both managers
 * are constants at module level, so their hooks return the same object on every render.
 */
import { useState } from 'react'
import { isNonBlank } from '../../shared/texts'

export { LocationErrorType, useGetLocation } from '../../route/location'

export const DEFAULT_VALUES = {
  /** Nothing is selected. */
  SELECTED_INDEX: -1,
  LOAN_AMOUNT: undefined,
  LOAN_USAGE: undefined,
  BUTTON_DISABLED: false,
} as const

export function useFormState<Form extends object>(initialState: Form) {
  const [formState, setFormState] = useState(initialState)
  return {
    formState,
    // Merging into `current` instead of `formState` keeps both changes when two updates come
    // before the next render.
    updateFormState: (change: Partial<Form>) => setFormState(current => ({ ...current, ...change })),
    resetFormState: () => setFormState(initialState),
  }
}

const NAVIGATION_MANAGER = { saveCacheInfo: async () => {} }

/** Leaving the form saves nothing. */
export const useNavigationManager = (_screen?: { navigation?: unknown; route?: unknown }) => NAVIGATION_MANAGER

function validateField(name: string, value: unknown) {
  if (name === 'loanUsage') return isNonBlank(value)
  // Index 0, the first option, passes and -1 fails. A name outside the list passes unchecked.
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
