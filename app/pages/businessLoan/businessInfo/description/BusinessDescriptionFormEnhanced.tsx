/*
 * Lays out the questions on premises and trade, and sends each answer up through one function. The
 * values come in as props and go to the pickers; a picker reports its changed fields,
 * `withFollowUps` adds the answers that a "No" must clear, and `onChange` receives the result. The
 * questions on chain stores and POS each have a follow-up that is mounted only for "Yes". The
 * legacy form leaves out both of these, with their follow-ups, as well as ownership and store
 * size.
 */
import { Card } from '../components/Card'
import { FieldSpot } from '../page/FieldSpot'
import { PhotoUploadSection } from '../photo/PhotoUploadSection'
import { PickAnnualTurnover, PickBusinessPremise, PickEmployment, PickYearStarted } from '../pickers/basicPickers'
import {
  PickBusinessArea,
  PickBusinessPremisesOwnership,
  PickChainStore,
  PickChainStoreCount,
  PickNonKovaloPOS,
} from '../pickers/descriptionPickers'
import { PickPOSBrand } from '../pickers/PickPOSBrand'
import { type BusinessInfo, type BusinessInfoFields, emptyOption, type OnDataChange } from '../record'
import { CascadeFormItem } from './CascadeFormItem'

export interface DescriptionFormProps extends Partial<BusinessInfoFields> {
  /** Hides ownership, store size, chain store and POS. */
  isLegacy?: boolean
  /**
   * Receives the changed fields, not the whole form, so the receiver must merge them into what it
   * holds.
   */
  onChange?: OnDataChange
  onShowHelp?: () => void
  onShowSample?: () => void
}

/** "No" also clears the answer to the follow-up question. */
const withFollowUps = (changes: BusinessInfo): BusinessInfo => ({
  ...changes,
  ...(changes.isChainStore?.value === 'No' && { chainStoreNumber: emptyOption() }),
  ...(changes.isQbPos?.value === 'No' && { posName: [], otherPosName: '' }),
})

/** Premises and trade. It has no state of its own: each edit is passed to `onChange`. */
export function BusinessDescriptionFormEnhanced(data: DescriptionFormProps) {
  // No rest pattern here: the compiler would create a new `change` at each key, and every picker would render.
  const { isLegacy, onChange, onShowHelp, onShowSample } = data
  // The pickers here share this function. A change of isChainStore to "No" goes out with an
  // emptied chainStoreNumber in the same call, so the receiver gets both at once. Without that,
  // the count would stay in the record after its question has left the screen. A change that
  // touches neither isChainStore nor isQbPos passes through with the same fields, and without an
  // `onChange` the edit is dropped.
  const change: OnDataChange = changes => onChange?.(withFollowUps(changes))
  // The element is created on each render, but it mounts only when CascadeFormItem finds the
  // answer "Yes".
  const count = (
    <FieldSpot field="chainStoreNumber">
      <PickChainStoreCount chainStoreNumber={data.chainStoreNumber} onDataChange={change} />
    </FieldSpot>
  )
  // One picker serves two fields, the list posName and the text otherPosName, which is why a "No"
  // to isQbPos has to clear both.
  const brands = <PickPOSBrand posName={data.posName} otherPosName={data.otherPosName} onDataChange={change} />
  return (
    <>
      <Card>
        <FieldSpot field="businessPremiseCode">
          <PickBusinessPremise
            businessPremiseCode={data.businessPremiseCode}
            businessPremiseName={data.businessPremiseName}
            onDataChange={change}
          />
        </FieldSpot>
        {!isLegacy && (
          <FieldSpot field="businessOwnership">
            <PickBusinessPremisesOwnership businessOwnership={data.businessOwnership} onDataChange={change} />
          </FieldSpot>
        )}
        <FieldSpot field="businessAddressPhoto">
          <PhotoUploadSection onShowHelp={onShowHelp} onShowSample={onShowSample} />
        </FieldSpot>
        <FieldSpot field="yearOfBusinessStarted">
          <PickYearStarted
            selectedYear={data.yearOfBusinessStarted}
            onChange={yearOfBusinessStarted => change({ yearOfBusinessStarted })}
          />
        </FieldSpot>
        <FieldSpot field="employmentCategoryCode">
          <PickEmployment
            employmentCategoryCode={data.employmentCategoryCode}
            employmentCategoryName={data.employmentCategoryName}
            onDataChange={change}
          />
        </FieldSpot>
        {!isLegacy && (
          <FieldSpot field="businessArea">
            <PickBusinessArea businessArea={data.businessArea} onDataChange={change} />
          </FieldSpot>
        )}
        <FieldSpot field="annualTurnover">
          <PickAnnualTurnover annualTurnover={data.annualTurnover} onDataChange={change} />
        </FieldSpot>
        {!isLegacy && (
          <CascadeFormItem
            parentFormItem={
              <FieldSpot field="isChainStore">
                <PickChainStore isChainStore={data.isChainStore} onDataChange={change} />
              </FieldSpot>
            }
            watchedValue={data.isChainStore?.value}
            cascadeConfigs={[{ triggerValue: 'Yes', childFormItem: count }]}
          />
        )}
      </Card>
      {!isLegacy && (
        <Card marginTop="spacingX6">
          <CascadeFormItem
            parentFormItem={
              <FieldSpot field="isQbPos">
                <PickNonKovaloPOS isQbPos={data.isQbPos} onDataChange={change} />
              </FieldSpot>
            }
            watchedValue={data.isQbPos?.value}
            cascadeConfigs={[{ triggerValue: 'Yes', childFormItem: brands }]}
          />
        </Card>
      )}
    </>
  )
}
