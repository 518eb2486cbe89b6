/*
 * Asks about premises and trade in two forms that share one set of questions. In both, a picker's
 * change first passes `withFollowUps` and then reaches the form's `onChange`. The full form keeps
 * nothing and hands on just the changed fields. The older form works on its own copy: new inputs
 * replace it, an edit is merged into it, and the whole copy is reported. It also reports a photo
 * found in its inputs, apart from any edit.
 */
import { useLatest } from 'design-kit'
import { useEffect, useEffectEvent, useState } from 'react'
import { quietly } from '../../shared/quietly'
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
import { type BusinessInfo, emptyOption, type OnDataChange } from '../record'
import { CascadeFormItem } from './CascadeFormItem'
import { type Description, initializeFormDataFromConfig } from './rules'

interface DescriptionFormProps extends Partial<Description> {
  /**
   * The full form calls this with the changed fields, the older one with its whole copy. A photo
   * in the older form's inputs is reported as a single field.
   */
  onChange?: OnDataChange
  onShowHelp?: () => void
  onShowSample?: () => void
}

/** "No" takes the answer to the follow-up question back. */
const withFollowUps = (changes: BusinessInfo): BusinessInfo => ({
  ...changes,
  ...(changes.isChainStore?.value === 'No' && { chainStoreNumber: emptyOption() }),
  ...(changes.isQbPos?.value === 'No' && { posName: [], otherPosName: '' }),
})

/** The older form leaves out ownership, store size, chain store and POS. */
function Questions(data: DescriptionFormProps & { isOlder?: boolean }) {
  // No rest pattern here: the compiler would make `change` anew with each key, and every picker would redraw.
  const { isOlder, onChange, onShowHelp, onShowSample } = data
  // Clears follow-ups in the same call as the "No" that makes them void: a "No" to isQbPos leaves
  // with posName as an empty list and otherPosName as an empty text. In the older form neither
  // question is shown, so its pickers' changes gain nothing here.
  const change: OnDataChange = changes => onChange?.(withFollowUps(changes))
  const count = (
    <FieldSpot field="chainStoreNumber">
      <PickChainStoreCount chainStoreNumber={data.chainStoreNumber} onDataChange={change} />
    </FieldSpot>
  )
  // Mounted only while isQbPos is "Yes", although the element is created on each render.
  const brands = (
    <FieldSpot field="posName">
      <PickPOSBrand posName={data.posName} otherPosName={data.otherPosName} onDataChange={change} />
    </FieldSpot>
  )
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
        {!isOlder && (
          <FieldSpot field="businessOwnership">
            <PickBusinessPremisesOwnership businessOwnership={data.businessOwnership} onDataChange={change} />
          </FieldSpot>
        )}
        <FieldSpot field="businessAddressPhoto">
          <PhotoUploadSection
            onShowHelp={onShowHelp}
            onShowSample={onShowSample}
            onPhotoUpload={businessAddressPhoto => change({ businessAddressPhoto })}
          />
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
        {!isOlder && (
          <FieldSpot field="businessArea">
            <PickBusinessArea businessArea={data.businessArea} onDataChange={change} />
          </FieldSpot>
        )}
        <FieldSpot field="annualTurnover">
          <PickAnnualTurnover annualTurnover={data.annualTurnover} onDataChange={change} />
        </FieldSpot>
        {!isOlder && (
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
      {!isOlder && (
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

/** Premises and trade. It keeps nothing: each edit goes to `onChange`. */
export const BusinessDescriptionFormEnhanced = (props: DescriptionFormProps) => <Questions {...props} />

/**
 * The fields that the older form works with. The questions it leaves out have no entry here.
 */
const OLDER_FIELDS = {
  businessPremiseCode: '',
  businessPremiseName: '',
  businessAddressPhoto: '',
  yearOfBusinessStarted: '',
  annualTurnover: '',
  employmentCategoryCode: '',
  employmentCategoryName: '',
}

/** The older form. It keeps a copy that follows its inputs, and reports all of that with each edit. */
export function BusinessDescriptionForm({ onChange, onShowHelp, onShowSample, ...inputs }: DescriptionFormProps) {
  const fields = initializeFormDataFromConfig(OLDER_FIELDS, inputs)
  // Compared as text, so that equal inputs in a new object do not count as a change.
  const given = JSON.stringify(fields)
  const [copy, setCopy] = useState({ given, fields })
  // Sets state during the render, so React renders again with the new copy before it draws the
  // questions. The condition ends the loop, as `copy.given` then equals `given`. New inputs win
  // over the copy: an edit that they do not contain is lost.
  if (copy.given !== given) setCopy({ given, fields })
  // Lets `change` read the present copy and callback even when a picker still holds an older
  // `change`.
  const latest = useLatest({ copy, onChange })

  const photo = fields.businessAddressPhoto.trim()
  // An effect event sees the present `onChange` without being a dependency, so a new callback
  // alone does not report the photo again.
  const echo = useEffectEvent(() => quietly(() => onChange?.({ businessAddressPhoto: photo })))
  // Runs after mount and when the trimmed photo differs from the last one. A blank photo is not
  // reported.
  useEffect(() => {
    if (photo) echo()
  }, [photo])

  function change(changes: BusinessInfo) {
    const before = latest.current.copy
    const merged = { ...before.fields, ...changes }
    // Keeps the old `given`, which marks the inputs that the copy was made from. Say the inputs
    // read A and the user edits the turnover: the copy holds the edit, still under A, and survives
    // further renders with A. Once the parent passes the edit back, the inputs read B, and the
    // copy is taken from them again.
    setCopy({ given: before.given, fields: merged })
    latest.current.onChange?.(merged)
  }

  // The pickers show the copy, not the inputs, so an edit is visible even if the parent does not
  // pass it back.
  return <Questions isOlder {...copy.fields} onChange={change} onShowHelp={onShowHelp} onShowSample={onShowSample} />
}
