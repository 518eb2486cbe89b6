/*
 * Wraps the form's steps for pages that want to hear of edits and may want a step to save itself.
 * SavingStep holds the shared part: edits made inside its HearsEdits reach the page's listener,
 * and a change of the address or a press of the button starts the same save. The contact and
 * description steps, and the renderer that shows the step for an index, are thin wrappers around
 * it that choose the step, the texts or the callbacks. The basic step does without it: it has the
 * listener but no save, and links its name to the page data through the population hook.
 */
import { usePause } from 'app/utils'
import type { ReactNode } from 'react'
import { BasicInformationEnhanced as BasicStep } from '../../businessInfo/basic/BasicInformationEnhanced'
import {
  ContactInformationEnhanced as ContactStep,
  type ContactStepProps,
} from '../../businessInfo/contact/ContactInformationEnhanced'
import { DescriptionInformationEnhanced as DescriptionStep } from '../../businessInfo/description/DescriptionInformationEnhanced'
import { StepContentRenderer as StepContent, type StepContentProps } from '../../businessInfo/page/content'
import { ADDRESS_KEYS, type BusinessInfo } from '../../businessInfo/record'
import { useBusinessInfo } from '../../businessInfo/store'
import { useOptimizedRouteNodeSafe } from '../route/node/provider'
import { COMPONENT_NAME_MAP } from './constants'
import { normalizeDescriptionFormData, validateDescriptionForm } from './descriptionRules'
import type { BusinessInfoErrorHandler } from './fieldErrors'
import { type PageDataInputs, useGenericFormDataPopulation } from './population'
import { BusinessInfoStep } from './stepFields'
import { type StepProps, StepSaveButton, useComponentFieldSaving, useOwnSave } from './stepSaving'
import { HearsEdits } from './store'

/** The form's steps for a page that listens for each edit, and in which a step can save itself. */
interface SavingStepProps extends StepProps {
  step: number
  /** Saves shortly after each change of the address. */
  enableAutoSave?: boolean
  /**
   * Only disables the button: an automatic save does not look at it.
   */
  isIncomplete?: boolean
  children: ReactNode
}

/** In ms. */
const AUTO_SAVE_DELAY = 100

/**
 * Indexed by the step's number, so the order has to follow BusinessInfoStep: step 2 reports the
 * text at index 2.
 */
const FAILURES = [
  'Failed to save basic information',
  'Failed to save contact information',
  'Failed to save business description',
]

function SavingStep({ step, enableAutoSave, isIncomplete, children, ...props }: SavingStepProps) {
  const businessInfo = useBusinessInfo()
  const node = useOptimizedRouteNodeSafe()
  const pause = usePause()
  const { saveBusinessInfo, saveButtonText = 'Save & Continue' } = props
  const { getFilteredData, saveComponentFields } = useComponentFieldSaving({ step, saveBusinessInfo, businessInfo })
  const { save, isSaving } = useOwnSave(props, FAILURES[step], async () => {
    const options = { source: 'user_edit', validateAfterUpdate: false, saveToCache: true }
    // The page data is written first and awaited, so if that write rejects, the fields below are
    // not saved. Without a route node there is nothing to write, and the save goes straight on.
    if (step === BusinessInfoStep.DESCRIPTION) await node?.updatePageData(getFilteredData(), options)
    return saveComponentFields()
  })

  // Runs once the store holds the edit. It tests for the key and not for its value, so emptying an
  // address field also starts a save, while an edit of other fields only reaches the listener.
  function hear(changes: BusinessInfo) {
    props.onDataChange?.(changes)
    if (enableAutoSave && ADDRESS_KEYS.some(key => key in changes)) void pause(AUTO_SAVE_DELAY).then(save)
  }

  return (
    <HearsEdits onDataChange={hear}>
      {props.backgroundGradient}
      {children}
      {props.showSaveButton && (
        <StepSaveButton title={saveButtonText} loading={isSaving} disabled={isIncomplete} onPress={save} />
      )}
    </HearsEdits>
  )
}

