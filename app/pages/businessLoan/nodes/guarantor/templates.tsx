/*
 * Wraps the inputs of the guarantor card so that text, phone and picker fields take similar props.
 * The components keep no state: the value comes in from the caller, and changes go out through
 * callbacks.
 */
import { type Accept, Box, ErrorText, Input, useTheme } from 'design-kit'
import type { KeyboardTypeOptions } from 'react-native'
import { Picker } from '../../form'
import {
  GB_GUARANTOR_TEXT_FIELD_CONTAINER_STYLE,
  GB_GUARANTOR_TEXT_FIELD_ERROR_TEXT_STYLE,
  GB_PICKER_IN_GUARANTOR_CARD_STYLE,
  GuarantorBoostNationalPhoneInput,
  GuarantorBoostPhoneFieldFrame,
  type GuarantorFieldCopy,
} from '../../form/guarantor'
import type { CodeName } from '../components/dictionaries'

interface TypedField extends GuarantorFieldCopy {
  value: string
  errorText?: string
  onValueChange: (text: string) => void
  onBlur?: () => void
}

/**
 * The props not named here, such as `value`, `onBlur` and `accept`, go straight to the input.
 * Those set after the spread win over it.
 */
export function GuarantorBoostTextInputTemplate({
  fieldName,
  errorText,
  onValueChange,
  ...input
}: TypedField & { keyboardType?: KeyboardTypeOptions; accept?: Accept }) {
  const { colors } = useTheme()
  // `!!` turns an empty error text into false, so no bare string ends up inside the Box.
  return (
    <Box style={GB_GUARANTOR_TEXT_FIELD_CONTAINER_STYLE}>
      <Input.Base
        {...input}
        testID={fieldName}
        labelTextStyle={{ color: colors.colorTextMain }}
        onChangeText={onValueChange}
      />
      {!!errorText && <ErrorText style={GB_GUARANTOR_TEXT_FIELD_ERROR_TEXT_STYLE}>{errorText}</ErrorText>}
    </Box>
  )
}

/**
 * The error goes to the frame and not to the input. The label is also the input's accessibility
 * label, since the visible one belongs to the frame.
 */
export const GuarantorBoostPhoneNationalTemplate = ({
  fieldName,
  label,
  footnote,
  errorText,
  onValueChange,
  ...input
}: TypedField & { countryCode: string; footnote?: string }) => (
  <GuarantorBoostPhoneFieldFrame
    label={label}
    footnote={footnote}
    errorText={errorText}
    phoneInput={
      <GuarantorBoostNationalPhoneInput
        {...input}
        accessibilityLabel={label}
        testID={fieldName}
        onChangeText={onValueChange}
      />
    }
  />
)

interface PickerTemplateProps extends GuarantorFieldCopy {
  options: CodeName[]
  valueCode: string
  displayName: string
  apiData?: object
  onChange: (option: CodeName) => void
}

/**
 * Code and shown text are passed separately, so a name without a code can still be displayed.
 */
export const GuarantorBoostPickerTemplate = ({ valueCode, displayName, ...picker }: PickerTemplateProps) => (
  <Picker
    {...picker}
    showConfirmButtons
    value={valueCode}
    displayValue={displayName}
    containerStyle={GB_PICKER_IN_GUARANTOR_CARD_STYLE}
  />
)
