/*
 * Selects the fields of a business information record that one step saves, and converts the
 * revenue to the form in which it is sent. The step number is an index into STEP_FIELD_MAPPING, so
 * the order of that array must match the order of the steps. The picked fields then pass through
 * the revenue mapping.
 */
import { is_obj } from 'app/utils'
import { nairaAmountToKobo } from '../form/nairaAmount'
import { STEP_CONFIG } from './constants'
import { ADDRESS_KEYS, type BusinessInfo, pick } from './record'

/** The fields that each step saves, and the format in which they are sent. */

export const BASIC_INFORMATION_FIELDS = [
  'businessName',
  ...['businessTypeName', 'businessTypeCode'],
  ...['businessCategoryName', 'businessCategoryCode', 'businessSubCategoryName', 'businessSubCategoryCode'],
]

export const CONTACT_INFORMATION_FIELDS = [...ADDRESS_KEYS, 'whatsapp']

/** The short form has no description step: these are on its first step. */
export const SIMPLIFIED_MERGED_DESCRIPTION_FIELDS = [
  ...['businessPremiseCode', 'businessPremiseName', 'businessAddressPhoto', 'annualTurnover'],
  ...['categoryOfBusinessByAnnualTurnoverCode', 'categoryOfBusinessByAnnualTurnoverName'],
]

export const DESCRIPTION_INFORMATION_FIELDS = [
  ...SIMPLIFIED_MERGED_DESCRIPTION_FIELDS,
  ...['businessOwnership', 'yearOfBusinessStarted', 'businessArea', 'employmentCategoryCode', 'employmentCategoryName'],
  ...['isChainStore', 'chainStoreNumber', 'isQbPos', 'posName', 'otherPosName'],
]

/** By step. */
export const STEP_FIELD_MAPPING = [BASIC_INFORMATION_FIELDS, CONTACT_INFORMATION_FIELDS, DESCRIPTION_INFORMATION_FIELDS]

export const NO_TURNOVER_CATEGORY = {
  categoryOfBusinessByAnnualTurnoverCode: '',
  categoryOfBusinessByAnnualTurnoverName: '',
}

const REVENUE_KEYS = ['annualTurnover', 'categoryOfBusinessByAnnualTurnoverCode', 'annualTurnover1']

export function mapAnnualTurnoverForSubmit(fields: BusinessInfo): BusinessInfo {
  // A step without revenue, such as the contact step, passes unchanged, so saving it does not send
  // empty turnover categories.
  if (!is_obj(fields) || !REVENUE_KEYS.some(key => key in fields)) return fields
  const { annualTurnover, ...others } = fields
  const annualTurnover1 = nairaAmountToKobo(annualTurnover)
  // The empty categories come after the other fields and so overwrite any old ones. If the
  // conversion gives nothing or 0, no new amount is added, and an amount already among the fields
  // stays.
  return { ...others, ...NO_TURNOVER_CATEGORY, ...(annualTurnover1 && { annualTurnover1 }) }
}

export function filterFieldsByStep(
  record: BusinessInfo | undefined,
  step: number,
  { includeSimplifiedMergedFields = false } = {},
): BusinessInfo {
  const keys = STEP_FIELD_MAPPING[step]
  // A step outside the mapping, such as 3, gives an empty object.
  if (!is_obj(record) || !keys) return {}
  const more =
    includeSimplifiedMergedFields && step === STEP_CONFIG.BASIC_INFO ? SIMPLIFIED_MERGED_DESCRIPTION_FIELDS : []
  return mapAnnualTurnoverForSubmit(pick(record, [...keys, ...more]))
}
