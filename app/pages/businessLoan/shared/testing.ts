import { useBusinessLoanPageCacheStore } from './drafts/store'
import { useBusinessLoanApplicationStore } from './stores/application'
import { useBusinessLoanAuditStore } from './stores/audit'
import { useBusinessLoanApplyPageStore, useBusinessLoanPageStore } from './stores/pages'

/** For `beforeEach`: the stores outlive a test, as they outlive a screen. */
export async function resetBusinessLoanStores() {
  useBusinessLoanApplicationStore.getState().reset()
  useBusinessLoanAuditStore.getState().reset()
  useBusinessLoanPageStore.getState().reset()
  useBusinessLoanApplyPageStore.getState().reset()
  await useBusinessLoanPageCacheStore.getState().clearAllCache()
}
