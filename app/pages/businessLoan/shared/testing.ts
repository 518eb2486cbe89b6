import { useBusinessLoanPageCacheStore } from './drafts/store'
import { useBusinessLoanApplicationStore } from './stores/application'
import { useBusinessLoanAuditStore } from './stores/audit'
import { useBusinessLoanApplyPageStore, useBusinessLoanPageStore } from './stores/pages'

/** For `beforeEach`: the stores keep their state from one test to the next. */
export async function resetBusinessLoanStores() {
  useBusinessLoanApplicationStore.getState().reset()
  useBusinessLoanAuditStore.getState().reset()
  useBusinessLoanPageStore.getState().reset()
  useBusinessLoanApplyPageStore.getState().reset()
  await useBusinessLoanPageCacheStore.getState().clearAllCache()
}
