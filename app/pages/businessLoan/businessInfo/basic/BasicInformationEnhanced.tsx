import { ok_str } from 'app/utils'
import { useTheme } from 'design-kit'
import { SectionHeader } from '../../form/fields/SectionHeader'
import { useOptimizedRouteNodeSafe } from '../../route'
import { BusinessInformationErrorCard } from '../../shared/components'
import { SECTION_TITLES } from '../constants'
import { FieldSpot } from '../page/FieldSpot'
import { ModalManager, useModalManager } from '../photo/ModalManager'
import { PhotoUploadSection, SAMPLE_URLS } from '../photo/PhotoUploadSection'
import { PickAnnualTurnover, PickBusinessPremise } from '../pickers/basicPickers'
import { type PageDataInputs, useGenericFormDataPopulation } from '../population'
import { type StepProps, useWrite } from '../stepSaving'
import { useBusinessInfo, useBusinessInfoFill } from '../store'
import { BusinessFormSection } from './BusinessFormSection'

interface BasicStepProps extends StepProps, PageDataInputs {
  onFocusName?: () => void
  /** Holds `topStep1`, the reviewers' objection to this step. The node's data unless it is given. */
  apiResponseData?: object
  /** The short form: premise, photo and revenue are asked here. */
  hideSimplifiedFields?: boolean
}

const POPULATION = { fieldMapping: { businessName: 'businessName' } }

export function BasicInformationEnhanced(props: BasicStepProps) {
  const { pageData, pageDataState, isPageDataInitialized, updatePageDataEnhanced, hideSimplifiedFields } = props
  const { colors } = useTheme()
  const info = useBusinessInfo()
  const { businessPremiseCode, businessPremiseName, annualTurnover } = info
  const fill = useBusinessInfoFill()
  const write = useWrite(props.onDataChange)
  const node = useOptimizedRouteNodeSafe()
  const { modalState, largeImageRef, showHelpModal, hideHelpModal, showSampleImage } = useModalManager()
  useGenericFormDataPopulation(
    info,
    fill,
    pageData,
    pageDataState,
    isPageDataInitialized,
    updatePageDataEnhanced,
    POPULATION,
  )

  return (
    <>
      <BusinessInformationErrorCard
        businessInformationErrors={ok_str(props.apiResponseData ?? node?.apiResponseData, 'topStep1')}
        backgroundColor={colors.colorFigmaErrorBackground}
        textColor={colors.colorFigmaError}
        testID="basic-information-error-card"
      />
      {props.backgroundGradient}
      <SectionHeader title={SECTION_TITLES.BUSINESS_BASIC_INFORMATION} />
      <BusinessFormSection {...info} onFocusName={props.onFocusName} onDataChange={write}>
        {hideSimplifiedFields && (
          <>
            <FieldSpot field="businessPremiseCode">
              <PickBusinessPremise
                businessPremiseCode={businessPremiseCode}
                businessPremiseName={businessPremiseName}
                onDataChange={write}
              />
            </FieldSpot>
            <FieldSpot field="businessAddressPhoto">
              <PhotoUploadSection
                onShowHelp={showHelpModal}
                onShowSample={() => showSampleImage(SAMPLE_URLS.BUSINESS_PREMISE_LARGE)}
                onPhotoUpload={businessAddressPhoto => write({ businessAddressPhoto })}
              />
            </FieldSpot>
            <FieldSpot field="annualTurnover">
              <PickAnnualTurnover annualTurnover={annualTurnover} onDataChange={write} />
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
