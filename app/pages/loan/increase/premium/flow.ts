import { useNavigation, useRoute } from '@react-navigation/native'
import type { Navigation } from 'app/bridge'
import { REQ_SUCCESS, type ResponseEnvelope, toastFailure, usePoll } from 'app/request'
import { useIsOpen, useOneAtATime } from 'app/utils'
import { useRef } from 'react'
import {
  type CreditIncreaseLatestStatus,
  collectDeviceInfo,
  createOrder,
  queryLatestStatus,
  queryRoute,
} from '../../api/premiumIncreaseService'
import { backToLoanHome } from '../../credit/loanHome'
import {
  CREDIT_INCREASE_FAIL_ROUTE,
  navigateByQueryRouteData,
  navigateToCreditIncreaseReviewing,
} from '../../credit/route/increase'
import { reasonFor } from '../../shared/failures'
import { collectDeviceContext } from './deviceContext'
import { shouldForceCreateByGmtCreated } from './model'

/** The partner bank also resolves with replies that have no code: those are no success. */
const isSuccess = ({ respCode }: ResponseEnvelope<unknown>) => respCode === REQ_SUCCESS

/** Resolves with whether a screen was opened. */
export async function submitDeviceAndNavigateByRoute(navigation: Navigation, increaseOrderNo: string) {
  const { collectBody, routeBody } = await collectDeviceContext(increaseOrderNo)
  collectDeviceInfo(collectBody).catch(() => {})
  const reply = await queryRoute(routeBody)
  if (!isSuccess(reply) || !navigation.isFocused()) return false
  navigateByQueryRouteData(navigation, increaseOrderNo, reply.data)
  return true
}

/** Opens the page for the status of a submitted increase. Returns false if there is none. */
function handleStatus(navigation: Navigation, latest: CreditIncreaseLatestStatus) {
  const { status, increaseOrderNo, rejectReason, rejectReasonCode } = latest
  if (status === 'SUCCESS') void backToLoanHome(navigation)
  else if (status === 'REVIEWING') navigateToCreditIncreaseReviewing(navigation)
  else if (status === 'FAIL' && increaseOrderNo) {
    navigation.navigate(CREDIT_INCREASE_FAIL_ROUTE, { increaseOrderNo, rejectReason, rejectReasonCode })
  } else return false
  return true
}

const startOrder = async (navigation: Navigation, increaseOrderNo?: string) =>
  !!increaseOrderNo && navigation.isFocused() && submitDeviceAndNavigateByRoute(navigation, increaseOrderNo)

async function runCreateFlow(navigation: Navigation) {
  const reply = await createOrder()
  return startOrder(navigation, isSuccess(reply) ? reply.data?.increaseOrderNo : undefined)
}

/** Starts a new order, continues today's, or shows today's outcome. Resolves with whether a screen was opened. */
async function startOrResume(navigation: Navigation) {
  const reply = await queryLatestStatus()
  if (!isSuccess(reply) || !navigation.isFocused()) return false
  const latest = reply.data ?? {}
  if (shouldForceCreateByGmtCreated(latest.gmtCreated) || latest.status === 'NONE') return runCreateFlow(navigation)
  return latest.status === 'INIT' ? startOrder(navigation, latest.increaseOrderNo) : handleStatus(navigation, latest)
}

/** The action of the landing's button. */
export function useCreditIncreaseApplyFlow() {
  const navigation = useNavigation<Navigation>()
  const { run, isRunning } = useOneAtATime()
  const start = async () => {
    if (!(await startOrResume(navigation)) && navigation.isFocused()) throw new Error('The increase leads nowhere')
  }
  return { loading: isRunning, apply: () => run(start).catch(error => toastFailure(error, reasonFor(error))) }
}

/** Loads the status three times. Only the third reply counts; it arrives as the page's countdown ends. */
export function useCreditIncreaseStatusPolling() {
  const navigation = useNavigation<Navigation>()
  const { increaseOrderNo } = (useRoute().params ?? {}) as { increaseOrderNo?: string }
  const isOpen = useIsOpen()
  const last = useRef<Awaited<ReturnType<typeof queryLatestStatus>>>(undefined)
  usePoll(queryLatestStatus, {
    enabled: !!increaseOrderNo,
    key: increaseOrderNo,
    startsAtOnce: true,
    interval: 5000,
    tries: 3,
    onAnswer(reply) {
      last.current = reply
    },
    onFailure() {
      last.current = undefined
    },
    async onGiveUp(reason) {
      if (reason !== 'tries') return
      // If the last reply was lost, try once more.
      const reply = last.current ?? (await queryLatestStatus().catch(() => undefined))
      if (reply && isSuccess(reply) && isOpen.current) handleStatus(navigation, { ...reply.data, increaseOrderNo })
    },
  })
}
