/** The stores that all business-loan pages share. */
export { BusinessLoanPageCacheUtils, DataPriorityStrategy } from '../shared/drafts/model'
export {
  selectApplyCacheData,
  selectCacheData,
  selectError,
  selectIsLoading,
  selectPageCacheData,
  selectPriorityStrategy,
  useBusinessLoanPageCacheStore,
} from '../shared/drafts/store'
export { selectApplicationData, selectApplyId, useBusinessLoanApplicationStore } from '../shared/stores/application'
export { selectAuditData, useBusinessLoanAuditStore } from '../shared/stores/audit'
export {
  selectPageData,
  useBusinessLoanApplyPageStore,
  useBusinessLoanApplyPageStoreV1,
  useBusinessLoanPageStore,
} from '../shared/stores/pages'
export { useBusinessLoanUIStore } from './shared/stores/ui'
