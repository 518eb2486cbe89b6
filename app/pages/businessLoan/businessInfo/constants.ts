/**
 * Holds the fixed texts, codes and keys of the business information steps, with one function that
 * moves from a step to the next. Steps count from 0, and MAX_STEP is the index of the last one,
 * not the number of steps, so a step added at the end must raise it too. The objects are `as
 * const`, which lets types such as UploadKey be derived from their literal values.
 */
export const STEP_CONFIG = { BASIC_INFO: 0, CONTACT_DETAIL: 1, DESCRIPTION_INFO: 2, MAX_STEP: 2 } as const

/**
 * Stays on the last step: 0 gives 1, 1 gives 2, and 2 gives min(3, 2) = 2.
 */
export const getNextStep = (step: number) => Math.min(step + 1, STEP_CONFIG.MAX_STEP)

export const PAGE_CONFIG = {
  TITLES: { ADD_CREDIT: 'Apply Loan Amount', BUSINESS_INFO: 'Business Information' },
  BUTTON_LABELS: { SUBMIT: 'Submit', NEXT: 'Next' },
} as const

/** The node in the form's analytics events, whichever node it saves to. */
export const TRACKED_NODE = 'microMerchantInfo'

/** The response codes of the check of a business name. */
export const API_RESPONSE_CODES = {
  SUCCESS: '00000000',
  BUSINESS_NAME_VALIDATION_FAILED: '50100001',
  NETWORK_ERROR: '50100002',
} as const

export const ERROR_MESSAGES = {
  BUSINESS_NAME_REQUIRED: 'Business name is required',
  BUSINESS_NAME_VALIDATION_FAILED: 'Business name verification failed',
  NETWORK_CONNECTION_FAILED: 'Network connection failed. Please try again.',
  SYSTEM_ERROR: 'System error occurred. Please try again later.',
} as const

export const SECTION_TITLES = {
  BUSINESS_BASIC_INFORMATION: 'Business Basic Information',
  BUSINESS_DESCRIPTION_INFORMATION: 'Business Description Information',
  BUSINESS_ADDRESS: 'Business Address',
  CONTACT_ADDRESS: 'Contact Address',
} as const

export const SECTION_HINTS = { BUSINESS_ADDRESS: 'Enter the correct address of your store' } as const

export const MODAL_TYPES = { SAMPLE_OF_PREMISE: 'sampleOfPremise', SAMPLE_LARGE_IMAGE: 'sampleLargeImage' } as const

export const UPLOAD_FILE_KEYS = {
  BUSINESS_ADDRESS_PHOTO: 'businessAddressPhoto',
  CAC_CERTIFICATE_PHOTO: 'cacCertificatePhoto',
  STATEMENT_PROOF: 'statementProof',
} as const

/**
 * The union of the values, such as 'statementProof', not of the upper-case keys. A new entry in
 * the object widens it.
 */
export type UploadKey = (typeof UPLOAD_FILE_KEYS)[keyof typeof UPLOAD_FILE_KEYS]

export const FORM_FIELD_GROUPS = {
  BASIC_INFO: ['businessName', 'businessTypeName', 'businessCategoryName', 'businessSubCategoryName'],
  CONTACT_DETAIL: ['stateName', 'lgaName', 'areaName', 'addressDetail', 'whatsapp'],
  DESCRIPTION_INFO: ['businessPremiseName', 'businessAddressPhoto'],
} as const
