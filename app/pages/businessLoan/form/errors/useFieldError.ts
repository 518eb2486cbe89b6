import { useState } from 'react'
import { extractFieldError } from '../rules'
import {
  type ClearRule,
  type ErrorClearCondition,
  type ErrorDisplayType,
  type ErrorSeverity,
  shouldHideError,
} from './model'

/** What text fields and pickers are told about their errors. */
export interface FieldErrorProps {
  fieldName?: string
  /** Comes before the server's. */
  error?: string | null
  /** A reply, or a node's data, in which the field finds its error by `fieldName`. */
  apiData?: object | null
  /** Whether an edit may hide the error. */
  enableErrorClear?: boolean
  clearCondition?: ErrorClearCondition
  customClearCondition?: (value: string) => boolean
  /** Off, the error is a plain line whatever the next two say. */
  useUniversalErrorDisplay?: boolean
  errorDisplayType?: ErrorDisplayType
  errorSeverity?: ErrorSeverity
  /** Taken, without effect: the fields log nothing. */
  enableDebug?: boolean
}

/**
 * A field's error. The display gets the value only once the user has edited it since the error came: an error about a
 * filled field would otherwise hide as it arrives.
 */
export function useFieldError(props: FieldErrorProps, value: string) {
  const { fieldName, useUniversalErrorDisplay = true } = props
  const given = props.error || extractFieldError(props.apiData, fieldName)
  const [state, setState] = useState<{ given: string | null; set?: string[]; isEdited?: boolean }>({ given })
  if (state.given !== given) setState({ given })

  const rule: ClearRule<string> = {
    currentValue: state.isEdited ? value : undefined,
    clearOnInput: props.enableErrorClear,
    clearCondition: props.clearCondition,
    customClearCondition: props.customClearCondition,
  }
  const errors = state.set ?? (given ? [given] : [])
  const setErrors = (set?: string[] | null) => setState(before => ({ given: before.given, set: set ?? [] }))

  return {
    isShown: errors.length > 0 && !shouldHideError(rule),
    /** For `UniversalErrorDisplay`. */
    display: {
      ...rule,
      fieldName,
      errors,
      ...(useUniversalErrorDisplay && { displayType: props.errorDisplayType, severity: props.errorSeverity }),
    },
    noteEdit() {
      if (errors.length > 0 && !state.isEdited) setState(before => ({ ...before, isEdited: true }))
    },
    setErrors,
    clearErrors: () => setErrors([]),
  }
}
