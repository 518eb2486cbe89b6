import { DataPriorityStrategy, generateCacheKey, mergeData, parseCacheKey } from '../../shared/drafts/model'
import type { CacheData, PageCacheState } from '../../shared/drafts/store'

export enum CacheKeyStrategy {
  NODE_TYPE = 'node_type',
  PAGE_TYPE = 'page_type',
  CUSTOM = 'custom',
}

/** A node of the back-end's route, or a page outside it. */
export enum PageType {
  NODE = 'node',
  PAGE = 'page',
}

/** These only have names: drafts stay until they are cleared. */
export enum CacheCleanupStrategy {
  LRU = 'lru',
  SIZE_BASED = 'size_based',
  FREQUENCY_BASED = 'frequency_based',
  APPLY_ID_BASED = 'apply_id_based',
}

/** The node ids of pages outside the route. */
export const BUSINESS_LOAN_PAGE_NODES = {
  BUSINESS_INFO: 'BusinessInfo',
  BUSINESS_LOAN_PURPOSE: 'BusinessLoanPurpose',
  BUSINESS_LOAN_PRE: 'BusinessLoanPre',
  BUSINESS_LOAN_REVIEW: 'BusinessLoanReview',
  BUSINESS_LOAN_REJECTION: 'BusinessLoanRejection',
  INCREASE_CREDIT_LIMIT_PRE: 'BusinessLoanCreditLimit',
  COMMON_ROUTE_NODE: 'CommonRouteNode',
} as const

export const BusinessLoanPageCacheUtils = { generateCacheKey, parseCacheKey, mergeData, DataPriorityStrategy }

export const extractApplyId = (routeParams?: { applyId?: string | null } | null, fallback?: string | null) =>
  routeParams?.applyId || fallback || ''

export const selectCacheData = (state: PageCacheState) => state.cacheData
export const selectPriorityStrategy = (state: PageCacheState) => state.priorityStrategy

/** An application's entries by node id. Returns a new object each time: subscribe with `useShallow`. */
export const selectApplyCacheData =
  (applyId: string) =>
  ({ cacheData }: PageCacheState): CacheData =>
    Object.fromEntries(
      Object.entries(cacheData).flatMap(([key, entry]) => {
        const page = parseCacheKey(key)
        return page?.applyId === applyId ? [[page.nodeId, entry]] : []
      }),
    )
