import { type BaseInputHandle, Box, Input, useTheme } from 'design-kit'
import { type Ref, useImperativeHandle, useRef } from 'react'
import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native'
import { UniversalErrorDisplay } from '../errors/UniversalErrorDisplay'
import { type FieldErrorProps, useFieldError } from '../errors/useFieldError'
import { FieldLabel } from './FieldLabel'

export interface FormFieldHandle {
  focus: () => void
  blur: () => void
  clear: () => void
  /** Shows these in place of the field's error, until another one is given. */
  setErrors: (errors?: string[] | null) => void
  clearErrors: () => void
}

type Typing =
  | 'placeholder'
  | 'keyboardType'
  | 'autoCapitalize'
  | 'autoCorrect'
  | 'secureTextEntry'
  | 'maxLength'
  | 'multiline'
  | 'numberOfLines'
  | 'autoFocus'
  | 'onFocus'
  | 'onBlur'
  | 'onSubmitEditing'
  | 'testID'

interface FormItemTextInputProps extends FieldErrorProps, Pick<TextInputProps, Typing> {
  ref?: Ref<FormFieldHandle>
  value?: string | null
  onValueChange?: (text: string) => void
  /** The field was emptied by its button or its handle. */
  onClear?: () => void
  label?: string
  required?: boolean
  disabled?: boolean
  readOnly?: boolean
  containerStyle?: StyleProp<ViewStyle>
  inputStyle?: StyleProp<TextStyle>
  labelStyle?: StyleProp<TextStyle>
}

/** A form's text field with its error line. It keeps 16 off both sides. */
export function FormItemTextInput({ ref, ...props }: FormItemTextInputProps) {
  const { value, onValueChange, onClear, label, disabled, testID } = props
  const { colors } = useTheme()
  const input = useRef<BaseInputHandle>(null)
  const error = useFieldError(props, value ?? '')

  function change(text: string) {
    error.noteEdit()
    onValueChange?.(text)
  }

  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
    clear() {
      change('')
      onClear?.()
    },
    setErrors: error.setErrors,
    clearErrors: error.clearErrors,
  }))

  return (
    <Box marginBottom="spacingX6" opacity={disabled ? 0.6 : 1} style={props.containerStyle}>
      <Input.Base
        ref={input}
        label={label && <FieldLabel text={label} required={props.required} style={props.labelStyle} />}
        accessibilityLabel={label}
        value={value ?? ''}
        editable={!disabled && !props.readOnly}
        inputType={props.secureTextEntry ? 'password' : 'input'}
        placeholder={props.placeholder}
        keyboardType={props.keyboardType}
        autoCapitalize={props.autoCapitalize}
        autoCorrect={props.autoCorrect}
        autoFocus={props.autoFocus}
        maxLength={props.maxLength}
        multiline={props.multiline}
        numberOfLines={props.numberOfLines}
        inputStyle={props.inputStyle}
        inputWrapStyle={error.isShown && { borderBottomColor: colors.colorError }}
        onChangeText={change}
        onClear={onClear}
        onFocus={props.onFocus}
        onBlur={props.onBlur}
        onSubmitEditing={props.onSubmitEditing}
        testID={testID}
      />
      <UniversalErrorDisplay {...error.display} testID={testID && `${testID}-error`} />
    </Box>
  )
}

export { FormItemTextInput as MemoizedFormItemTextInput }

type BusinessLoanTextInputProps = Omit<FormItemTextInputProps, 'fieldName' | 'apiData' | 'onValueChange'> & {
  onChangeText?: (text: string) => void
}

/** The same field, for a page that knows the error's text itself. */
export function BusinessLoanTextInput({ onChangeText, autoCapitalize = 'none', ...props }: BusinessLoanTextInputProps) {
  return (
    <FormItemTextInput
      {...props}
      fieldName={props.testID ?? 'field'}
      autoCapitalize={autoCapitalize}
      onValueChange={onChangeText}
    />
  )
}
