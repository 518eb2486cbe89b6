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

/** The parameters that the limit centre passes to a task's screen. */
export interface TaskParams {
  accountType?: number
  materialType?: string
}

export interface Application extends TaskParams, Omit<CreditLimitApplyRequest, keyof TaskParams> {
  /** The task's flow before this application. */
  flowId?: string
}

/** The reply to an application may be lost: looks for the task's new flow, and rejects if there is none. */
async function findFlow({ accountType, materialType, flowId }: Application, error: unknown) {
  if (isToldByPage(error)) throw error
  const { data } = await queryCreditLimitCenterHome({ accountType }).catch(() => ({ data: undefined }))
  const task = data?.materialList?.find(({ code }) => code === materialType)
  const isOpen = !task?.flowId || task.applySimpleStatus === CreditLimitCenterApplySimpleStatus.VERIFY
  if (isOpen || task.flowId === flowId) throw error
  return { data: task }
}

/** Resolves with the id of the new flow, if there is one. */
export async function sendApplication(application: Application) {
  const { accountType, materialType = '', flowId: _before, ...material } = application
  const request = { accountType: String(accountType ?? ''), materialType, ...material }
  const send = () => queryCreditLimitCenterApply(request).catch(error => findFlow(application, error))
  return (await behindHostLoader(send)).data?.flowId
}

/** Submits the material for a task, and resolves with the id of its new flow. */
export async function sendMaterial(application: Application) {
  const flowId = await sendApplication(application)
  if (!flowId) throw new Error('No application was created')
  return flowId
}

export function openReview(navigation: Navigation, accountType: number | undefined, flowId: string) {
  if (navigation.isFocused()) navigation.navigate('Review', { accountType, flowId })
}

export async function applyAndReview(navigation: Navigation, application: Application) {
  // On a slow phone a second press may arrive after the review has opened.
  if (!navigation.isFocused()) return
  openReview(navigation, application.accountType, await sendMaterial(application))
}

export const tellApplyFailed = (error: unknown) => toastFailure(error, APPLY_FAILED_TEXT)
