/*
 * Splits a loan purpose form into hooks for tracking, state, validation, navigation and server
 * calls, which a page wires together. useFormState owns the answers, the hint flags and the button
 * flag; its setErrorHint goes to useValidationManager and its setBtnDisable to useApiManager. A
 * save stores the answers under the host's loader, confirms the route and then calls the
 * navigateToNext it was given, which useNavigationManager supplies. Saving does not validate, so
 * the caller runs validateForm first.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useVersion } from 'app/components/brand'
import { LOAN_PRODUCT } from 'app/constants'
import { routeConfirm } from 'app/pages/loan/api/applicationService'
import { saveBusinessIntention } from 'app/pages/loan/api/businessIntentionService'
import { toastFailure } from 'app/request'
import { isIOS, useIsOpen } from 'app/utils'
import { Toast } from 'design-kit'
import { useRef, useState } from 'react'
import { navigatePre, smartNavigateNext } from '../../../loan/credit/route/host'
import type { SelectionInputHandle } from '../../form/pickers/SelectionInput'
import type { LoanPurposeErrors, LoanPurposeState } from '../../form/purpose'
import { behindHostLoader } from '../../shared/host'
import { trackingRecord, trackStandardButtonClick, trackStandardPageShow } from '../../shared/tracking'
import { API_CONFIG, DEFAULT_VALUES, PAGE_CONFIG, VALIDATION_RULES } from './constants'
import type { PurposeRouteParams } from './routeParams'

const PAGE = 'BusinessLoanPurposePage'

/**
 * Built once at module level, so the hook below returns the same object on every render and can
 * stand in a dependency list.
 */
const TRACKING = {
  trackPageShow: () => trackStandardPageShow(trackingRecord('BusinessLoanPurposeShow', PAGE)),
  trackConfirmClick: () => trackStandardButtonClick(trackingRecord('BusinessLoanPurposeClick', PAGE), 'Confirm'),
}

export const useBusinessLoanPurposeTracking = () => TRACKING

/**
 * Marks a choice not yet made. validateForm compares with ===, so any other value in an index
 * field counts as chosen.
 */
const NONE = DEFAULT_VALUES.SELECTED_INDEX
const { LOAN_AMOUNT, FREQUENCY, LOAN_TERM } = VALIDATION_RULES.ERROR_STATES

const EMPTY_FORM: LoanPurposeState = {
  loanAmount: DEFAULT_VALUES.LOAN_AMOUNT,
  loanAmountIndex: NONE,
  selectFrequencyIndex: NONE,
  selectLoanTermIndex: NONE,
  loanUsage: DEFAULT_VALUES.LOAN_USAGE,
  loanUsageIndex: NONE,
}

const NO_HINTS: LoanPurposeErrors = { [LOAN_AMOUNT]: false, [FREQUENCY]: false, [LOAN_TERM]: false }

type SetErrorHint = (name: keyof LoanPurposeErrors, isShown: boolean) => void

export function useFormState({ initialState }: { initialState?: Partial<LoanPurposeState> } = {}) {
  // useState reads initialState on the first render only. A later change to it reaches the form
  // only through resetFormState.
  const [formState, setFormState] = useState({ ...EMPTY_FORM, ...initialState })
  const [errorState, setErrorState] = useState(NO_HINTS)
  const [btnDisable, setBtnDisable] = useState<boolean>(DEFAULT_VALUES.BUTTON_DISABLED)

  const updateFormState = (change: Partial<LoanPurposeState>) => setFormState(form => ({ ...form, ...change }))
  // Builds on the previous hints rather than on those of this render, so the loops in validateForm
  // and clearAllErrors can set several in a row without losing one.
  const setErrorHint: SetErrorHint = (name, isShown) => setErrorState(hints => ({ ...hints, [name]: isShown }))
  // Stores a choice and hides its own hint in the same step; the hints of other unanswered
  // questions stay.
  function choose(hint: keyof LoanPurposeErrors, change: Partial<LoanPurposeState>) {
    updateFormState(change)
    setErrorHint(hint, false)
  }

  return {
    formState,
    errorState,
    btnDisable,
    setBtnDisable,
    setErrorHint,
    updateFormState,
    updateLoanAmount: (loanAmountIndex: number, loanAmount: string | null) =>
      choose(LOAN_AMOUNT, { loanAmountIndex, loanAmount }),
    updateFrequency: (selectFrequencyIndex: number) => choose(FREQUENCY, { selectFrequencyIndex }),
    updateLoanTerm: (selectLoanTermIndex: number) => choose(LOAN_TERM, { selectLoanTermIndex }),
    // Clears no hint, because the error of the purpose lives inside its input and not in
    // errorState.
    updateLoanUsage: (loanUsage: string | null, loanUsageIndex: string | number) =>
      updateFormState({ loanUsage, loanUsageIndex }),
    // Restores the answers only. Hints need resetErrorState, and the button keeps its state.
    resetFormState: () => setFormState({ ...EMPTY_FORM, ...initialState }),
    resetErrorState: () => setErrorState(NO_HINTS),
  }
}

