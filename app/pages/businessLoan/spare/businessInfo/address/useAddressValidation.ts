import { useState } from 'react'
import type { Address } from '../../../businessInfo/record'
import { isNonBlank } from '../../../shared/texts'
import { validateField } from '../../route/node/fields'

interface AddressRule {
  field: keyof Address
  required?: boolean
  minLength?: number
  maxLength?: number
  pattern?: RegExp
  /** Returns the error, if there is one. */
  customValidator?: (text: string) => string | null | undefined
}

const RULES: AddressRule[] = [
  { field: 'stateName', required: true, minLength: 2, maxLength: 50 },
  { field: 'lgaName', required: true, minLength: 2, maxLength: 100 },
  { field: 'areaName', required: true, minLength: 2, maxLength: 100 },
  { field: 'addressDetail', required: true, minLength: 5, maxLength: 200 },
]

function errorOf(rule: AddressRule, value = '') {
  const validator = (text: unknown) => rule.customValidator?.(String(text)) || true
  const answer = validateField(rule.field, value.trim(), { ...rule, validator })
  return answer === true ? undefined : answer
}

export interface AddressValidationOptions {
  /** Returned unchanged. */
  enableRealTimeValidation?: boolean
  /** Applied after the built-in rules. */
  customRules?: AddressRule[]
  /** Ignored. */
  debugMode?: boolean
  /** The initial state is "not valid". */
  validateOnInit?: boolean
}

const UNCHECKED = {
  isValid: true,
  errors: [] as string[],
  fieldErrors: {} as Partial<Address>,
  isComplete: false,
}

export function useAddressValidation(options: AddressValidationOptions = {}) {
  const { enableRealTimeValidation = true, customRules = [], validateOnInit } = options
  const validationRules = [...RULES, ...customRules]
  const [validationResult, setResult] = useState({ ...UNCHECKED, isValid: !validateOnInit })

  function validateAddress(address: Partial<Address>) {
    const failures = validationRules.flatMap(rule => {
      const error = errorOf(rule, address[rule.field])
      return error ? [[rule.field, error] as const] : []
    })
    const result = {
      isValid: failures.length === 0,
      errors: failures.map(([, error]) => error),
      fieldErrors: Object.fromEntries(failures) as Partial<Address>,
      isComplete: RULES.every(({ field }) => isNonBlank(address[field])),
    }
    setResult(result)
    return result
  }

  return {
    ...validationResult,
    validationResult,
    validationRules,
    enableRealTimeValidation,
    validateAddress,
    validateSingleField(field: string, value?: string) {
      const rule = validationRules.find(other => other.field === field)
      return rule && errorOf(rule, value)
    },
    clearValidationErrors: () => setResult(UNCHECKED),
    getFieldError: (field: keyof Address) => validationResult.fieldErrors[field],
    isFieldValid: (field: keyof Address) => !validationResult.fieldErrors[field],
  }
}
