import type { Navigation } from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { toastFailure } from 'app/request'
import { type CreditLimitApplyRequest, queryCreditLimitCenterApply } from '../financeService'
import { APPLY_FAILED_TEXT } from './constants'

/** What the limit centre opens a task's screen with. */
export interface TaskParams {
  accountType?: number
  materialType?: string
}

export type Application = TaskParams & Omit<CreditLimitApplyRequest, keyof TaskParams>

/** Gives the id of the new flow, if there is one. */
export async function sendApplication({ accountType, materialType = '', ...material }: Application) {
  const request = { accountType: String(accountType ?? ''), materialType, ...material }
  return (await behindHostLoader(() => queryCreditLimitCenterApply(request))).data?.flowId
}

export function openReview(navigation: Navigation, accountType: number | undefined, flowId: string) {
  if (navigation.isFocused()) navigation.navigate('Review', { accountType, flowId })
}

export async function applyAndReview(navigation: Navigation, application: Application) {
  const flowId = await sendApplication(application)
  if (flowId) openReview(navigation, application.accountType, flowId)
}

export const tellApplyFailed = (error: unknown) => toastFailure(error, APPLY_FAILED_TEXT)