/**
 * Ties each index field to its hint and message. The order here becomes the order of the errors
 * that validateForm returns.
 */
const GRIDS = [
  { field: 'loanAmountIndex', hint: LOAN_AMOUNT, error: 'Loan amount is required' },
  { field: 'selectFrequencyIndex', hint: FREQUENCY, error: 'Repayment frequency is required' },
  { field: 'selectLoanTermIndex', hint: LOAN_TERM, error: 'Loan term is required' },
] as const

export function useValidationManager({
  formState,
  setErrorHint,
}: {
  formState: LoanPurposeState
  setErrorHint: SetErrorHint
}) {
  // Must be attached to the purpose input: until it is, setInputError does nothing and a missing
  // purpose shows only in the result of validateForm.
  const inputUsageRef = useRef<SelectionInputHandle>(null)
  const setInputError = (errors: string[]) => inputUsageRef.current?.setErrors(errors)

  /** Shows the hints of all missing choices. `missing` lists them in the order of the page. */
  function validateForm() {
    const missing = GRIDS.filter(({ field }) => formState[field] === NONE)
    for (const { hint } of missing) setErrorHint(hint, true)
    const hasNoPurpose = formState.loanUsage == null
    if (hasNoPurpose) setInputError([PAGE_CONFIG.ERROR_MESSAGES.REQUIRED_FIELD, 'error'])
    // With an amount and a term chosen but no frequency or purpose, errors is ['Repayment
    // frequency is required', 'Loan purpose is required'], and the returned missing holds true
    // under FREQUENCY and loanUsage.
    const errors = [...missing.map(({ error }) => error), ...(hasNoPurpose ? ['Loan purpose is required'] : [])]
    const names = [...missing.map(({ hint }) => hint), ...(hasNoPurpose ? ['loanUsage' as const] : [])]
    return { isValid: !errors.length, errors, missing: Object.fromEntries(names.map(name => [name, true])) }
  }

  function clearAllErrors() {
    for (const { hint } of GRIDS) setErrorHint(hint, false)
    setInputError([])
  }

  return { validateForm, clearAllErrors, setInputError, inputUsageRef }
}

interface NavigationOptions {
  routeParams: PurposeRouteParams
  navigation: Navigation
  saveCacheInfo?: (data?: unknown) => unknown
}

/** The host drives this route. */
export function useNavigationManager({
  routeParams: { loanProduct, routeInfo },
  navigation,
  saveCacheInfo,
}: NavigationOptions) {
  const versionCode = useVersion()
  const navigateToNext = () =>
    smartNavigateNext({
      loanProduct,
      versionCode,
      routeInfo,
      defaultNextPath: API_CONFIG.ROUTER_NAMES.LOAN_EXPECTATION,
    })

  async function navigateBack(data?: unknown) {
    // Calling the save inside a promise turns a synchronous throw into a rejection, so neither
    // kind of failure keeps the user on the page. The page is left only after the save has
    // settled.
    await new Promise(resolve => resolve(saveCacheInfo?.(data))).catch(() => {})
    if (isIOS() && loanProduct === LOAN_PRODUCT.KOVALO_BUSINESS_LOAN) navigatePre(routeInfo)
    else RNBridge.pop(navigation)
  }

  return { navigateToNext, navigateBack, closePage: navigateBack }
}

interface ApiOptions {
  routeParams: PurposeRouteParams
  setBtnDisable: (isDisabled: boolean) => void
  navigateToNext: () => void
}

export function useApiManager({ routeParams, setBtnDisable, navigateToNext }: ApiOptions) {
  const { applyId, customerTag, routePath, routeId } = routeParams
  const isOpen = useIsOpen()

  /** Never rejects: the step continues without it. */
  const doRouteConfirm = (event: 'ENTER' | 'NEXT') =>
    routeConfirm({ applyId, customerTag, routePath, event, routeId }, { hideErrorToast: true }).catch(() => {})

  /** Rejects after a failure, which has then been reported. */
  function saveExpectedInfo(formState: LoanPurposeState) {
    // Disabled before the first request and enabled again in finally, which runs ahead of the
    // catch, so the button works again by the time the toast appears.
    setBtnDisable(true)
    return behindHostLoader(async () => {
      await saveBusinessIntention(routeParams, formState)
      // Comes after the save, so a failed save confirms nothing. A failed confirmation is
      // swallowed and still leads on to the next page.
      await doRouteConfirm(API_CONFIG.EVENTS.NEXT)
      // The page may have closed during the two requests; navigating then would move the user from
      // wherever they are now.
      if (isOpen.current) navigateToNext()
    })
      .finally(() => setBtnDisable(false))
      .catch(failure => {
        // A closed page shows no toast, but the rejection below still reaches the caller, who has
        // to handle it.
        if (isOpen.current)
          toastFailure(failure, 'An error occurred, please try again', content => Toast.middle({ content }))
        return Promise.reject(failure)
      })
  }

  return { doRouteConfirm, saveExpectedInfo }
}
