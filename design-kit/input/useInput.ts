import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { REQUIRED_MESSAGE, type Rule } from './rules'
import type { TextFieldProps } from './TextField'
import { useFieldErrors } from './useFieldErrors'
import { useShownText } from './useShownText'

export type InputHandle = {
  /** False while an error shows. A field that was never touched has none. */
  isValidValue: () => { isValid: boolean }
  /** Shows the first text as the field's error; an empty list clears it. */
  setErrors: (errors?: string[] | null) => void
}

export type InputState = {
  ref?: Ref<InputHandle>
  /** Controls the text; without it, the field keeps its own. */
  value?: string | null
  onChangeText?: (text: string) => void
  /** Called with the new text. */
  onChange?: (text: string) => void
  onClear?: () => void
  required?: boolean
  requiredMsg?: string
  rules?: Rule[]
} & Omit<TextFieldProps, 'ref' | 'value' | 'onChange' | 'style'>

/** The state of a labelled field: its text, errors and focus. Pass `fieldProps` to the text field. */
export function useInput(props: InputState) {
  const {
    ref,
    value,
    onChangeText,
    onChange,
    onClear,
    onFocus,
    onBlur,
    onSubmitEditing,
    required = true,
    requiredMsg = REQUIRED_MESSAGE,
    rules = [],
    ...rest
  } = props
  const [inputValue, setInputValue] = useShownText(value)
  const [isFocus, setIsFocus] = useState(false)
  const { errors, check, forgetScreen, setErrors } = useFieldErrors()
  const lastTyped = useRef<string>(undefined)
  const lastValue = useRef(value)

  const validate = (text: string) => check(text, rules, required && text === '' ? [requiredMsg] : [])

  useEffect(() => {
    if (value === lastValue.current) return
    lastValue.current = value
    if (value == null) return
    if (value !== lastTyped.current) forgetScreen()
    validate(value)
  }, [value])

  useImperativeHandle(ref, () => ({ isValidValue: () => ({ isValid: errors.length === 0 }), setErrors }))

  function take(text: string) {
    lastTyped.current = text
    forgetScreen()
    setInputValue(text)
    validate(text)
  }

  const fieldProps: TextFieldProps = {
    ...rest,
    value: inputValue,
    onChangeText(text) {
      if (value == null) take(text)
      else {
        lastTyped.current = text
        forgetScreen()
      }
      onChangeText?.(text)
    },
    onChange: event => onChange?.(event.nativeEvent.text),
    onSubmitEditing(event) {
      onChangeText?.(inputValue)
      onSubmitEditing?.(event)
    },
    onFocus(event) {
      setIsFocus(true)
      onFocus?.(event)
    },
    onBlur(event) {
      validate(inputValue)
      setIsFocus(false)
      onBlur?.(event)
    },
  }

  return {
    inputValue,
    errors,
    isFocus,
    fieldProps,
    clear() {
      take('')
      onChangeText?.('')
      onClear?.()
    },
  }
}
