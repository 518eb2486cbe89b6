export const INSURANCE_TRANS_TYPE = 'x9'
export const INSURANCE_ORDER_TYPE = '87'

export enum InsuranceType {
  Accident = 1,
  Motor = 2,
  Screen = 3,
  Health = 4,
  Life = 5,
}

export enum PolicyStatus {
  Inactive = 1,
  Active = 2,
  Expired = 3,
  Pending = 6,
  Suspension = 7,
}

/** The `routerType` of a policy that is paid in instalments. */
export const PAID_BY_TERMS = 1

export enum NEM_CX_TYPE {
  CX_LW = 1,
  CX_3RD = 2,
  CX_ENHANCED_3RD = 3,
}

/** The product that needs one beneficiary before the order. */
export const BENEFICIARY_PRODUCT = 'axa_ywx_018'

export const REFUSAL = {
  HOLDS_POLICY: '14020019',
  INSURED_BY_OTHER: '14020023',
  VEHICLE_INSURED: '14020025',
  SAME_PHONE: '14020045',
  GENDER: '14020057',
} as const

/** The allowed value of a vehicle, in minor units. */
export const VEHICLE_VALUE = { least: 100_000_000, most: 4_000_000_000 }
export const VALUE_TOO_HIGH = "Vehicle value can't be more than 40,000,000."

export const HELP_PAGE = '/h5/help/service?entryType=insurance'
export const warrantyPage = (orderId = '') => `/tillora/insurance/screen/screen-warranty?insureOrderId=${orderId}`
// UNCONFIRMED(web pages): the page of the terms.
export const termsPage = (insuranceCode?: string) =>
  `/tillora/insurance/terms${insuranceCode ? `?insuranceCode=${insuranceCode}` : ''}`
