/*
 * Shows the address form and reacts when a save of the address is refused. The caller's
 * `onRefusal` is asked first; if it does not take the refusal, the code is turned into a title, a
 * text and, for some codes, a level to clear. The same text then stands in the dialog and at the
 * field of that level.
 */
import { useRef, useState } from 'react'
import { ValidationErrorDialog, type ValidationErrorHandle } from '../../form/uploads'
import {
  getAddressBusinessDefaultMessage,
  getAddressBusinessErrorTitle,
  SAVE_ERRORS,
} from '../../shared/businessInfo/addressErrors'
import { AddressForm, type AddressFormProps } from './AddressForm'
import { useAddressErrorEvents } from './addressErrorEvents'
import { ADDRESS_ERROR_CODES, DEFAULT_ERROR_MESSAGES, emptyFrom, LEVELS, type Level } from './constants'

/**
 * A code that is not listed here gives undefined: the dialog still shows, but no field is marked
 * or cleared.
 */
export const REFUSED_LEVELS: Record<string, Level | undefined> = {
  [ADDRESS_ERROR_CODES.STATE_VALIDATION_FAILED]: 'state',
  [ADDRESS_ERROR_CODES.LGA_VALIDATION_FAILED]: 'lga',
  [ADDRESS_ERROR_CODES.AREA_VALIDATION_FAILED]: 'area',
}

/**
 * Uses `||`, so an empty message also falls through to the default texts.
 */
export const refusalText = (code: string, message?: string) =>
  message || DEFAULT_ERROR_MESSAGES[code] || getAddressBusinessDefaultMessage(code)

export const refusalTitle = (code: string) => SAVE_ERRORS[code]?.title ?? getAddressBusinessErrorTitle(code)

interface AddressInputProps extends AddressFormProps {
  /** Return true to handle the refusal yourself. */
  onRefusal?: (code: string, message: string) => boolean
}

/** The address. If a save of it is refused, a dialog shows why, and the refused level is cleared with all below it. */
export function AddressInput({ value, errors, onAddressChange, onRefusal }: AddressInputProps) {
  const dialog = useRef<ValidationErrorHandle>(null)
  const [refusal, setRefusal] = useState<AddressFormProps['errors']>()

  useAddressErrorEvents((code, message) => {
    if (onRefusal?.(code, message)) return
    const level = REFUSED_LEVELS[code]
    const text = refusalText(code, message)
    dialog.current?.show(refusalTitle(code), text)
    if (!level) return
    setRefusal({ [LEVELS[level].name]: text })
    // For 'lga' this empties areaName, areaCode, lgaName, lgaCode and the details, and keeps the
    // state.
    onAddressChange({ ...value, ...emptyFrom(level), addressDetail: '' })
  })

  return (
    <>
      <AddressForm value={value} errors={{ ...errors, ...refusal }} onAddressChange={onAddressChange} />
      <ValidationErrorDialog ref={dialog} />
    </>
  )
}
