/*
 * Holds the constants shared by the steps of the business form, plus one helper that finds the
 * preceding step. The tables are frozen only for the type checker through `as const`, so their
 * values act as literal types but can still be changed at run time. The order of the keys in
 * COMPONENT_NAME_MAP matters: stepFields.ts turns its values into a list that is indexed by step
 * number.
 */
import { STEP_CONFIG } from '../../businessInfo/constants'

/**
 * The result stops at BASIC_INFO, so going back from the first step stays on that step.
 */
export const getPreviousStep = (step: number) => Math.max(step - 1, STEP_CONFIG.BASIC_INFO)

/** The names under which the steps report their own saves. */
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

/**
 * These are field names only. The FORM_FIELDS in descriptionRules.ts is a different object, which
 * maps names to default values.
 */
export const FORM_FIELDS = {
  BUSINESS_NAME: 'businessName',
  BUSINESS_TYPE: 'businessType',
  BUSINESS_CATEGORY: 'businessCategory',
  BUSINESS_SUB_CATEGORY: 'businessSubCategory',
} as const

/** The form does not use these rules, nor the patterns below: the back-end checks the name. */
export const VALIDATION_RULES = {
  BUSINESS_NAME: { MIN_LENGTH: 2, MAX_LENGTH: 100, PATTERN: /^[a-zA-Z0-9\s\-&.,'()]+$/ },
} as const

/**
 * Accepts 10 to 15 digits and nothing else, so a number with a leading plus sign or spaces fails.
 */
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

export enum AddressType {
  HOME = 'HOME',
  BUSINESS = 'BUSINESS',
  OTHER = 'OTHER',
}
