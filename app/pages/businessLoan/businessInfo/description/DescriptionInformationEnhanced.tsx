import { useLatest } from 'design-kit'
import { SectionHeader } from '../../form/fields/SectionHeader'
import { useOptimizedRouteNodeSafe } from '../../route'
import { SECTION_TITLES } from '../constants'
import { ModalManager, useModalManager } from '../photo/ModalManager'
import { SAMPLE_URLS } from '../photo/PhotoUploadSection'
import type { BusinessInfo } from '../record'
import { type StepProps, StepSaveButton, useDescriptionInformationSaving, useOwnSave, useWrite } from '../stepSaving'
import { useBusinessInfo } from '../store'
import { BusinessDescriptionForm, BusinessDescriptionFormEnhanced } from './forms'
import { normalizeDescriptionFormData, validateDescriptionForm } from './rules'

/** The last step. `isLegacy` shows the older form, with fewer questions. */
export function DescriptionInformationEnhanced(props: StepProps & { isLegacy?: boolean }) {
  const { isLegacy, saveButtonText = 'Save Business Description' } = props
  const info = useBusinessInfo()
  const stored = useLatest(info)
  const write = useWrite(props.onDataChange)
  const node = useOptimizedRouteNodeSafe()
  const { modalState, largeImageRef, showHelpModal, hideHelpModal, showSampleImage } = useModalManager()
  const { getFilteredData, saveComponentFields } = useDescriptionInformationSaving(props.saveBusinessInfo, info)
  const { save, isSaving } = useOwnSave(props, 'Failed to save business description', async () => {
    await node?.updatePageData(getFilteredData(), {
      source: 'user_edit',
      validateAfterUpdate: false,
      saveToCache: true,
    })
    return saveComponentFields()
  })
  const description = normalizeDescriptionFormData(info)
  const Form = isLegacy ? BusinessDescriptionForm : BusinessDescriptionFormEnhanced

  function change(changes: BusinessInfo) {
    if (Object.entries(changes).some(([key, value]) => stored.current[key] !== value)) write(changes)
  }

  return (
    <>
      {props.backgroundGradient}
      <SectionHeader title={SECTION_TITLES.BUSINESS_DESCRIPTION_INFORMATION} />
      <Form
        {...description}
        onChange={change}
        onShowHelp={showHelpModal}
        onShowSample={() => showSampleImage(SAMPLE_URLS.BUSINESS_PREMISE_LARGE)}
      />
      <ModalManager modalState={modalState} largeImageRef={largeImageRef} onHideHelp={hideHelpModal} />
      {props.showSaveButton && (
        <StepSaveButton
          title={saveButtonText}
          loading={isSaving}
          disabled={!isLegacy && !validateDescriptionForm(description)}
          onPress={save}
        />
      )}
    </>
  )
}
