/*
 * Builds the basic-information step of the business loan form from the business info store. Values
 * flow down from `useBusinessInfo`, and edits go back through that store's `updateInfoByJson`, so
 * the step keeps no copy of the answers. The card of `BusinessFormSection` is there in both forms;
 * the short form puts its extra fields inside that card and a `ModalManager` after it.
 */
import { SectionHeader } from '../../form/fields/SectionHeader'
import { SECTION_TITLES } from '../constants'
import { FieldSpot } from '../page/FieldSpot'
import { ModalManager, useModalManager } from '../photo/ModalManager'
import { PhotoUploadSection, SAMPLE_URLS } from '../photo/PhotoUploadSection'
import { PickAnnualTurnover, PickBusinessPremise } from '../pickers/basicPickers'
import { useBusinessInfo } from '../store'
import { BusinessFormSection } from './BusinessFormSection'

interface BasicStepProps {
  onFocusName?: () => void
  /** The short form: this step also asks for premises, photo and revenue. */
  hideSimplifiedFields?: boolean
}

export function BasicInformationEnhanced({ onFocusName, hideSimplifiedFields }: BasicStepProps) {
  const info = useBusinessInfo()
  // Called in both forms, because a hook may not depend on a condition; outside the short form its
  // state just goes unused. It lives here since the photo section triggers the help and the
  // sample, while `ModalManager` gets the resulting state outside the card.
  const { modalState, largeImageRef, showHelpModal, hideHelpModal, showSampleImage } = useModalManager()
  const write = info.updateInfoByJson

  return (
    <>
      <SectionHeader title={SECTION_TITLES.BUSINESS_BASIC_INFORMATION} />
      <BusinessFormSection {...info} onFocusName={onFocusName} onDataChange={write}>
        {hideSimplifiedFields && (
          <>
            <FieldSpot field="businessPremiseCode">
              <PickBusinessPremise
                businessPremiseCode={info.businessPremiseCode}
                businessPremiseName={info.businessPremiseName}
                onDataChange={write}
              />
            </FieldSpot>
            <FieldSpot field="businessAddressPhoto">
              <PhotoUploadSection
                onShowHelp={showHelpModal}
                onShowSample={() => showSampleImage(SAMPLE_URLS.BUSINESS_PREMISE_LARGE)}
              />
            </FieldSpot>
            <FieldSpot field="annualTurnover">
              <PickAnnualTurnover annualTurnover={info.annualTurnover} onDataChange={write} />
            </FieldSpot>
          </>
        )}
      </BusinessFormSection>
      {hideSimplifiedFields && (
        <ModalManager modalState={modalState} largeImageRef={largeImageRef} onHideHelp={hideHelpModal} />
      )}
    </>
  )
}
