import { useLatest } from 'design-kit'
import { useEffect, useEffectEvent, useState } from 'react'
import {
  BusinessDescriptionFormEnhanced,
  type DescriptionFormProps,
} from '../../businessInfo/description/BusinessDescriptionFormEnhanced'
import type { BusinessInfo } from '../../businessInfo/record'
import { quietly } from '../../shared/quietly'
import { initializeFormDataFromConfig } from './descriptionRules'
import { HearsEdits, WithBusinessInfo } from './store'

const OLDER_FIELDS = {
  businessPremiseCode: '',
  businessPremiseName: '',
  businessAddressPhoto: '',
  yearOfBusinessStarted: '',
  annualTurnover: '',
  employmentCategoryCode: '',
  employmentCategoryName: '',
}

/** The older description form. New props reset its copy of the fields. Each edit passes all fields to `onChange`. */
export function BusinessDescriptionForm({ onChange, onShowHelp, onShowSample, ...inputs }: DescriptionFormProps) {
  const fields = initializeFormDataFromConfig(OLDER_FIELDS, inputs)
  const given = JSON.stringify(fields)
  const [copy, setCopy] = useState({ given, fields })
  if (copy.given !== given) setCopy({ given, fields })
  const latest = useLatest({ copy, onChange })

  const photo = fields.businessAddressPhoto.trim()
  const echo = useEffectEvent(() => quietly(() => onChange?.({ businessAddressPhoto: photo })))
  useEffect(() => {
    if (photo) echo()
  }, [photo])

  function change(changes: BusinessInfo) {
    const before = latest.current.copy
    const merged = { ...before.fields, ...changes }
    setCopy({ given: before.given, fields: merged })
    latest.current.onChange?.(merged)
  }

  return (
    <WithBusinessInfo>
      <HearsEdits onDataChange={change}>
        <BusinessDescriptionFormEnhanced
          isLegacy
          {...copy.fields}
          onChange={change}
          onShowHelp={onShowHelp}
          onShowSample={onShowSample}
        />
      </HearsEdits>
    </WithBusinessInfo>
  )
}
