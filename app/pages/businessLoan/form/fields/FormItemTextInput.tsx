/*
 * Wraps the kit's input as a labelled form field whose value is held by the parent. Edits pass
 * through one function that notes them for the error logic before telling the parent, and a ref
 * offers focus, clearing and errors from outside. A second component adapts the same field to
 * pages that use onChangeText.
 */
import { type Accept, type BaseInputHandle, Box, Input } from 'design-kit'
import { type Ref, useImperativeHandle, useRef } from 'react'
import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native'
import { FieldLabel } from './FieldLabel'
import { type FieldErrorProps, useFieldError } from './useFieldError'

export interface FormFieldHandle {
  focus: () => void
  blur: () => void
  clear: () => void
  /** Shows the first of these instead of the field's error, until the next edit. */
  setErrors: (errors?: string[] | null) => void
  clearErrors: () => void
}

/**
 * The native props a caller may set. They are handed on one by one below, so a new name here has
 * no effect until it is passed there too.
 */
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
  /**
   * Null and undefined are drawn as an empty field. The parent has to store what onValueChange
   * reports, or the typed text does not stay.
   */
  value?: string | null
  /** Cleans a typed or pasted text, as `accept` of the kit. */
  accept?: Accept
  onValueChange?: (text: string) => void
  /** Called when the field was emptied by its button or its ref. */
  onClear?: () => void
  /**
   * Also read out as the accessibility label, which lets tests and screen readers find the field.
   */
  label?: string
  required?: boolean
  /**
   * Blocks editing and dims the field to 0.6, while readOnly blocks editing without dimming.
   */
  disabled?: boolean
  readOnly?: boolean
  containerStyle?: StyleProp<ViewStyle>
  inputStyle?: StyleProp<TextStyle>
  labelStyle?: StyleProp<TextStyle>
}

/** A form's text field, with a margin of 16 at both sides. */
export function FormItemTextInput({ ref, ...props }: FormItemTextInputProps) {
  const { value, onValueChange, onClear, label, disabled } = props
  const input = useRef<BaseInputHandle>(null)
  const { error, noteEdit } = useFieldError(props, value)

  function change(text: string) {
    // Comes first, so the edit is on record when the parent renders the new value.
    noteEdit()
    onValueChange?.(text)
  }

  // Has no dependency list, so the handle is renewed on each render and clear calls the current
  // callbacks.
  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
    clear() {
      // Emptying by ref counts as an edit and tells the parent '', exactly as typing would;
      // onClear follows once that is done.
      change('')
      onClear?.()
    },
    // Goes straight to the kit's input, bypassing the field's own error. Before the input is
    // mounted it does nothing.
    setErrors: errors => input.current?.setErrors(errors),
    clearErrors: () => input.current?.setErrors([]),
  }))

  return (
    <Box marginBottom="spacingX6" opacity={disabled ? 0.6 : 1} style={props.containerStyle}>
      <Input.Base
        ref={input}
        label={label && <FieldLabel text={label} required={props.required} style={props.labelStyle} />}
        accessibilityLabel={label}
        value={value ?? ''}
        error={error}
        accept={props.accept}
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
        onChangeText={change}
        onClear={onClear}
        onFocus={props.onFocus}
        onBlur={props.onBlur}
        onSubmitEditing={props.onSubmitEditing}
        testID={props.testID}
      />
    </Box>
  )
}

/**
 * Another name for the same component; no memo is applied, so it renders whenever its parent does.
 */
export { FormItemTextInput as MemoizedFormItemTextInput }

/**
 * Leaves out the lookup of an error in a reply, so such a page passes error itself.
 */
type BusinessLoanTextInputProps = Omit<FormItemTextInputProps, 'fieldName' | 'apiData' | 'onValueChange'> & {
  onChangeText?: (text: string) => void
}

/** The same field, for a page that passes the error's text. */
export function BusinessLoanTextInput({ onChangeText, autoCapitalize = 'none', ...props }: BusinessLoanTextInputProps) {
  // The ref travels inside props. fieldName and onValueChange come after the spread, so they hold
  // whatever props contains.
  return (
    <FormItemTextInput
      {...props}
      fieldName={props.testID ?? 'field'}
      autoCapitalize={autoCapitalize}
      onValueChange={onChangeText}
    />
  )
}
