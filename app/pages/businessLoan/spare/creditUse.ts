/*
 * Holds the constants of the loan preference form and small pure helpers for its route parameters:
 * a check, defaults, a cache key and a test for a native launch.
 */
import type { Json } from 'app/utils'
import { type PurposeRouteParams, processRouteParams } from '../creditUse/purpose/routeParams'

/** The fields of the saved loan preference. */
export const FORM_FIELDS = {
  LOAN_AMOUNT: 'loanAmount',
  LOAN_INTENTION: 'loanIntention',
  REPAYMENT_FREQUENCY: 'repaymentFrequency',
  LOAN_PERIOD: 'loanPeriod',
} as const

/** How drafts of this form are stored. This page stores none. */
export const CACHE_CONFIG = {
  KEY_PREFIX: 'business_expectation_cache_',
  STORAGE_KEYS: {
    LOAN_AMOUNT: 'loanAmount',
    LOAN_AMOUNT_INDEX: 'loanAmountIndex',
    FREQUENCY_INDEX: 'selectFrequencyIndex',
    LOAN_TERM_INDEX: 'selectLoanTermIndex',
    LOAN_USAGE: 'loanUsage',
    LOAN_USAGE_INDEX: 'loanUsageIndex',
  },
} as const

type Params = Partial<PurposeRouteParams>

/**
 * Only `applyId` decides validity. The other two add warnings and leave `isValid` true.
 */
export const validateRouteParams = ({ applyId, routeId, customerTag }: Params) => ({
  isValid: !!applyId,
  missingFields: applyId ? [] : ['applyId'],
  warnings: [
    ...(routeId ? [] : ['routeId is missing, may affect navigation']),
    ...(customerTag ? [] : ['customerTag is missing, may affect personalization']),
  ],
})

export const createDefaultRouteParams = (fields?: Params): PurposeRouteParams => ({
  ...processRouteParams({}),
  ...fields,
})

/**
 * Takes the first value that is not empty: an `applyId` of '' with a `routeId` of '7' gives
 * 'business_loan_purpose_7'.
 */
export const generateCacheKey = ({ applyId, routeId, customerTag }: Params) =>
  `business_loan_purpose_${applyId || routeId || customerTag || 'default'}`

/**
 * One filled parameter is enough. React Native itself passes `rootTag` to a root component.
 */
export const isNativeSystemCall = (params?: Json) => !!(params?.pageName || params?.rn_module_name || params?.rootTag)
