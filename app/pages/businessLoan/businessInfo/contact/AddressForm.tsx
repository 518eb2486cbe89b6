import { useLatest } from 'design-kit'
import { TextInput } from '../../form'
import type { Address } from '../record'
import { AddressPicker, type AreaOption } from './AddressPicker'
import { DEFAULT_LABELS, DEFAULT_PLACEHOLDERS, emptyFrom, LEVELS, type Level } from './constants'
import { useHasNoAreas } from './useHasNoAreas'

/** The keys are the fields that contain the names. */
export type AddressErrors = Partial<Pick<Address, 'stateName' | 'lgaName' | 'areaName' | 'addressDetail'>>

export interface AddressFormProps {
  value: Address
  /** Each error shows until its field has a new value. */
  errors?: AddressErrors
  onAddressChange: (address: Address) => void
}

/** State, Local Government Area, area and details. A new selection clears the levels below it. */
export function AddressForm({ value, errors, onAddressChange }: AddressFormProps) {
  // The pickers keep `select`, so it must not change at each key that is typed in another field.
  const latest = useLatest({ value, onAddressChange })
  const hasNoAreas = useHasNoAreas(value)
  const change = (part: Partial<Address>) => latest.current.onAddressChange({ ...latest.current.value, ...part })

  function select(level: Level, { areaName, areaCode }: AreaOption) {
    const { name, code } = LEVELS[level]
    const isSame = latest.current.value[name] === areaName
    change({ ...(!isSame && emptyFrom(level)), [name]: areaName, [code]: areaCode })
  }

  const { stateName, stateCode, areaName, areaCode, lgaName, lgaCode } = value
  return (
    <>
      <AddressPicker level="state" name={stateName} code={stateCode} error={errors?.stateName} onSelect={select} />
      <AddressPicker
        level="lga"
        name={areaName}
        code={areaCode}
        parentName={stateName}
        error={errors?.areaName}
        onSelect={select}
      />
      {!hasNoAreas && (
        <AddressPicker
          level="area"
          name={lgaName}
          code={lgaCode}
          parentName={areaName}
          stateName={stateName}
          error={errors?.lgaName}
          onSelect={select}
        />
      )}
      <TextInput
        label={DEFAULT_LABELS.ADDRESS_DETAIL}
        placeholder={DEFAULT_PLACEHOLDERS.ADDRESS_DETAIL}
        autoCapitalize="words"
        maxLength={200}
        value={value.addressDetail}
        error={errors?.addressDetail}
        onChangeText={addressDetail => change({ addressDetail })}
      />
    </>
  )
}
