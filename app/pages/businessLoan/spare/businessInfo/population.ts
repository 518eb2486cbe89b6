/*
 * Keeps a form's own state and a node's page data in step, in both directions. Once the page data
 * is ready, an effect copies the mapped fields into the form and marks it as filled; only then do
 * edits flow back, after a pause in typing. The filled mark and the time of the last sync live
 * both in React state, which reruns the effects, and in a ref, which calls read at once. The
 * preset hooks at the end differ only in their field mapping.
 */
import { is_obj, useIsOpen } from 'app/utils'
import { useLatest } from 'design-kit'
import { useEffect, useEffectEvent, useRef, useState } from 'react'

/** For a form with its own store on a node's page: fills it once from the node's data, and writes its edits back. */

type Fields = Record<string, unknown>
/** Maps a field's name in the form to its name in the page data. */
type FieldMapping = Record<string, string>
type PageDataState = { pageData?: Fields; initialized?: boolean }
type UpdatePageData = (record: Fields, options: { source: string; triggerSave: boolean; merge: boolean }) => unknown

export interface PageDataInputs {
  pageData?: Fields
  pageDataState?: PageDataState
  isPageDataInitialized?: boolean
  updatePageDataEnhanced?: UpdatePageData
}

interface PopulationOptions {
  enablePageDataIntegration?: boolean
  enableAutoPopulation?: boolean
  enableBidirectionalSync?: boolean
  /** In ms. */
  debounceDelay?: number
  /** Ignored. */
  debugMode?: boolean
  fieldMapping?: FieldMapping
}

/**
 * Builds a mapping in which both sides use the same name: sameNames('email') gives { email:
 * 'email' }.
 */
const sameNames = (...names: string[]) => Object.fromEntries(names.map(name => [name, name]))

const PURPOSE = [
  ...['loanAmount', 'loanAmountIndex', 'selectLoanTermIndex', 'selectFrequencyIndex'],
  ...['loanUsage', 'loanUsageIndex'],
]
const BUSINESS = ['businessName', 'businessType', 'registrationNumber']
const PERSON = ['contactPerson', 'phoneNumber', 'email']
const AREAS = ['stateName', 'stateCode', 'lgaName', 'lgaCode', 'areaName', 'areaCode']
const DEFAULT_MAPPING = sameNames(...PURPOSE, ...BUSINESS, ...PERSON)

/** In ms. An update that follows the last fill or update sooner is dropped. */
const LEAST_SYNC_GAP = 1000

/**
 * Leaves out undefined values but keeps null, 0 and empty strings. For example, { a: 1, b:
 * undefined } with the pairs a to x and b to y gives { x: 1 }.
 */
const renamed = (source: Fields, pairs: [from: string, to: string][]): Fields =>
  Object.fromEntries(pairs.filter(([from]) => source[from] !== undefined).map(([from, to]) => [to, source[from]]))

/**
 * lastUpdated and source come last, so they win over mapped fields of the same names.
 */
export const transformDataForPageData = (formData: Fields, fieldMapping = DEFAULT_MAPPING): Fields => ({
  ...renamed(formData, Object.entries(fieldMapping)),
  lastUpdated: Date.now(),
  source: 'form',
})

/**
 * Null, undefined and the empty string count as missing, while 0, false and a string of spaces
 * pass. If formData is not an object, the single error is about that and the required fields are
 * not looked at.
 */
export function validateFormData(formData: unknown, requiredFields: string[] = []) {
  const errors = is_obj(formData)
    ? requiredFields
        .filter(field => (formData[field] ?? '') === '')
        .map(field => `Required field '${field}' is missing or empty`)
    : ['Form data must be an object']
  return { isValid: errors.length === 0, errors }
}

