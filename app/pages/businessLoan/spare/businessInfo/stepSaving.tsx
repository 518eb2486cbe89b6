/*
 * Gives each step of the form its own save, with a button to start it. useComponentFieldSaving
 * narrows the record to the fields of one step, completes them and hands them to the page's
 * saveBusinessInfo; three ready-made hooks fix the step number. useOwnSave wraps such a save and
 * turns its boolean result into the page's success or error callback. Failure is therefore a
 * resolved false in the first layer and becomes an error only in the second.
 */
import { useOneAtATime } from 'app/utils'
import { Box, Button, useLatest } from 'design-kit'
import type { ReactNode } from 'react'
import type { BusinessInfo, OnDataChange } from '../../businessInfo/record'
import { filterFieldsByStep, STEP_FIELD_MAPPING } from '../../businessInfo/stepFields'
import { COMPONENT_NAME_MAP } from './constants'
import { BusinessInfoStep, convertToBusinessInformation, REQUIRED_SYSTEM_FIELDS } from './stepFields'

/** Steps that save themselves. On the form's own pages the bottom button saves instead. */

export type SaveBusinessInfo = (
  fields: BusinessInfo,
  flags: { forceNavigate: boolean; isFromSave: boolean },
) => Promise<boolean>

/** The props that the page passes to every step. */
export interface StepProps {
  /**
   * Optional, but without it a step's save resolves to false and nothing is sent.
   */
  saveBusinessInfo?: SaveBusinessInfo
  showSaveButton?: boolean
  saveButtonText?: string
  onSaveSuccess?: () => void
  onSaveError?: (error: unknown) => void
  /** Called with every edit, after the store is updated. */
  onDataChange?: OnDataChange
  /** Rendered at the top. */
  backgroundGradient?: ReactNode
}

interface StepSaving {
  step: number
  saveBusinessInfo?: SaveBusinessInfo
  businessInfo?: BusinessInfo
  /** Ignored. */
  componentName?: string
}

export function useComponentFieldSaving({ step, saveBusinessInfo, businessInfo = {} }: StepSaving) {
  // For a step without an entry in the mapping this leaves just the system fields.
  const getComponentFields = () => [...REQUIRED_SYSTEM_FIELDS, ...(STEP_FIELD_MAPPING[step] ?? [])]
  const getFilteredData = () => filterFieldsByStep(businessInfo, step)

  async function save(forceNavigate: boolean) {
    const fields = getFilteredData()
    // Having nothing to send counts as a failed save, just like a missing save function.
    if (!saveBusinessInfo || Object.keys(fields).length === 0) return false
    // The whole record is passed along because the codes that belong to the step's names are taken
    // from it.
    return saveBusinessInfo(convertToBusinessInformation(fields, businessInfo), { forceNavigate, isFromSave: true })
  }

  return {
    getComponentFields,
    getFilteredData,
    // Also true for applyId and nodeId, whatever the step.
    isFieldRelevant: (field: string) => getComponentFields().includes(field),
    /** Never rejects. */
    saveComponentFields: (options?: { forceNavigate?: boolean }) => save(!!options?.forceNavigate).catch(() => false),
  }
}

/**
 * The step is fixed when the module loads, so each resulting hook needs only the save function and
 * the record.
 */
const savingOf = (step: BusinessInfoStep, componentName: string) =>
  function useSaving(saveBusinessInfo?: SaveBusinessInfo, businessInfo?: BusinessInfo) {
    return useComponentFieldSaving({ step, componentName, saveBusinessInfo, businessInfo })
  }

export const useBasicInformationSaving = savingOf(BusinessInfoStep.BASIC, COMPONENT_NAME_MAP.basic)
export const useContactInformationSaving = savingOf(BusinessInfoStep.CONTACT, COMPONENT_NAME_MAP.contact)
export const useDescriptionInformationSaving = savingOf(BusinessInfoStep.DESCRIPTION, COMPONENT_NAME_MAP.description)

/** Runs a step's save, one at a time, and calls the page's `onSaveSuccess` or `onSaveError`. */
export function useOwnSave(props: StepProps, failure: string | undefined, save: () => Promise<boolean>) {
  const { run, isRunning } = useOneAtATime()
  // The save may take a while, and the page may render again in the meantime. Reading the props
  // through this ref calls the callbacks of the latest render, not those from the time of the
  // press.
  const latest = useLatest({ props, save })
  async function saveAndTell() {
    // Turns false into an error, so a refused save and a rejected one both end in onSaveError. The
    // message is `failure`, or empty when that is undefined.
    if (!(await latest.current.save())) throw new Error(failure)
    latest.current.props.onSaveSuccess?.()
  }
  return {
    isSaving: isRunning,
    // The catch also covers an error thrown by onSaveSuccess, so onSaveError can be called after a
    // save that succeeded.
    save: () => run(saveAndTell).catch(error => latest.current.props.onSaveError?.(error)),
  }
}

/**
 * The button is disabled during loading as well. `disabled` has to come after the spread, or
 * props.disabled would replace the combined value.
 */
export function StepSaveButton(props: { title: string; loading: boolean; disabled?: boolean; onPress: () => void }) {
  return (
    <Box marginTop="spacingX4" marginHorizontal="spacingX4">
      <Button block {...props} disabled={props.loading || props.disabled} />
    </Box>
  )
}
