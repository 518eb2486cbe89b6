import { useEffect } from 'react'
import { DataPriorityStrategy, type Draft } from '../../shared/drafts/model'
import {
  selectError,
  selectIsLoading,
  selectPageCacheData,
  useBusinessLoanPageCacheStore,
} from '../../shared/drafts/store'

interface PageCacheOptions {
  applyId: string
  nodeId: string
  priorityStrategy?: DataPriorityStrategy
  autoLoad?: boolean
}

const { CACHE_FIRST } = DataPriorityStrategy
const drafts = useBusinessLoanPageCacheStore.getState

/** One page's access to the drafts. `isLoading` and `error` belong to the whole store. */
export function useBusinessLoanPageCache({
  applyId,
  nodeId,
  priorityStrategy = CACHE_FIRST,
  autoLoad = true,
}: PageCacheOptions) {
  const cachedData = useBusinessLoanPageCacheStore(selectPageCacheData(applyId, nodeId))
  const isLoading = useBusinessLoanPageCacheStore(selectIsLoading)
  const error = useBusinessLoanPageCacheStore(selectError)

  useEffect(() => {
    drafts().setPriorityStrategy(priorityStrategy)
    if (autoLoad) void drafts().loadCacheFromStorage()
  }, [applyId, nodeId, priorityStrategy, autoLoad])

  return {
    cachedData,
    isLoading,
    error,
    setPageData: (data: Draft) => drafts().setPageData(applyId, nodeId, data),
    getPageData: (extra?: Draft | null) => drafts().getPageData(applyId, nodeId, extra),
    clearPageData: () => drafts().clearPageData(applyId, nodeId),
    clearApplyData: () => drafts().clearPageData(applyId),
    clearAllCache: () => drafts().clearAllCache(),
  }
}
