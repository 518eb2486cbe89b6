import { type RefObject, useEffect } from 'react'
import type { BaseInputHandle } from './useBaseInput'

type ErrorOfField = {
  inputRef: RefObject<Pick<BaseInputHandle, 'setErrors'> | null>
  errorText?: string
  value?: unknown
  /** Whatever else the error depends on; always as many. */
  dependencies?: unknown[]
}

/** Keeps a field's error in step with the screen's, after the field has judged its own text. */
export function useDelayedErrorSetter({ inputRef, errorText, value, dependencies = [] }: ErrorOfField) {
  useEffect(() => {
    if (!errorText) return
    inputRef.current?.setErrors([errorText, 'error'])
    return () => inputRef.current?.setErrors([])
  }, [errorText, value, ...dependencies])
}
