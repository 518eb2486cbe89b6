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

export interface Application extends TaskParams, Omit<CreditLimitApplyRequest, keyof TaskParams> {
  /** The flow that the task has had so far. */
  flowId?: string
}

/** Gives the task's new flow, or rejects when there is none: the reply to an application may be lost. */
async function findFlow({ accountType, materialType, flowId }: Application, error: unknown) {
  if (isToldByPage(error)) throw error
  const { data } = await queryCreditLimitCenterHome({ accountType }).catch(() => ({ data: undefined }))
  const task = data?.materialList?.find(({ code }) => code === materialType)
  const isOpen = !task?.flowId || task.applySimpleStatus === CreditLimitCenterApplySimpleStatus.VERIFY
  if (isOpen || task.flowId === flowId) throw error
  return { data: task }
}

/** Gives the id of the new flow, if there is one. */
export async function sendApplication(application: Application) {
  const { accountType, materialType = '', flowId: _before, ...material } = application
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
  // A slow phone may deliver a second press when the review has opened.
  if (!navigation.isFocused()) return
  openReview(navigation, application.accountType, await sendMaterial(application))
}

export const tellApplyFailed = (error: unknown) => toastFailure(error, APPLY_FAILED_TEXT)
