import RNBridge from 'app/bridge'
import { showCommonAlert } from 'app/components'
import { failureOf, isLeftToHost, TRY_AGAIN } from 'app/request'
import { enableAutoSave, type PlanRequest, updateAutoSaveConfig } from '../service'

/** Whether the plan stands; either way the member is told. */
export const savePlan = (plan: PlanRequest, isUpdate: boolean) =>
  (isUpdate ? updateAutoSaveConfig : enableAutoSave)(plan).then(
    () => {
      RNBridge.showShortToast(
        isUpdate ? 'Auto deposit plan updated successfully' : 'Auto deposit plan saved successfully',
      )
      return true
    },
    error => {
      if (!isLeftToHost(error)) showCommonAlert(failureOf(error).respMsg || TRY_AGAIN)
      return false
    },
  )
