import { useLatest } from 'design-kit'
import { type Ref, useImperativeHandle, useState } from 'react'
import { type AddressErrors, AddressForm as Form } from '../../../businessInfo/contact/AddressForm'
import { LEVELS } from '../../../businessInfo/contact/constants'
import { type Address, INITIAL_ADDRESS_DATA, isAddressComplete } from '../../../businessInfo/record'

export interface AddressFormHandle {
  getAddressData(): Address
  setAddressData(part: Partial<Address>): void
  clearAddress(): void
  /** The pickers show nothing until the next change; the value stays. */
  clearSelections(): void
  /** Shows nothing: an error is passed to `onValidationError`. */
  validateAddress(): boolean
  /** Does nothing. */
  showValidationError(): void
  reset(): void
  /** A picker without a new message keeps its error; the address details do not. */
  setErrors(errors: AddressErrors): void
}

export interface AddressFormProps {
  ref?: Ref<AddressFormHandle>
  /** The controlled value. Without it the form has its own state, starting with `initialValue`. */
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

/** Empties the pickers of the levels that lack a name or a code; without an address all of them. */
const blanksOf = (address?: Address) =>
  Object.fromEntries(
    Object.values(LEVELS)
      .filter(({ name, code }) => !address?.[name] || !address[code])
      .flatMap(({ name, code }) => [name, code].map(key => [key, ''])),
  )

/** The form's address, for a page that uses a ref. */
export function AddressForm({ ref, value, initialValue, required, ...on }: AddressFormProps) {
  const start = { ...INITIAL_ADDRESS_DATA, ...initialValue }
  const [own, setOwn] = useState(start)
  const [blanks, setBlanks] = useState({})
  const [errors, setErrors] = useState<AddressErrors>({})
  const address = value ?? own
  const latest = useLatest({ address, ...on })

  function change(next: Address) {
    setOwn(next)
    setBlanks({})
    latest.current.onAddressChange?.(next)
  }

  useImperativeHandle(ref, () => ({
    getAddressData: () => latest.current.address,
    setAddressData: part => change({ ...latest.current.address, ...part }),
    clearSelections: () => setBlanks(blanksOf()),
    clearAddress: () => change(INITIAL_ADDRESS_DATA),
    validateAddress() {
      const isValid = !required || isAddressComplete(latest.current.address)
      if (!isValid) latest.current.onValidationError?.(INCOMPLETE)
      return isValid
    },
    showValidationError() {},
    reset() {
      change(start)
      setBlanks(blanksOf(start))
    },
    setErrors: next => setErrors(before => ({ ...before, addressDetail: undefined, ...next })),
  }))

  return <Form value={{ ...address, ...blanks }} errors={errors} onAddressChange={change} />
}
