/** The stores that all business-loan pages share. */
export { DataPriorityStrategy } from '../shared/drafts/model'
export {
  selectError,
  selectIsLoading,
  selectPageCacheData,
  useBusinessLoanPageCacheStore,
} from '../shared/drafts/store'
export { selectApplicationData, selectApplyId, useBusinessLoanApplicationStore } from '../shared/stores/application'
export { selectAuditData, useBusinessLoanAuditStore } from '../shared/stores/audit'
export {
  selectPageData,
  useBusinessLoanApplyPageStore,
  useBusinessLoanPageStore,
} from '../shared/stores/pages'
export {
  BusinessLoanPageCacheUtils,
  selectApplyCacheData,
  selectCacheData,
  selectPriorityStrategy,
} from './shared/drafts'
export { useBusinessLoanApplyPageStoreV1 } from './shared/stores/olderPages'
export { useBusinessLoanUIStore } from './shared/stores/ui'
