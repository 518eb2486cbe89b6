/*
 * Wraps the form's text field and picker so that their error is drawn below them by
 * UniversalErrorDisplay. useErrorDisplay keeps the state for both: the error given by the props,
 * errors set through the ref, and whether the user has edited since. A change first marks the edit
 * and then goes to the page's listener. The wrapped field gets no error of its own.
 */
import { Box } from 'design-kit'
import { type ComponentProps, useImperativeHandle, useRef, useState } from 'react'
import { type FormFieldHandle, FormItemTextInput as TextField } from '../../../form/fields/FormItemTextInput'
import { errorOf, type FieldErrorProps } from '../../../form/fields/useFieldError'
import { BusinessLoanFormItemPicker, type FormItemPickerHandle } from '../../../form/pickers/FormItemPicker'
import {
  type ClearRule,
  type ErrorClearCondition,
  type ErrorDisplayType,
  type ErrorSeverity,
  shouldHideError,
} from './model'
import { UniversalErrorDisplay } from './UniversalErrorDisplay'

/** The form's fields, with options for how errors look and when they disappear. */
export interface ErrorOptions extends FieldErrorProps {
  /** Whether an edit can hide the error. */
  enableErrorClear?: boolean
  clearCondition?: ErrorClearCondition
  customClearCondition?: (value: string) => boolean
  /** If false, the error is a plain line, and the next two are ignored. */
  useUniversalErrorDisplay?: boolean
  errorDisplayType?: ErrorDisplayType
  errorSeverity?: ErrorSeverity
  /** Ignored: the fields log nothing. */
  enableDebug?: boolean
}

/** If an error appears while the field has a value, only an edit hides it. */
function useErrorDisplay(props: ErrorOptions, value: string) {
  const given = errorOf(props)
  const [state, setState] = useState<{ given?: string; set?: string[]; isEdited?: boolean }>({ given })
  // Setting state while rendering makes React render again at once, before the old error is shown.
  // A new error from the props thus drops both the errors set by ref and the edit mark.
  if (state.given !== given) setState({ given })

  // Until an edit the value is passed as undefined, which hides nothing. After it the rule follows
  // the value: with 'nonEmpty', typing '1' hides the error and deleting it brings the error back.
  const rule: ClearRule<string> = {
    currentValue: state.isEdited ? value : undefined,
    clearOnInput: props.enableErrorClear,
    clearCondition: props.clearCondition,
    customClearCondition: props.customClearCondition,
  }
  // An empty `set` also counts, so clearErrors hides the error from the props too.
  const errors = state.set ?? (given ? [given] : [])
  const look = props.useUniversalErrorDisplay !== false && {
    displayType: props.errorDisplayType,
    severity: props.errorSeverity,
  }
  // Leaves out `isEdited`, so errors that are set after an edit stay until the next one.
  const setErrors = (set?: string[] | null) => setState({ given, set: set ?? [] })
  return {
    line: !shouldHideError(rule) && <UniversalErrorDisplay {...look} fieldName={props.fieldName} errors={errors} />,
    noteEdit: () => setState(before => ({ ...before, isEdited: true })),
    handle: { setErrors, clearErrors: () => setErrors([]) },
  }
}

/**
 * Spread after the props: the inner field must not draw the error a second time, and the outer box
 * takes over the caller's style and the space below.
 */
const BARE = { error: undefined, apiData: undefined, containerStyle: { marginBottom: 0 } }

export function FormItemTextInput({ ref, ...props }: ComponentProps<typeof TextField> & ErrorOptions) {
  const field = useRef<FormFieldHandle>(null)
  const { line, noteEdit, handle } = useErrorDisplay(props, props.value ?? '')
  // `handle` comes last, so callers reach its setErrors and clearErrors and not any of the inner
  // field.
  useImperativeHandle(ref, () => ({ ...(field.current as FormFieldHandle), ...handle }))

  function change(text: string) {
    // Has to come before the listener: if that sets errors through the ref, they reset the edit
    // mark. In the other order the new errors would count as edited and could be hidden at once.
    noteEdit()
    props.onValueChange?.(text)
  }

  return (
    <Box marginBottom="spacingX6" style={props.containerStyle}>
      <TextField {...props} {...BARE} ref={field} onValueChange={change} />
      {line}
    </Box>
  )
}

type PickerProps = ComponentProps<typeof BusinessLoanFormItemPicker>

export function FormItemPicker({ ref, ...props }: PickerProps & ErrorOptions) {
  const field = useRef<FormItemPickerHandle>(null)
  // Prefers the text that is shown. As a string, a value of 0 becomes '0' and counts as filled.
  const { line, noteEdit, handle } = useErrorDisplay(props, String(props.displayValue ?? props.value ?? ''))
  useImperativeHandle(ref, () => ({ ...(field.current as FormItemPickerHandle), ...handle }))

  const change: PickerProps['onChange'] = option => {
    noteEdit()
    props.onChange?.(option)
  }

  return (
    <Box marginBottom="spacingX6" style={props.containerStyle}>
      <BusinessLoanFormItemPicker {...props} {...BARE} ref={field} onChange={change} />
      {line}
    </Box>
  )
}
