export const STEP_CONFIG = { BASIC_INFO: 0, CONTACT_DETAIL: 1, DESCRIPTION_INFO: 2, MAX_STEP: 2 } as const

export const getNextStep = (step: number) => Math.min(step + 1, STEP_CONFIG.MAX_STEP)
export const getPreviousStep = (step: number) => Math.max(step - 1, STEP_CONFIG.BASIC_INFO)

export const PAGE_CONFIG = {
  TITLES: { ADD_CREDIT: 'Apply Loan Amount', BUSINESS_INFO: 'Business Information' },
  BUTTON_LABELS: { SUBMIT: 'Submit', NEXT: 'Next' },
} as const

/** The node that the form's own events name, whichever it saves to. */
export const TRACKED_NODE = 'microMerchantInfo'

/** Under these names the steps report their own saves. */
export const COMPONENT_NAME_MAP = {
  basic: 'BasicInformation',
  contact: 'ContactInformation',
  description: 'DescriptionInformation',
} as const

export const DEFAULT_COMPONENT_SAVE_CONFIG = {
  enableBasicSave: true,
  enableContactSave: true,
  enableDescriptionSave: true,
  buttonTexts: { basic: 'Next', contact: 'Next', description: 'Confirm' },
} as const

/** Of the check of a business name. */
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

export const FORM_FIELDS = {
  BUSINESS_NAME: 'businessName',
  BUSINESS_TYPE: 'businessType',
  BUSINESS_CATEGORY: 'businessCategory',
  BUSINESS_SUB_CATEGORY: 'businessSubCategory',
} as const

/** The form applies neither these nor the patterns below: the back-end judges the name. */
export const VALIDATION_RULES = {
  BUSINESS_NAME: { MIN_LENGTH: 2, MAX_LENGTH: 100, PATTERN: /^[a-zA-Z0-9\s\-&.,'()]+$/ },
} as const

export const VALIDATION_PATTERNS = { MOBILE_NUMBER: /^\d{10,15}$/ } as const

export const COMPONENT_DISPLAY_NAMES = {
  BASIC: 'Basic',
  BUSINESS_NAME_INPUT: 'BusinessNameInput',
  BUSINESS_FORM_SECTION: 'BusinessFormSection',
  DESCRIPTION: 'Description',
  BUSINESS_DESCRIPTION_FORM: 'BusinessDescriptionForm',
  SECTION_HEADER: 'SectionHeader',
  MODAL_MANAGER: 'ModalManager',
  ANIMATED_FORM_CONTAINER: 'AnimatedFormContainer',
  STEP_CONTENT_RENDERER: 'StepContentRenderer',
  BUSINESS_INFO_CONTENT: 'BusinessInfoContent',
  INFO_GRADIENT_BANNER: 'InfoGradientBanner',
  SMART_STEPS_SELECTOR: 'SmartStepsSelector',
  NAVIGATOR_BOTTOM_BUTTON: 'NavigatorBottomButton',
  BUSINESS_CONTACT_INFORMATION: 'Business Contact Information',
  SINGLE_COMPONENT_RENDERER: 'SingleComponentRenderer',
  BASIC_INFORMATION_ENHANCED: 'BasicInformationEnhanced',
  CONTACT_INFORMATION_ENHANCED: 'ContactInformationEnhanced',
  DESCRIPTION_INFORMATION_ENHANCED: 'DescriptionInformationEnhanced',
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

export type UploadKey = (typeof UPLOAD_FILE_KEYS)[keyof typeof UPLOAD_FILE_KEYS]

export const FORM_FIELD_GROUPS = {
  BASIC_INFO: ['businessName', 'businessTypeName', 'businessCategoryName', 'businessSubCategoryName'],
  CONTACT_DETAIL: ['stateName', 'lgaName', 'areaName', 'addressDetail', 'whatsapp'],
  DESCRIPTION_INFO: ['businessPremiseName', 'businessAddressPhoto'],
} as const
