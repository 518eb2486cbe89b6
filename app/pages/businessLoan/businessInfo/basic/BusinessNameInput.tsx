/*
 * Shows the business name input and, when it loses focus, asks the back-end about the name. The
 * hook puts messages straight into the input through its ref, so they do not pass through the
 * parent's props or the stored record.
 */
import { type BaseInputHandle, Box, Input, useLatest } from 'design-kit'
import { type RefObject, useRef } from 'react'
import { checkBusinessName } from '../../api'
import { isNonBlank } from '../../shared/texts'
import { API_RESPONSE_CODES, ERROR_MESSAGES } from '../constants'

const REFUSALS: Record<string, string | undefined> = {
  [API_RESPONSE_CODES.BUSINESS_NAME_VALIDATION_FAILED]: ERROR_MESSAGES.BUSINESS_NAME_VALIDATION_FAILED,
  [API_RESPONSE_CODES.NETWORK_ERROR]: ERROR_MESSAGES.NETWORK_CONNECTION_FAILED,
}

/**
 * Resolves to the list of messages to show, empty when the name is accepted. The back-end's own
 * text comes first, then the `REFUSALS` entry for the code, then the general system error. A
 * rejected request turns into the network message instead of an exception.
 */
const objectionsTo = (content: string) =>
  checkBusinessName({ content }).then(
    ({ respCode, respMsg }) => {
      if (respCode === API_RESPONSE_CODES.SUCCESS) return []
      return [isNonBlank(respMsg) ? respMsg : (REFUSALS[respCode] ?? ERROR_MESSAGES.SYSTEM_ERROR)]
    },
    () => [ERROR_MESSAGES.NETWORK_CONNECTION_FAILED],
  )

interface NameField {
  businessName?: string
  inputRef: RefObject<Pick<BaseInputHandle, 'setErrors'> | null>
}

/** The back-end checks the name. Its result only shows below the field: it does not block the step. */
export function useBusinessNameValidation({ businessName, inputRef }: NameField) {
  const typed = useLatest(businessName)
  const setErrors = (errors: string[]) => inputRef.current?.setErrors(errors)

  async function validateBusinessName() {
    if (!inputRef.current) return
    // A blank name gets its message at once and costs no request.
    if (!isNonBlank(businessName)) return setErrors([ERROR_MESSAGES.BUSINESS_NAME_REQUIRED])
    setErrors([])
    const errors = await objectionsTo(businessName.trim())
    // The text may have changed during the request. If "Joe" was sent and the field now holds
    // "Joe's", the answer for "Joe" is dropped.
    if (typed.current === businessName) setErrors(errors)
  }

  return { validateBusinessName, setErrors, clearErrors: () => setErrors([]) }
}

interface BusinessNameInputProps {
  value: string
  onChangeText: (text: string) => void
  onFocus?: () => void
  placeholder?: string
  label?: string
  required?: boolean
}

export function BusinessNameInput({
  placeholder = 'Please enter your business name',
  label = 'Business Name',
  required = true,
  ...field
}: BusinessNameInputProps) {
  const inputRef = useRef<BaseInputHandle>(null)
  const { validateBusinessName } = useBusinessNameValidation({ businessName: field.value, inputRef })
  return (
    <Box marginBottom="spacingX6">
      <Input.Base
        {...field}
        ref={inputRef}
        label={label}
        placeholder={placeholder}
        required={required}
        outOfFocusVerification={false}
        onBlur={() => void validateBusinessName()}
      />
    </Box>
  )
}
