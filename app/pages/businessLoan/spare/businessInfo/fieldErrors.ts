/*
 * Collects the error messages found in a node's data and counts them by group of fields. Two hooks
 * hand out the functions: one gives the plain lookups, the other adds the groups and the totals.
 * Both return objects created once for the module, so their identity is the same on each render
 * and they can be used as dependencies. Nothing is cached: each call reads the source it is given.
 */
import { getFieldError } from '../../businessInfo/contact/objections'

/** The reviewers' objections in a node's data. */

type Source = Record<string, unknown> | null | undefined

const SUFFIX = 'ErrorMsg'

/**
 * Groups are for counting only. A field in none of them, such as annualTurnover, can still appear
 * in the totals and messages.
 */
const fieldGroups = {
  addressFields: ['stateCode', 'stateName', 'areaCode', 'areaName', 'lgaCode', 'lgaName', 'addressDetail'],
  personalFields: ['firstName', 'lastName', 'mobileNum'],
  businessFields: [
    ...['merchantId', 'businessName', 'businessTypeCode', 'businessTypeName'],
    ...['businessCategoryCode', 'businessCategoryName', 'businessSubCategoryCode', 'businessSubCategoryName'],
    ...['businessPremiseCode', 'businessPremiseName', 'yearOfBusinessStarted'],
    ...['categoryOfBusinessByAnnualTurnoverCode', 'categoryOfBusinessByAnnualTurnoverName'],
    ...['employmentCategoryCode', 'employmentCategoryName'],
  ],
  contactFields: ['whatsapp'],
  documentFields: ['businessAddressPhoto', 'cacCertificatePhoto'],
}

type Group = keyof typeof fieldGroups

const hasFieldError = (source: Source, field: string) => !!getFieldError(source, field)

/**
 * Finds the fields from the keys themselves: 'businessNameErrorMsg' gives 'businessName'. Fields
 * whose message getFieldError reports as empty are dropped, and a null source gives an empty list.
 */
const getErrorFields = (source: Source) =>
  Object.keys(source ?? {})
    .filter(key => key.endsWith(SUFFIX))
    .map(key => key.slice(0, -SUFFIX.length))
    .filter(field => hasFieldError(source, field))

/**
 * The two lists run in parallel: the message at index i belongs to the field name at index i.
 */
function extractFieldErrorTexts(source: Source) {
  const errorFieldNames = getErrorFields(source)
  const allErrorMessages = errorFieldNames.map(field => getFieldError(source, field) ?? '')
  return { errorCount: errorFieldNames.length, errorFieldNames, allErrorMessages }
}

const MAPPER = { extractFieldErrorTexts, getFieldErrorText: getFieldError, hasFieldError, getErrorFields }

export const useFieldErrorTextMapper = () => MAPPER

const getGroupErrors = (source: Source, group: Group) =>
  fieldGroups[group].filter(field => hasFieldError(source, field))

/**
 * totalErrors is not the sum of errorsByGroup, because it also counts fields outside the groups.
 */
function extractAllErrors(source: Source) {
  const { errorCount, errorFieldNames, allErrorMessages } = extractFieldErrorTexts(source)
  const counts = (Object.keys(fieldGroups) as Group[]).map(group => [group, getGroupErrors(source, group).length])
  return {
    totalErrors: errorCount,
    errorsByGroup: Object.fromEntries(counts) as Record<Group, number>,
    errorFields: errorFieldNames,
    errorMessages: allErrorMessages,
  }
}

const HANDLER = {
  fieldGroups,
  extractAllErrors,
  getErrorStats: extractAllErrors,
  getGroupErrors,
  hasGroupErrors: (source: Source, group: Group) => getGroupErrors(source, group).length > 0,
  getFieldError,
  hasFieldError,
}

export type BusinessInfoErrorHandler = typeof HANDLER

export const useUnifiedBusinessInfoErrorHandler = () => HANDLER