export function useGenericFormDataPopulation(
  formState: Fields,
  updateFormState: (changes: Fields) => void,
  pageData?: Fields,
  pageDataState?: PageDataState,
  isPageDataInitialized?: boolean,
  updatePageDataEnhanced?: UpdatePageData,
  options: PopulationOptions = {},
) {
  const { enableAutoPopulation = true, enableBidirectionalSync = true, enablePageDataIntegration = true } = options
  const { debounceDelay = 300, fieldMapping = DEFAULT_MAPPING } = options
  // Being active needs just some sign of page data, while isReady needs an explicit initialized
  // flag. The automatic fill requires both.
  const isActive = enablePageDataIntegration && !!(pageData || pageDataState || isPageDataInitialized)
  const isReady = !!(isPageDataInitialized || pageDataState?.initialized)
  const isOpen = useIsOpen()
  const [state, setState] = useState({ isFilled: false, lastSyncTime: 0 })
  // A second call may come before the first one has rendered.
  const now = useRef(state)
  // A delayed sync reads the form and the page data from here, so it compares the newest values
  // and not those of the render that started the timer.
  const form = useLatest({ formState, pageData })

  // The ref changes before the state does, so a second call in the same tick already sees the new
  // mark.
  function note(changes: Partial<typeof state>) {
    now.current = { ...now.current, ...changes }
    setState(now.current)
  }

  function initializeFormFromPageData() {
    const source = pageData ?? pageDataState?.pageData
    // A filled form is not filled again, as that would overwrite the user's edits with page data.
    if (!isOpen.current || !isActive || !enableAutoPopulation || now.current.isFilled || !is_obj(source)) return
    // The mapping goes from form to data, so its pairs are turned round for this direction.
    const found = renamed(
      source,
      Object.entries(fieldMapping).map(([inForm, inData]) => [inData, inForm]),
    )
    // Without a match the form stays unfilled, so a later change of the page data gets another
    // try.
    if (Object.keys(found).length === 0) return
    note({ isFilled: true, lastSyncTime: Date.now() })
    updateFormState(found)
  }

  function push(source: string, triggerSave: boolean) {
    // The source given by the caller replaces the 'form' that transformDataForPageData sets.
    const record = { ...transformDataForPageData(form.current.formState, fieldMapping), source }
    updatePageDataEnhanced?.(record, { source, triggerSave, merge: true })
  }

  function syncFormToPageData() {
    const { isFilled, lastSyncTime } = now.current
    if (!isOpen.current || !isActive || !enableBidirectionalSync || !isFilled || !updatePageDataEnhanced) return
    if (Date.now() - lastSyncTime < LEAST_SYNC_GAP) return
    const { formState, pageData } = form.current
    const values = Object.entries(renamed(formState, Object.entries(fieldMapping)))
    // Stops the loop in which a write changes the page data and so triggers the next sync. Values
    // are compared by identity, so a new object with equal content is written again. An empty list
    // of values also ends here.
    if (values.every(([key, value]) => pageData && pageData[key] === value)) return
    note({ lastSyncTime: Date.now() })
    push('form', false)
  }

  const fill = useEffectEvent(initializeFormFromPageData)
  // isFilled is a dependency so that clearing the mark starts a new fill.
  useEffect(() => {
    if (isReady) fill()
  }, [isReady, isActive, pageData, pageDataState, state.isFilled])

  const sync = useEffectEvent(syncFormToPageData)
  // Each edit clears the running timer, so the sync starts once nothing has changed for
  // debounceDelay.
  useEffect(() => {
    if (!state.isFilled) return
    const timer = setTimeout(() => sync(), debounceDelay)
    return () => clearTimeout(timer)
  }, [formState, pageData, state.isFilled, debounceDelay])

  return {
    isFormInitializedFromPageData: state.isFilled,
    lastSyncTime: state.lastSyncTime,
    initializeFormFromPageData,
    syncFormToPageData,
    // Towards the form, a filled form only has its mark cleared, and the effect above then refills
    // it if the page data is ready. Without a direction the form is written to the page data.
    manualSync(direction?: string) {
      if (direction !== 'pageDataToForm') syncFormToPageData()
      else if (now.current.isFilled) note({ isFilled: false })
      else initializeFormFromPageData()
    },
    resetSyncState: () => note({ isFilled: false, lastSyncTime: 0 }),
    // Skips the checks for the filled mark, the minimum gap and unchanged values, and asks for a
    // save as well.
    manualSaveToCache() {
      if (isActive) push('manual_save', true)
    },
  }
}

/**
 * Runs once per preset at module level, so the mapping keeps its identity between renders.
 */
const preset = (fieldMapping: FieldMapping) =>
  function usePopulation(
    formState: Fields,
    update: (changes: Fields) => void,
    pageData?: Fields,
    state?: PageDataState,
    isInitialized?: boolean,
    write?: UpdatePageData,
  ) {
    return useGenericFormDataPopulation(formState, update, pageData, state, isInitialized, write, { fieldMapping })
  }

export const useBusinessLoanBusinessInfoFormDataPopulation = preset(
  sameNames(
    ...BUSINESS,
    ...['businessAddress', 'establishmentDate', 'employeeCount', 'annualRevenue', 'industryType'],
    ...AREAS,
  ),
)

/**
 * Shares the AREAS names with the business preset, so both use the same keys, such as stateCode,
 * in the page data.
 */
export const useBusinessLoanPersonalFormDataPopulation = preset(
  sameNames(...PERSON, 'idNumber', 'position', 'personalAddress', 'dateOfBirth', 'gender', ...AREAS, 'addressDetail'),
)

export const useBusinessLoanPurposeFormDataPopulation = preset(sameNames(...PURPOSE))
