/*
 * Separates a node's business fields from its system fields, and prepares, merges and validates
 * them. The split rests on one list of system names, so a name that is not in it counts as
 * business data and goes into the confirm request. Emptiness is also decided in one place, which
 * submission, cleaning and validation share. The functions keep no state and return new objects
 * instead of changing the page data.
 */
import { type PageData, pickFields } from '../../../route/data/fields'
import type { NodeKey } from '../../../route/model'

export type { PageMetadata, StepInfo } from '../../../route/data/fields'
export { type PageData, pickFields }

/** These are not sent with the confirm; all other fields are. */
const SYSTEM_FIELDS = ['nodeId', 'applyId', 'stepInfo', 'pageMetadata', 'validationStatus', 'cacheMetadata']

export const isSystemField = (key: unknown) => typeof key === 'string' && SYSTEM_FIELDS.includes(key)
/**
 * Not simply the opposite of `isSystemField`: a key that is not a string is neither.
 */
export const isBusinessField = (key: unknown) => typeof key === 'string' && !SYSTEM_FIELDS.includes(key)

/** Spaces, false and 0 are not empty. */
export const isEmptyValue = (value: unknown) => (value ?? '') === ''

export const getBusinessFieldKeys = (data: PageData) => Object.keys(data).filter(isBusinessField)

/**
 * For example, `{ nodeId: 'cac', note: '', count: 0 }` becomes `{ count: 0 }`.
 */
export const extractBusinessDataForSubmission = (pageData: PageData) =>
  pickFields(pageData, (key, value) => isBusinessField(key) && !isEmptyValue(value))

export const extractSystemMetadata = (pageData: PageData) =>
  pickFields(pageData, (key, value) => isSystemField(key) && value !== undefined)

/**
 * A custom parameter replaces the extracted fields entirely and is sent as given, without the
 * filter for system fields and empty values.
 */
export const buildNodeConfirmRequest = (
  pageData: PageData & NodeKey,
  options: { isSkip?: boolean; isFinalSubmit?: boolean; customNodeConfirmParam?: object } = {},
) => ({
  applyId: pageData.applyId,
  nodeId: pageData.nodeId,
  isSkip: options.isSkip ?? false,
  isFinalSubmit: options.isFinalSubmit ?? true,
  nodeConfirmParam: options.customNodeConfirmParam ?? extractBusinessDataForSubmission(pageData),
})

/**
 * Without `keepExisting`, just the two ids survive from the old page, so `stepInfo` and the other
 * system fields are lost. `businessData` comes last and can overwrite even the ids.
 */
export const mergeBusinessDataToPageData = (pageData: PageData, businessData: PageData, keepExisting = true) => ({
  ...(keepExisting ? pageData : { nodeId: pageData.nodeId, applyId: pageData.applyId }),
  ...businessData,
})

export const mergeSystemMetadataToPageData = (pageData: PageData, metadata: PageData) => ({ ...pageData, ...metadata })

/**
 * Trims before it tests for emptiness, so that blanks are dropped: `{ a: ' x ', b: '  ', c: 0 }`
 * becomes `{ a: 'x', c: 0 }`. Strings inside nested objects are left as they are.
 */
export function cleanPageData(data: PageData) {
  const trimmed = Object.entries(data).map(([key, value]) => [key, typeof value === 'string' ? value.trim() : value])
  return pickFields(Object.fromEntries(trimmed), (_key, value) => !isEmptyValue(value))
}

interface FieldRule {
  required?: boolean
  minLength?: number
  maxLength?: number
  /**
   * Use no `g` or `y` flag: with those, `test` remembers its position between calls, and the same
   * value could pass once and fail the next time.
   */
  pattern?: RegExp
  /** Returns true, or a message. */
  validator?: (value: unknown) => unknown
}

export interface ValidationResult {
  isValid: boolean
  errors: string[]
  fieldErrors?: Record<string, string>
}

/** Returns true, or an error message. */
export function validateField(name: string, value: unknown, rule: FieldRule): true | string {
  const { required, minLength, maxLength, pattern, validator } = rule
  // An empty optional value passes here, so the later checks, including `validator`, never see an
  // empty one.
  if (isEmptyValue(value)) return !required || `${name} is required`
  // Lengths and the pattern apply to strings alone; a number or an object goes straight to
  // `validator`.
  if (typeof value === 'string') {
    if (minLength && value.length < minLength) return `${name} must be at least ${minLength} characters`
    if (maxLength && value.length > maxLength) return `${name} must not exceed ${maxLength} characters`
    if (pattern && !pattern.test(value)) return `${name} format is invalid`
  }
  const answer = validator ? validator(value) : true
  return answer === true || typeof answer === 'string' ? answer : `${name} is invalid`
}

const REQUIRED = { required: true }

/** These apply to every node, even to one without an address. So do not disable a button by the result. */
const DEFAULT_RULES = { stateName: REQUIRED, lgaName: REQUIRED, areaName: REQUIRED, addressDetail: REQUIRED }

/** A rule that is null turns the default one off. */
export function validatePageData(data: PageData, extraRules?: Record<string, FieldRule | null>): ValidationResult {
  // A rule replaces the default one for that field as a whole. `{ stateName: { minLength: 3 } }`
  // therefore also makes the field optional, unless it repeats `required`.
  const failures = Object.entries<FieldRule | null>({ ...DEFAULT_RULES, ...extraRules }).flatMap(([name, rule]) => {
    const answer = !rule || validateField(name, data[name], rule)
    return answer === true ? [] : [[name, answer] as const]
  })
  return {
    isValid: !failures.length,
    errors: failures.map(([, text]) => text),
    fieldErrors: Object.fromEntries(failures),
  }
}

export default {
  extractBusinessDataForSubmission,
  extractSystemMetadata,
  buildNodeConfirmRequest,
  mergeBusinessDataToPageData,
  mergeSystemMetadataToPageData,
  validateField,
  validatePageData,
  cleanPageData,
  getBusinessFieldKeys,
  isBusinessField,
  isSystemField,
}
