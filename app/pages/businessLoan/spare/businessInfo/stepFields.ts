/*
 * Relates the fields of the business form to its steps and prepares a step's fields for saving. A
 * step is a number that indexes both STEP_FIELD_MAPPING and STEP_NAME_MAPPING, so the enum, the
 * names and the mapping have to keep the same order. convertToBusinessInformation completes the
 * fields of one step from the whole record, and validateFieldMappingConfig checks the mapping
 * against the display names.
 */
import { normalizeWhatsappInPayload } from '../../businessInfo/phones'
import { type BusinessInfo, pick } from '../../businessInfo/record'
import { STEP_FIELD_MAPPING } from '../../businessInfo/stepFields'
import { COMPONENT_NAME_MAP } from './constants'

/**
 * The values are array indexes, so renumbering a step means moving its entries in the mapping and
 * in the names too.
 */
export enum BusinessInfoStep {
  BASIC = 0,
  CONTACT = 1,
  DESCRIPTION = 2,
}

/** The readable name of each field. */
const FIELD_DISPLAY_NAMES: Record<string, string | undefined> = {
  businessName: 'Business Name',
  businessTypeName: 'Business Type',
  businessTypeCode: 'Business Type Code',
  businessCategoryName: 'Business Category',
  businessCategoryCode: 'Business Category Code',
  businessSubCategoryName: 'Business Sub-Category',
  businessSubCategoryCode: 'Business Sub-Category Code',
  stateName: 'State',
  stateCode: 'State Code',
  lgaName: 'Area',
  lgaCode: 'Area Code',
  areaName: 'Local Government Area',
  areaCode: 'Local Government Area Code',
  addressDetail: 'Address Details',
  whatsapp: 'WhatsApp Number',
  businessPremiseCode: 'Business Premise Code',
  businessPremiseName: 'Business Premise',
  businessOwnership: 'Ownership of Business Premises',
  businessAddressPhoto: 'Photo of the Business Premise',
  yearOfBusinessStarted: 'Year Business Started',
  businessArea: 'Store Size',
  categoryOfBusinessByAnnualTurnoverCode: 'Turnover Category Code',
  categoryOfBusinessByAnnualTurnoverName: 'Turnover Category',
  annualTurnover: 'Yearly Revenue',
  employmentCategoryCode: 'Number of Staff Code',
  employmentCategoryName: 'Number of Staff',
  isChainStore: 'Chain Store',
  chainStoreNumber: 'Chain Store Number',
  isQbPos: 'Non-Kovalo POS System',
  posName: 'POS Brands',
  otherPosName: 'Other POS Brand',
}

/**
 * Relies on the key order of COMPONENT_NAME_MAP: basic, contact and description become indexes 0,
 * 1 and 2.
 */
export const STEP_NAME_MAPPING = Object.values(COMPONENT_NAME_MAP)

export const REQUIRED_SYSTEM_FIELDS = ['applyId', 'nodeId']

/**
 * Stems of the fields that exist as a pair: 'state' stands for stateName and stateCode.
 */
const CODED_NAMES = ['businessType', 'businessCategory', 'businessSubCategory', 'state', 'lga', 'area']

/** Adds the code of each name from the record, and the prefix of the WhatsApp number. */
export function convertToBusinessInformation(fields: BusinessInfo, record: BusinessInfo) {
  // A code is added only if the step sends the name and the record has a non-empty code. With
  // stateName in the fields and stateCode in the record, stateCode goes along; without the name it
  // is left out. The code from the record wins over one already in the fields.
  const codes = CODED_NAMES.filter(name => fields[`${name}Name`] && record[`${name}Code`]).map(name => `${name}Code`)
  return normalizeWhatsappInPayload({ ...pick(fields, Object.keys(fields)), ...pick(record, codes) })
}

/**
 * Does not throw for a step outside the list: 1 gives 'ContactInformation' and 7 gives
 * 'Unknown(7)'.
 */
export const getStepName = (step: number) => STEP_NAME_MAPPING[step] ?? `Unknown(${step})`

/**
 * False for a step that has no entry in the mapping.
 */
export const isFieldBelongsToStep = (field: string, step: number) => !!STEP_FIELD_MAPPING[step]?.includes(field)

/**
 * Copies each list, so a caller that changes the result does not alter the shared mapping.
 */
export const getAllFieldsByStep = () =>
  Object.fromEntries(STEP_FIELD_MAPPING.map((fields, step) => [step, { name: getStepName(step), fields: [...fields] }]))

/**
 * Reports problems and does not throw. For the fields a, b, a it gives totalFields 3, uniqueFields
 * 2 and the duplicate a with count 2, so isValid is false. The number of system fields is reported
 * but has no effect on isValid.
 */
export function validateFieldMappingConfig() {
  const all = STEP_FIELD_MAPPING.flat()
  const counts = [...new Set(all)].map(field => ({ field, count: all.filter(other => other === field).length }))
  const duplicates = counts.filter(({ count }) => count > 1)
  // Searches the full list, so a repeated field without a display name is listed once per
  // occurrence.
  const missingDisplayNames = all.filter(field => !FIELD_DISPLAY_NAMES[field])
  return {
    totalFields: all.length,
    uniqueFields: counts.length,
    duplicates,
    missingDisplayNames,
    systemFields: REQUIRED_SYSTEM_FIELDS.length,
    isValid: duplicates.length === 0 && missingDisplayNames.length === 0,
  }
}

export { validateFieldMappingConfig as validateFieldMapping }
