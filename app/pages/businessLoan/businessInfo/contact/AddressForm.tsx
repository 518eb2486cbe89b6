import { useLatest } from 'design-kit'
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { type FormFieldHandle, TextInput } from '../../form'
import { type Address, INITIAL_ADDRESS_DATA, isAddressComplete } from '../record'
import { AddressPicker, type AddressPickerHandle, type AreaOption } from './AddressPicker'
import { DEFAULT_LABELS, DEFAULT_PLACEHOLDERS, emptyFrom, LEVEL_ORDER, LEVELS, type Level } from './constants'

type AddressErrors = Partial<Pick<Address, 'stateName' | 'lgaName' | 'areaName' | 'addressDetail'>>

export interface AddressFormHandle {
  getAddressData(): Address
  setAddressData(part: Partial<Address>): void
  clearAddress(): void
  /** The pickers show nothing; the value stays. */
  clearSelections(): void
  /** Shows nothing: a failure goes to `onValidationError`. */
  validateAddress(): boolean
  /** Does nothing. */
  showValidationError(): void
  reset(): void
  /** A picker without a message keeps its error; the details do not. */
  setErrors(errors: AddressErrors): void
}

export interface AddressFormProps {
  ref?: Ref<AddressFormHandle>
  /** The form follows it. Without it the form keeps its own, from `initialValue`. */
  value?: Address
  initialValue?: Partial<Address>
  required?: boolean
  onAddressChange?: (address: Address) => void
  onValidationError?: (error: { code: string; message: string; field: string }) => void
}

const INCOMPLETE = {
  code: 'VALIDATION_FAILED',
  message: 'Please complete all required address fields',
  field: 'addressData',
}

/** State, Local Government Area, area and details. A new choice empties the levels below it. */
export function AddressForm({
  ref,
  value,
  initialValue,
  required,
  onAddressChange,
  onValidationError,
}: AddressFormProps) {
  const start = { ...INITIAL_ADDRESS_DATA, ...initialValue }
  const [own, setOwn] = useState(start)
  const address = value ?? own
  // The pickers hold on to `select`: it must not change with each key that is typed beside them.
  const latest = useLatest({ address, onAddressChange })
  const state = useRef<AddressPickerHandle>(null)
  const lga = useRef<AddressPickerHandle>(null)
  const area = useRef<AddressPickerHandle>(null)
  const detail = useRef<FormFieldHandle>(null)

  function change(part: Partial<Address>) {
    const next = { ...latest.current.address, ...part }
    setOwn(next)
    latest.current.onAddressChange?.(next)
  }

  function select(level: Level, { areaName, areaCode }: AreaOption) {
    const { name, code } = LEVELS[level]
    const isSame = latest.current.address[name] === areaName
    change({ ...(!isSame && emptyFrom(level)), [name]: areaName, [code]: areaCode })
  }

  useImperativeHandle(ref, () => {
    const pickers = LEVEL_ORDER.map(level => ({ ...LEVELS[level], picker: { state, lga, area }[level] }))
    const clearSelections = () => pickers.forEach(({ picker }) => void picker.current?.clearSelection())
    return {
      getAddressData: () => latest.current.address,
      setAddressData: change,
      clearSelections,
      clearAddress: () => change(INITIAL_ADDRESS_DATA),
      validateAddress() {
        const isValid = !required || isAddressComplete(latest.current.address)
        if (!isValid) onValidationError?.(INCOMPLETE)
        return isValid
      },
      showValidationError() {},
      reset() {
        change(start)
        for (const { name, code, picker } of pickers) {
          if (start[name] && start[code]) picker.current?.setCurrentValue(start[name], start[code])
          else picker.current?.clearSelection()
        }
      },
      setErrors(errors) {
        for (const { name, picker } of pickers) if (errors[name]) picker.current?.setErrors([errors[name]])
        detail.current?.setErrors(errors.addressDetail ? [errors.addressDetail] : [])
      },
    }
  })

  const { stateName, stateCode, areaName, areaCode, lgaName, lgaCode } = address
  return (
    <>
      <AddressPicker ref={state} level="state" name={stateName} code={stateCode} onSelect={select} />
      <AddressPicker ref={lga} level="lga" name={areaName} code={areaCode} parentName={stateName} onSelect={select} />
      <AddressPicker
        ref={area}
        level="area"
        name={lgaName}
        code={lgaCode}
        parentName={areaName}
        stateName={stateName}
        onSelect={select}
      />
      <TextInput
        ref={detail}
        label={DEFAULT_LABELS.ADDRESS_DETAIL}
        placeholder={DEFAULT_PLACEHOLDERS.ADDRESS_DETAIL}
        autoCapitalize="words"
        maxLength={200}
        value={address.addressDetail}
        onChangeText={addressDetail => change({ addressDetail })}
      />
    </>
  )
}
