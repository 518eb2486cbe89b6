/** A page's values, as the page hands them over. */
export type Draft = Record<string, unknown>

export interface PageCacheEntry {
  data: Draft
  /** In ms since the epoch. Nothing expires. */
  createdAt: number
  updatedAt: number
}

/** Which side wins where a draft and fresh values meet. */
export enum DataPriorityStrategy {
  CACHE_FIRST = 'cache_first',
  EXTRA_FIRST = 'ext_first',
}

export const generateCacheKey = (applyId: string, nodeId: string) => `${applyId}_${nodeId}`

/** A node id may hold "_"; an application id may not. */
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

/** Only such drafts are read back. 0 and false count as values. */
export const isValidBusinessData = (data: unknown): data is Draft =>
  typeof data === 'object' && data !== null && BUSINESS_FIELDS.some(field => ((data as Draft)[field] ?? '') !== '')

/** Lays the side that wins over the other one, whatever they hold. */
export const overlay = (cached?: Draft | null, extra?: Draft | null, strategy?: string): Draft =>
  strategy === DataPriorityStrategy.EXTRA_FIRST ? { ...cached, ...extra } : { ...extra, ...cached }

/** As `overlay`, but a side that is no business data counts as nothing. */
export function mergeData(cached: unknown, extra: unknown, strategy?: string): Draft {
  if (!isValidBusinessData(cached)) return isValidBusinessData(extra) ? extra : {}
  return isValidBusinessData(extra) ? overlay(cached, extra, strategy) : cached
}
