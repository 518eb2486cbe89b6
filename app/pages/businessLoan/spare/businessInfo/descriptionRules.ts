/*
 * Defines the fields of the description step with their defaults, and decides whether a filled
 * description is complete. Raw data goes through normalizeDescriptionFormData, which fills the
 * gaps from FORM_FIELDS, and the result can then be passed to validateDescriptionForm. That
 * function runs the unconditional rules first and then the cascade rules, which depend on the
 * answers the first group has already checked. The functions are pure and share no changing state.
 */
import { is_obj } from 'app/utils'
import { type BusinessInfo, type BusinessInfoFields, initialBusinessInfo, pick } from '../../businessInfo/record'
import { isValidNairaAmount } from '../../form/nairaAmount'
import { isNonBlank } from '../../shared/texts'

export type Description = Pick<
  BusinessInfoFields,
  | `${'businessPremise' | 'employmentCategory' | 'categoryOfBusinessByAnnualTurnover'}${'Code' | 'Name'}`
  | 'businessOwnership'
  | 'businessAddressPhoto'
  | 'yearOfBusinessStarted'
  | 'businessArea'
  | 'annualTurnover'
  | 'isChainStore'
  | 'chainStoreNumber'
  | 'isQbPos'
  | 'posName'
  | 'otherPosName'
>

/** The fields of the description step, with their defaults, in the order in which other functions return them. */
export const FORM_FIELDS = pick(initialBusinessInfo, [
  ...['businessPremiseCode', 'businessPremiseName', 'businessOwnership', 'businessAddressPhoto'],
  ...['yearOfBusinessStarted', 'businessArea', 'categoryOfBusinessByAnnualTurnoverCode'],
  ...['categoryOfBusinessByAnnualTurnoverName', 'annualTurnover', 'employmentCategoryCode', 'employmentCategoryName'],
  ...['isChainStore', 'chainStoreNumber', 'isQbPos', 'posName', 'otherPosName'],
]) as Description

type Source = Record<string, unknown> | null | undefined

export const getFormFieldKeys = (fields: object) => Object.keys(fields)

/**
 * Keeps just the keys of `fields`, and takes the default where the source has null or undefined.
 * Empty strings, 0 and false are kept: fields {a: 1, b: 2} with source {a: null, b: 0, c: 3} give
 * {a: 1, b: 0}.
 */
export const initializeFormDataFromConfig = <Fields extends object>(fields: Fields, source: Source) =>
  Object.fromEntries(Object.entries(fields).map(([key, fallback]) => [key, source?.[key] ?? fallback])) as Fields

/**
 * The length and order follow `fields`, even when the source is null, so the result suits a React
 * dependency list, which must not change its length between renders.
 */
export const createDependencyArray = (fields: object, source: Source) => Object.keys(fields).map(key => source?.[key])

export const extractFormProps = (fields: object, source: BusinessInfo) => pick(source, Object.keys(fields))

export const normalizeDescriptionFormData = (data: Source) => initializeFormDataFromConfig(FORM_FIELDS, data)

export const ValidationHelpers = {
  isNonEmptyString: isNonBlank,
  // The code may be 0 or an empty string, since just null and undefined are refused. The value
  // must be non-blank text.
  isValidOptionValue: (option: unknown) => is_obj(option) && option.code != null && isNonBlank(option.value),
  isNonEmptyArray: (list: unknown) => Array.isArray(list) && list.length > 0,
  // Handles both lists of plain strings and lists of options: 'OTHER' is found in ['OTHER'] and in
  // [{ value: 'OTHER' }].
  arrayContainsValue: (list: unknown, wanted: string) =>
    Array.isArray(list) && list.some(item => item === wanted || item?.value === wanted),
}

const { isNonEmptyString, isValidOptionValue, isNonEmptyArray, arrayContainsValue } = ValidationHelpers

interface DescriptionRule {
  field: keyof Description
  validate: (value: unknown) => boolean
  errorMessage: string
  /** Whether the rule applies. */
  condition?: (description: Description) => boolean
}

const rule = (
  field: DescriptionRule['field'],
  validate: DescriptionRule['validate'],
  errorMessage: string,
  condition?: DescriptionRule['condition'],
): DescriptionRule => ({ field, validate, errorMessage, condition })

/**
 * isChainStore and isQbPos must stay in this list, because the conditions of the cascade rules
 * read their `value` and rely on them being objects.
 */
export const BASIC_VALIDATION_RULES = [
  rule('businessPremiseCode', isNonEmptyString, 'Business premise code is required'),
  rule('businessPremiseName', isNonEmptyString, 'Business premise name is required'),
  rule('businessAddressPhoto', isNonEmptyString, 'Business address photo is required'),
  rule('yearOfBusinessStarted', isNonEmptyString, 'Year of business started is required'),
  rule('annualTurnover', isValidNairaAmount, 'Please enter your yearly revenue.'),
  rule('employmentCategoryCode', isNonEmptyString, 'Employment category code is required'),
  rule('employmentCategoryName', isNonEmptyString, 'Employment category name is required'),
  rule('businessArea', isValidOptionValue, 'Business area is required'),
  rule('businessOwnership', isValidOptionValue, 'Business ownership is required'),
  rule('isChainStore', isValidOptionValue, 'Chain store selection is required'),
  rule('isQbPos', isValidOptionValue, 'POS system selection is required'),
]

/**
 * Throws if isChainStore is null or undefined, so call it only after the basic rules have passed
 * or on normalized data.
 */
const isChain = ({ isChainStore }: Description) => isChainStore.value === 'Yes'
const hasPos = ({ isQbPos }: Description) => isQbPos.value === 'Yes'
/** Only with these two spellings a typed brand is required. */
const hasOtherPos = (description: Description) =>
  hasPos(description) && ['OTHER', 'others'].some(name => arrayContainsValue(description.posName, name))

/**
 * Each of these applies only after a certain answer. With isQbPos.value 'No', for example, posName
 * and otherPosName may stay empty.
 */
export const CASCADE_VALIDATION_RULES = [
  rule('chainStoreNumber', isValidOptionValue, 'Chain store number is required when chain store is selected', isChain),
  rule('posName', isNonEmptyArray, 'POS brand selection is required when non-Kovalo POS is selected', hasPos),
  rule('otherPosName', isNonEmptyString, 'Other POS name is required when "Others" is selected', hasOtherPos),
]

/**
 * A rule whose condition returns false passes without looking at the field. A rule without a
 * condition gives undefined here, not false, so its field is validated.
 */
export const passesRule = (description: Description, { field, validate, condition }: DescriptionRule) =>
  condition?.(description) === false || validate(description[field])

/**
 * `every` stops at the first failure. The basic rules therefore have to come first: a missing
 * isChainStore ends the check before isChain would read its `value`.
 */
export const validateDescriptionForm = (description: Description) =>
  [...BASIC_VALIDATION_RULES, ...CASCADE_VALIDATION_RULES].every(each => passesRule(description, each))
