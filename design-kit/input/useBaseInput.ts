import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { Keyboard, type TextInputInstance } from 'react-native'
import { useLatest } from '../useLatest'
import { REQUIRED_MESSAGE, type Rule } from './rules'
import type { TextFieldProps } from './TextField'
import { useFieldErrors } from './useFieldErrors'
import { useShownText } from './useShownText'

export type BaseInputHandle = {
  clear: () => void
  focus: () => void
  blur: () => void
  isFocused: () => boolean
  getInputValue: () => string
  /** Shows the first text as the field's error; an empty list clears it. */
  setErrors: (errors?: string[] | null) => void
  setNativeProps: (props: object) => void
  /** Changes the text on screen; the screen's `value` stays as it is. */
  updateInputValue: (text: string) => void
  /** Removes the field's formatting from a text. */
  unFormatValue: (text: string) => string
}

export type BaseInputState = {
  ref?: Ref<BaseInputHandle>
  /** Controls the text; without it, the field keeps its own. */
  value?: string | null
  /** Formats an accepted text; the field shows the result and passes it to `onChangeText`. */
  format?: (text: string) => string
  unFormat?: (text: string) => string
  onClear?: () => void
  /** Marks the label; an empty field is then an error. */
  required?: boolean
  /** What the screen has found wrong. Shows for as long as it is given, in place of what the rules find. */
  error?: string | false
  rules?: Rule[]
  /** Runs the rules on blur. */
  outOfFocusVerification?: boolean
  /** Blurs the field when the keyboard closes. */
  handlerKeyboard?: boolean
} & Omit<TextFieldProps, 'ref' | 'value' | 'style' | 'onPress'>

const asTyped = (text: string) => text

/**
 * The state of `BaseInput`; pass `fieldProps` to the text field. `onChangeText` runs before the rules, which may read the
 * state that the screen has set there.
 */
export function useBaseInput(props: BaseInputState) {
  const {
    ref,
    value,
    format,
    accept = format && asTyped,
    unFormat = asTyped,
    onChangeText,
    onChange,
    onFocus,
    onBlur,
    onClear,
    required = false,
    error,
    rules = [],
    outOfFocusVerification = true,
    handlerKeyboard = true,
    ...rest
  } = props
  const field = useRef<TextInputInstance>(null)
  const [text, setText] = useShownText(value)
  const [isFocus, setIsFocus] = useState(false)
  const { errors, check, clearFound, forgetScreen, setErrors } = useFieldErrors(error || '')

  function validate() {
    if (text === '') return check('', [], required ? [REQUIRED_MESSAGE] : [])
    clearFound()
    check(text, rules)
  }

  const [edits, setEdits] = useState(0)
  const lastTyped = useRef<string>(undefined)
  const judged = useRef({ value, edits })
  useEffect(() => {
    const before = judged.current
    if (before.value === value && before.edits === edits) return
    judged.current = { value, edits }
    if (before.value !== value && value !== lastTyped.current) forgetScreen()
    validate()
  }, [value, edits])

  useEffect(() => {
    if (!isFocus || !handlerKeyboard) return
    const subscription = Keyboard.addListener('keyboardDidHide', () => field.current?.blur())
    return () => subscription.remove()
  }, [isFocus, handlerKeyboard])

  const shown = useLatest(text)
  useImperativeHandle(ref, () => ({
    clear() {
      setText('')
      setErrors([])
    },
    focus: () => field.current?.focus(),
    blur: () => field.current?.blur(),
    isFocused: () => field.current?.isFocused() ?? false,
    getInputValue: () => shown.current,
    setErrors,
    setNativeProps: nativeProps => field.current?.setNativeProps?.(nativeProps),
    updateInputValue: setText,
    unFormatValue: unFormat,
  }))

  function take(next: string) {
    lastTyped.current = next
    forgetScreen()
    if (value == null || value === next) setText(next)
    setEdits(edits + 1)
    onChangeText?.(next)
  }

  const fieldProps = {
    ...rest,
    ref: field,
    value: text,
    accept:
      accept &&
      (typed => {
        const accepted = accept(typed)
        return accepted === undefined || !format ? accepted : format(accepted)
      }),
    onChangeText: take,
    onChange,
    onFocus(event) {
      setIsFocus(true)
      onFocus?.(event)
    },
    onBlur(event) {
      setIsFocus(false)
      if (outOfFocusVerification) validate()
      onBlur?.(event)
    },
  } satisfies TextFieldProps

  return {
    text,
    errors,
    isFocus,
    fieldProps,
    clear() {
      take('')
      onClear?.()
    },
  }
}