/**
 * A single entry, so the name is the only field that is mapped. It stands outside the component,
 * so each render passes the same object.
 */
const POPULATION = { fieldMapping: { businessName: 'businessName' } }

interface BasicStepProps extends StepProps, PageDataInputs {
  onFocusName?: () => void
  hideSimplifiedFields?: boolean
}

/** Can also read its name from the page's own data, and write it there. */
export function BasicInformationEnhanced({ onFocusName, hideSimplifiedFields, ...props }: BasicStepProps) {
  const { pageData, pageDataState, isPageDataInitialized, updatePageDataEnhanced } = props
  // Read above the HearsEdits that is rendered below, so what is written with this updater does
  // not pass through that listener.
  const info = useBusinessInfo()
  useGenericFormDataPopulation(
    info,
    info.updateInfoByJson,
    pageData,
    pageDataState,
    isPageDataInitialized,
    updatePageDataEnhanced,
    POPULATION,
  )
  return (
    <HearsEdits onDataChange={props.onDataChange}>
      {props.backgroundGradient}
      <BasicStep onFocusName={onFocusName} hideSimplifiedFields={hideSimplifiedFields} />
    </HearsEdits>
  )
}

interface ContactProps extends StepProps, ContactStepProps {
  enableAutoSave?: boolean
  /** These two are ignored. */
  pickerRefs?: object
  errorHandler?: BusinessInfoErrorHandler
}

/**
 * The default text is taken while destructuring, so it also applies if the caller passes
 * undefined. The step itself gets three props by name; the rest stop at SavingStep.
 */
export const ContactInformationEnhanced = ({ saveButtonText = 'Save Contact Information', ...props }: ContactProps) => (
  <SavingStep {...props} saveButtonText={saveButtonText} step={BusinessInfoStep.CONTACT}>
    <ContactStep
      apiResponseData={props.apiResponseData}
      useContactAddressCopy={props.useContactAddressCopy}
      isStep2Only={props.isStep2Only}
    />
  </SavingStep>
)

/**
 * The spread comes after the default button text, so a caller's text wins. The legacy form never
 * counts as incomplete; otherwise the button stays disabled until the normalized description
 * passes its validation.
 */
export function DescriptionInformationEnhanced({ isLegacy, ...props }: StepProps & { isLegacy?: boolean }) {
  const description = normalizeDescriptionFormData(useBusinessInfo())
  return (
    <SavingStep
      saveButtonText="Save Business Description"
      {...props}
      step={BusinessInfoStep.DESCRIPTION}
      isIncomplete={!isLegacy && !validateDescriptionForm(description)}
    >
      <DescriptionStep isLegacy={isLegacy} />
    </SavingStep>
  )
}

interface StepContentRendererProps
  extends StepContentProps,
    Pick<ContactProps, 'saveBusinessInfo' | 'onDataChange' | 'enableAutoSave' | 'pickerRefs' | 'errorHandler'> {
  onComponentSaveSuccess?: (componentName: string) => void
  onComponentSaveError?: (componentName: string, error: unknown) => void
  /** Ignored: the steps have no button of their own here. */
  componentSaveConfig?: { buttonTexts?: Partial<Record<keyof typeof COMPONENT_NAME_MAP, string>> }
}

export function StepContentRenderer(props: StepContentRendererProps) {
  const { currentStep, enableAutoSave, saveBusinessInfo, onDataChange } = props
  // Relies on the keys of the map being in the order of the step numbers. An index past the end
  // gives '', and the callbacks then get that as the name.
  const name = Object.values(COMPONENT_NAME_MAP)[currentStep] ?? ''
  return (
    <SavingStep
      step={currentStep}
      enableAutoSave={enableAutoSave}
      saveBusinessInfo={saveBusinessInfo}
      onDataChange={onDataChange}
      onSaveSuccess={() => props.onComponentSaveSuccess?.(name)}
      onSaveError={error => props.onComponentSaveError?.(name, error)}
    >
      <StepContent {...props} />
    </SavingStep>
  )
}
