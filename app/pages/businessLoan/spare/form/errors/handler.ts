/*
 * Keeps a form's error texts in one state object, with one text for each field name. setError
 * fills a template and stores the result, handleInput removes it once the input satisfies the
 * clear condition, and clearError removes it outright. The updates build on the previous state, so
 * several calls in one event do not overwrite each other.
 */
import { useState } from 'react'
import { type ErrorClearCondition, shouldHideError } from './model'

export const DEFAULT_ERROR_CONFIG = {
  enableDebug: false,
  enableCache: true,
  cacheExpireTime: 300_000,
  enableDebounce: true,
  debounceDelay: 300,
  enableAutoClear: true,
  defaultClearCondition: 'nonEmpty' as ErrorClearCondition,
  maxErrorCount: 10,
  messageTemplates: {
    required: '{fieldName} is required',
    invalid: '{fieldName} is invalid',
    minLength: '{fieldName} must be at least {minLength} characters',
    maxLength: '{fieldName} must not exceed {maxLength} characters',
    pattern: '{fieldName} format is invalid',
    email: 'Please enter a valid email address',
    phone: 'Please enter a valid phone number',
    number: 'Please enter a valid number',
    date: 'Please enter a valid date',
  } as Record<string, string>,
}

export type ErrorHandlerConfig = typeof DEFAULT_ERROR_CONFIG

/** Not a deep merge: to change one template, pass all of them. */
export const createErrorHandlerConfig = (overrides?: Partial<ErrorHandlerConfig>): ErrorHandlerConfig => ({
  ...DEFAULT_ERROR_CONFIG,
  ...overrides,
})

/** A form's errors by field name. Nothing is cached or debounced. */
export function useUniversalErrorHandler(overrides?: Partial<ErrorHandlerConfig>) {
  // The hook reads just these four settings; the others do not change what it does.
  const { messageTemplates, maxErrorCount, enableAutoClear, defaultClearCondition } =
    createErrorHandlerConfig(overrides)
  const [errors, setErrors] = useState<Record<string, string>>({})
  const clearError = (fieldName: string) =>
    setErrors(before => Object.fromEntries(Object.entries(before).filter(([name]) => name !== fieldName)))

  return {
    errors,
    clearError,
    /** `message` is a text, or the key of a template that is filled with `values`. */
    setError(fieldName: string, message: string, values?: Record<string, string | number>) {
      // `values` can replace the name in the text: setError('bvn', 'required', { fieldName: 'BVN'
      // }) stores 'BVN is required' under 'bvn'.
      const fills: Record<string, unknown> = { fieldName, ...values }
      // A text that is no key of a template is used as it is. A gap without a value stays visible,
      // such as '{minLength}'.
      const text = (messageTemplates[message] ?? message).replace(/{(\w+)}/g, (gap, name) => String(fills[name] ?? gap))
      // Keeps the last entries. With a limit of 10, an eleventh field pushes out the first, while
      // a new text for a known field keeps its place.
      setErrors(before => Object.fromEntries(Object.entries({ ...before, [fieldName]: text }).slice(-maxErrorCount)))
    },
    // Call it with the new value. By default blank text leaves the error in place, and undefined
    // does so under each condition.
    handleInput(fieldName: string, currentValue: unknown, clearCondition?: ErrorClearCondition) {
      const rule = {
        currentValue,
        clearOnInput: enableAutoClear,
        clearCondition: clearCondition ?? defaultClearCondition,
      }
      if (shouldHideError(rule)) clearError(fieldName)
    },
  }
}
