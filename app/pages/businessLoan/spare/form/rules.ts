/*
 * Checks form values and turns failures into messages. `createValidationRules` builds rule
 * objects, `executeValidationRules` runs them in order, and `passes` picks the check by the rule's
 * type. A result of null means that the value passed. The separate validators return booleans and
 * can be used without rules.
 */
import dayjs from 'dayjs'
import { validateBVN, validateEmail } from '../../form/rules'

/**
 * Blank text, [] and {} fail. Other values go by truthiness, so 0 and false fail too.
 */
export function validateRequired(value: unknown) {
  if (typeof value === 'string') return value.trim() !== ''
  if (value && typeof value === 'object') return Object.keys(value).length > 0
  return !!value
}

/**
 * Whitespace is removed first. What remains must be 11 characters with the prefix 0, or 14 with
 * +234.
 */
export const validatePhone = (text: unknown) =>
  typeof text === 'string' && /^(\+234|0)[789][01]\d{8}$/.test(text.replace(/\s/g, ''))

/**
 * Empty text fails here but passes `validateMaxLength`, so a minimum length also makes a field
 * required.
 */
export const validateMinLength = (text: unknown, length: number) => !!text && String(text).length >= length

export const validateMaxLength = (text: unknown, length: number) => !text || String(text).length <= length

/**
 * Both limits are inclusive, and a missing one is open. NaN fails even without limits.
 */
export const validateNumberRange = (value: number, lowest?: number, highest?: number) =>
  value >= (lowest ?? -Infinity) && value <= (highest ?? Infinity)

/**
 * Lower-case letters are accepted, but spaces are not removed as they are for phones.
 */
export const validateCAC = (text: unknown) => typeof text === 'string' && /^[A-Z]{2}\d{6,8}$/.test(text.toUpperCase())

/** A number is a time in ms. */
export const validateDate = (value?: string | number | Date | null, _format?: string) => dayjs(value ?? null).isValid()

interface ValidationRule {
  type: 'required' | 'email' | 'phone' | 'custom'
  message: string
  validator?: (value: unknown) => unknown
}

/**
 * Email and phone accept an empty value, so an optional field needs no special case and a
 * mandatory one needs a "required" rule as well. Custom validators do get empty values.
 */
function passes(value: unknown, { type, validator }: ValidationRule) {
  if (type === 'required') return validateRequired(value)
  if (type === 'email') return !value || validateEmail(value)
  if (type === 'phone') return !value || validatePhone(value)
  return !validator || validator(value)
}

export const executeValidationRule = (value: unknown, rule: ValidationRule) =>
  passes(value, rule) ? null : rule.message

/** Returns the first message. A rule without a message fails silently. */
export function executeValidationRules(value: unknown, rules: ValidationRule[]) {
  // The order of the rules decides which message is shown, so "required" belongs first.
  for (const rule of rules) {
    const message = executeValidationRule(value, rule)
    if (message) return message
  }
  return null
}

const custom = (message: string, validator: ValidationRule['validator']): ValidationRule => ({
  type: 'custom',
  message,
  validator,
})

export const createValidationRules = {
  required: (message = 'This field is required'): ValidationRule => ({ type: 'required', message }),
  email: (message = 'Please enter a valid email address'): ValidationRule => ({ type: 'email', message }),
  phone: (message = 'Please enter a valid phone number'): ValidationRule => ({ type: 'phone', message }),
  // An empty message also gives way to the default here, while the rules above replace only
  // undefined. `minLength(3)` turns "ab" into "Minimum length is 3 characters".
  minLength: (length: number, message?: string) =>
    custom(message || `Minimum length is ${length} characters`, value => validateMinLength(value, length)),
  maxLength: (length: number, message?: string) =>
    custom(message || `Maximum length is ${length} characters`, value => validateMaxLength(value, length)),
  bvn: (message = 'Please enter a valid BVN (11 digits)') => custom(message, validateBVN),
  cac: (message = 'Please enter a valid CAC number') => custom(message, validateCAC),
}

/**
 * An unknown or missing condition keeps the error, and so does "custom" without a test.
 */
export function shouldClearError<Value>(value: Value, condition?: string, customTest?: (value: Value) => boolean) {
  if (condition === 'nonEmpty') return validateRequired(value)
  if (condition === 'custom') return !!customTest?.(value)
  return condition === 'anyChange'
}

/** Returns errors in a field's props, for developers. */
export const validateBaseProps = (props: Record<string, unknown>) => [
  ...['fieldName', 'label', 'placeholder']
    .filter(name => props[name] && typeof props[name] !== 'string')
    .map(name => `${name} must be a string`),
  ...['required', 'disabled']
    .filter(name => props[name] !== undefined && typeof props[name] !== 'boolean')
    .map(name => `${name} must be a boolean`),
]
