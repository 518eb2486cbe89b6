/*
 * Saves an auto deposit plan, as a new one or an update, and shows an alert for a failed save
 * unless `isLeftToHost` claims the error.
 */
import RNBridge from 'app/bridge'
import { showCommonAlert } from 'app/components'
import { failureOf, isLeftToHost, TRY_AGAIN } from 'app/request'
import { enableAutoSave, type PlanRequest, updateAutoSaveConfig } from '../service'

export async function savePlan(plan: PlanRequest, isUpdate: boolean) {
  // A rejection skips the toast and goes to the caller.
  await (isUpdate ? updateAutoSaveConfig : enableAutoSave)(plan)
  RNBridge.showShortToast(isUpdate ? 'Auto deposit plan updated successfully' : 'Auto deposit plan saved successfully')
  return true
}

export function tellPlanFailure(error: unknown) {
  if (!isLeftToHost(error)) showCommonAlert(failureOf(error).respMsg || TRY_AGAIN)
}
