/**
 * Holds the fixed titles, flags and step lists of the route pages, with two builders that combine
 * them into a page's configuration. A builder puts the preset after its own title or step, and the
 * overrides after both, so a later value wins. The result is a new object, but nested values such
 * as `stepTitles` are still shared with the preset.
 */
export const COMMON_PAGE_TITLES = {
  BUSINESS_INFO: 'Business Information',
  BUSINESS_PURPOSE: 'Loan Purpose',
  BUSINESS_REVIEW: 'Application Review',
  BUSINESS_RESULT: 'Application Result',
  VERIFICATION: 'Verification',
  UPLOAD_DOCUMENTS: 'Upload Documents',
  CONTACT_INFO: 'Contact Information',
  PERSONAL_INFO: 'Personal Information',
  APPLY_LOAN_AMOUNT: 'Apply Loan Amount',
  BUSINESS_DETAILS: 'Business Details',
  FINANCIAL_INFO: 'Financial Information',
  DOCUMENT_UPLOAD: 'Document Upload',
  IDENTITY_VERIFICATION: 'Identity Verification',
  BANK_INFORMATION: 'Bank Information',
  LOAN_AGREEMENT: 'Loan Agreement',
  APPLICATION_SUBMITTED: 'Application Submitted',
  INCREASE_CREDIT_LIMIT: 'Increase credit limit',
} as const

/** Not used by this kit. The time is in ms. */
export const CACHE_CONFIG = {
  DEFAULT_EXPIRE_TIME: 1_800_000,
  MAX_CACHE_ENTRIES: 100,
  CACHE_KEY_PREFIX: 'business_loan_',
}

export const DEFAULT_PAGE_CONFIG = { showProgress: true, enableCache: true, queryOnEnter: false }

/**
 * Two of these are the same object as the default, so changing one in place would change the
 * others.
 */
export const PAGE_CONFIG_PRESETS = {
  VERIFICATION: DEFAULT_PAGE_CONFIG,
  RESULT_DISPLAY: { showProgress: false, enableCache: false, queryOnEnter: true },
  SIMPLE_FORM: DEFAULT_PAGE_CONFIG,
}

/**
 * The total is derived from the titles, so the two cannot drift apart: three titles give
 * `totalSteps` 3.
 */
const steps = (...stepTitles: string[]) => ({ totalSteps: stepTitles.length, stepTitles })

export const PROGRESS_CONFIG_PRESETS = {
  THREE_STEPS: steps('Information', 'Verification', 'Completion'),
  FOUR_STEPS: steps('Basic Info', 'Details', 'Verification', 'Completion'),
  FIVE_STEPS: steps('Start', 'Basic Info', 'Details', 'Verification', 'Completion'),
  BUSINESS_LOAN_STANDARD: steps('Business Info', 'Purpose', 'Review', 'Completion'),
}

export const DEFAULT_PROGRESS_CONFIG = { currentStep: 0, ...PROGRESS_CONFIG_PRESETS.THREE_STEPS }

/**
 * For example, 'RESULT_DISPLAY' with `{ showProgress: true }` shows the progress, but keeps
 * `enableCache` false and `queryOnEnter` true.
 */
export const createPageConfig = (
  title: string,
  preset: keyof typeof PAGE_CONFIG_PRESETS = 'SIMPLE_FORM',
  overrides = {},
) => ({
  title,
  ...PAGE_CONFIG_PRESETS[preset],
  ...overrides,
})

/**
 * Overrides must replace `stepTitles` and `totalSteps` together: two new titles alone would leave
 * the preset's total of 3.
 */
export const createProgressConfig = (
  currentStep: number,
  preset: keyof typeof PROGRESS_CONFIG_PRESETS = 'THREE_STEPS',
  overrides = {},
) => ({ currentStep, ...PROGRESS_CONFIG_PRESETS[preset], ...overrides })

/** For the loan-purpose page, which neither loads nor confirms a node. */
export const INCREASE_LOAN_PURPOSE_CONFIG = {
  nodeId: 'IncreaseLoanPurpose',
  pageId: 'IncreaseLoanPurpose',
  ...createPageConfig(COMMON_PAGE_TITLES.INCREASE_CREDIT_LIMIT, 'SIMPLE_FORM', { showProgress: false }),
}
