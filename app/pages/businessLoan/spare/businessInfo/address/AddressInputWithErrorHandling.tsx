import { type Ref, useImperativeHandle, useRef } from 'react'
import { REFUSED_LEVELS, refusalText, refusalTitle } from '../../../businessInfo/contact/AddressInput'
import { ADDRESS_ERROR_CODES, DEFAULT_ERROR_MESSAGES, emptyFrom, LEVELS } from '../../../businessInfo/contact/constants'
import type { Address } from '../../../businessInfo/record'
import { ValidationErrorDialog, type ValidationErrorHandle } from '../../../form/uploads'
import { AddressForm, type AddressFormHandle, type AddressFormProps } from './AddressForm'
import { type AddressValidationOptions, useAddressValidation } from './useAddressValidation'

export { ADDRESS_ERROR_CODES, DEFAULT_ERROR_MESSAGES }

export interface AddressInputHandle extends AddressFormHandle {
  /** Shows a refusal in a dialog, and marks the level that it is about. */
  showBusinessValidationError(code: string, message?: string): void
}

interface AddressInputProps extends Omit<AddressFormProps, 'ref'> {
  ref?: Ref<AddressInputHandle>
  onValidationErrorConfirm?: () => void
  /** A refusal with one of the codes clears its level and all below it. */
  autoHandleAddressClear?: boolean
  clearAddressErrorCodes?: string[]
  /** Checks the details with `useAddressValidation` while they are typed. `validateAddress` checks them too. */
  enableEnhancedValidation?: boolean
  validationConfig?: AddressValidationOptions
}

export function AddressInputWithErrorHandling({
  ref,
  onValidationErrorConfirm,
  autoHandleAddressClear = true,
  clearAddressErrorCodes = Object.keys(REFUSED_LEVELS),
  enableEnhancedValidation,
  validationConfig,
  onAddressChange,
  ...props
}: AddressInputProps) {
  const form = useRef<AddressFormHandle>(null)
  const dialog = useRef<ValidationErrorHandle>(null)
  const rules = useAddressValidation(validationConfig)

  function change(address: Address) {
    onAddressChange?.(address)
    if (!enableEnhancedValidation || !rules.enableRealTimeValidation) return
    const { fieldErrors } = rules.validateAddress(address)
    form.current?.setErrors({ addressDetail: address.addressDetail && fieldErrors.addressDetail })
  }

  useImperativeHandle(ref, () => {
    const inner = form.current as AddressFormHandle
    return {
      ...inner,
      validateAddress: () =>
        inner.validateAddress() && (!enableEnhancedValidation || rules.validateAddress(inner.getAddressData()).isValid),
      showBusinessValidationError(code, message) {
        const text = refusalText(code, message)
        const level = REFUSED_LEVELS[code]
        dialog.current?.show(refusalTitle(code), text, { onOk: onValidationErrorConfirm })
        if (level) inner.setErrors({ [LEVELS[level].name]: text })
        if (autoHandleAddressClear && clearAddressErrorCodes.includes(code))
          inner.setAddressData({ ...emptyFrom(level ?? 'state'), addressDetail: '' })
      },
    }
  })

  return (
    <>
      <AddressForm {...props} ref={form} onAddressChange={change} />
      <ValidationErrorDialog ref={dialog} />
    </>
  )
}
