/** The values of a page, as the page passes them. */
export type Draft = Record<string, unknown>

export interface PageCacheEntry {
  data: Draft
  /** In ms since the epoch. Drafts do not expire. */
  createdAt: number
  updatedAt: number
}

/** Which values take precedence when a draft is merged with fresh values. */
export enum DataPriorityStrategy {
  CACHE_FIRST = 'cache_first',
  EXTRA_FIRST = 'ext_first',
}

export const generateCacheKey = (applyId: string, nodeId: string) => `${applyId}_${nodeId}`

/** A node id may contain "_"; an application id may not. */
export function parseCacheKey(key: string) {
  const [applyId, ...rest] = typeof key === 'string' ? key.split('_') : []
  const nodeId = rest.join('_')
  return applyId && nodeId ? { applyId, nodeId } : null
}

const BUSINESS_FIELDS = [
  'loanAmount',
  'loanAmountIndex',
  'selectFrequencyIndex',
  'selectLoanTermIndex',
  'loanUsage',
  'loanUsageIndex',
  'businessName',
  'businessType',
  'registrationNumber',
  'contactPerson',
  'phoneNumber',
  'email',
]

/** Only these drafts are returned to a page. 0 and false count as values. */
export const isValidBusinessData = (data: unknown): data is Draft =>
  typeof data === 'object' && data !== null && BUSINESS_FIELDS.some(field => ((data as Draft)[field] ?? '') !== '')

/** Merges both sides without checking them. `strategy` decides which one takes precedence. */
export const overlay = (cached?: Draft | null, extra?: Draft | null, strategy?: string): Draft =>
  strategy === DataPriorityStrategy.EXTRA_FIRST ? { ...cached, ...extra } : { ...extra, ...cached }

/** As `overlay`, but ignores a side that is not business data. */
export function mergeData(cached: unknown, extra: unknown, strategy?: string): Draft {
  if (!isValidBusinessData(cached)) return isValidBusinessData(extra) ? extra : {}
  return isValidBusinessData(extra) ? overlay(cached, extra, strategy) : cached
}
