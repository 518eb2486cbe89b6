/*
 * Connects the description form to the shared store and to the modals for photo help and samples.
 * Edits go from the form into the store and come back as props, while the modal hook keeps what is
 * open.
 */
import { SectionHeader } from '../../form/fields/SectionHeader'
import { SECTION_TITLES } from '../constants'
import { ModalManager, useModalManager } from '../photo/ModalManager'
import { SAMPLE_URLS } from '../photo/PhotoUploadSection'
import { useBusinessInfo } from '../store'
import { BusinessDescriptionFormEnhanced } from './BusinessDescriptionFormEnhanced'

/** The last step. `isLegacy` is for the older page, which asks fewer questions. */
export function DescriptionInformationEnhanced({ isLegacy }: { isLegacy?: boolean }) {
  // Spread into the form, where the props written after it win over fields of the same name.
  const info = useBusinessInfo()
  const { modalState, largeImageRef, showHelpModal, hideHelpModal, showSampleImage } = useModalManager()
  return (
    <>
      <SectionHeader title={SECTION_TITLES.BUSINESS_DESCRIPTION_INFORMATION} />
      <BusinessDescriptionFormEnhanced
        {...info}
        isLegacy={isLegacy}
        onChange={info.updateInfoByJson}
        onShowHelp={showHelpModal}
        onShowSample={() => showSampleImage(SAMPLE_URLS.BUSINESS_PREMISE_LARGE)}
      />
      <ModalManager modalState={modalState} largeImageRef={largeImageRef} onHideHelp={hideHelpModal} />
    </>
  )
}
