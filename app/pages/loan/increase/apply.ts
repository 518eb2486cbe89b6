import type { Navigation } from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { toastFailure } from 'app/request'
import {
  type CreditLimitApplyRequest,
  queryCreditLimitCenterApply,
  queryCreditLimitCenterHome,
} from '../api/financeService'
import { isToldByPage } from '../credit/errors'
import { APPLY_FAILED_TEXT, CreditLimitCenterApplySimpleStatus } from './constants'

/** What the limit centre opens a task's screen with. */
export interface TaskParams {
  accountType?: number
  materialType?: string
}

export type Application = TaskParams & Omit<CreditLimitApplyRequest, keyof TaskParams>

/** Gives the task's flow, or rejects when it is not under review: the reply to an application may be lost. */
async function findFlow({ accountType, materialType }: TaskParams, error: unknown) {
  if (isToldByPage(error)) throw error
  const { data } = await queryCreditLimitCenterHome({ accountType }).catch(() => ({ data: undefined }))
  const task = data?.materialList?.find(({ code }) => code === materialType)
  if (task?.applySimpleStatus !== CreditLimitCenterApplySimpleStatus.UNDER_REVIEW) throw error
  return { data: task }
}

/** Gives the id of the new flow, if there is one. */
export async function sendApplication(application: Application) {
  const { accountType, materialType = '', ...material } = application
  const request = { accountType: String(accountType ?? ''), materialType, ...material }
  const send = () => queryCreditLimitCenterApply(request).catch(error => findFlow(application, error))
  return (await behindHostLoader(send)).data?.flowId
}

/** Sends what a task asks for, and gives the id of its new flow. */
export async function sendMaterial(application: Application) {
  const flowId = await sendApplication(application)
  if (!flowId) throw new Error('No application was created')
  return flowId
}

export function openReview(navigation: Navigation, accountType: number | undefined, flowId: string) {
  if (navigation.isFocused()) navigation.navigate('Review', { accountType, flowId })
}

export async function applyAndReview(navigation: Navigation, application: Application) {
  openReview(navigation, application.accountType, await sendMaterial(application))
}

export const tellApplyFailed = (error: unknown) => toastFailure(error, APPLY_FAILED_TEXT)
