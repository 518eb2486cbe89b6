import { type RefObject, useEffect } from 'react'
import type { BaseInputHandle } from './useBaseInput'

type ErrorOfField = {
  inputRef: RefObject<Pick<BaseInputHandle, 'setErrors'> | null>
  errorText?: string
  value?: unknown
  /** Other effect dependencies of the error; their number must not change. */
  dependencies?: unknown[]
}

/** Shows the screen's error in a field, after the field has run its own rules. */
export function useDelayedErrorSetter({ inputRef, errorText, value, dependencies = [] }: ErrorOfField) {
  useEffect(() => {
    if (!errorText) return
    inputRef.current?.setErrors([errorText, 'error'])
    return () => inputRef.current?.setErrors([])
  }, [errorText, value, ...dependencies])
}
