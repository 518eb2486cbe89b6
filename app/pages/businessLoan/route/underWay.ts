import { getMemberId } from 'app/bridge/user'
import { LOAN_PRODUCT } from 'app/constants'
import { isVerdict } from 'app/request'
import { queryLoanRoutePage, queryProgressPageInfo, type RouteInitApplyBody } from '../api'
import { CHANNEL_ENUM, isCreditChannelEnum } from '../shared/channels'
import { isDecided } from '../shared/status'

/**
 * What this run has started and not handed in, by the request that started it: made again, from whatever page, the request
 * resumes that application. Without an id only the back-end knows it: the start got no reply, or the id was refused.
 */
const underWay = new Map<string, string | undefined>()

const keyOf = ({ channelEnum, applyId }: RouteInitApplyBody) => [getMemberId(), channelEnum, applyId].join(' ')

async function findApplication({ channelEnum = '', applyId }: RouteInitApplyBody) {
  // The landings know nothing of a merchant who has the credit, and wants it assessed anew.
  const isReassessment = channelEnum === CHANNEL_ENUM.CREDIT_REASSESSMENT
  if (isCreditChannelEnum(channelEnum) && !isReassessment)
    return (await queryProgressPageInfo()).data?.applyInfo?.applyId
  if (applyId && !isReassessment) return applyId
  const query = { product: LOAN_PRODUCT.KOVALO_BUSINESS_LOAN, channelEnum, pageNum: 1, pageSize: 10 }
  const { data } = await queryLoanRoutePage(query)
  return data?.list?.find(({ applyStatus }) => !isDecided(applyStatus))?.applyId ?? applyId
}

/** The application that a start resumes; nothing for a new one. */
export async function applicationFor(request: RouteInitApplyBody) {
  const key = keyOf(request)
  const known = underWay.has(key) ? underWay.get(key) || (await findApplication(request)) : request.applyId
  return known ? String(known) : undefined
}

interface Start {
  success: boolean
  applyId?: string
  /** Only when the back-end has refused. */
  respCode?: string
}

export function noteStart(request: RouteInitApplyBody, start: Start) {
  const key = keyOf(request)
  if (start.success) underWay.set(key, start.applyId)
  else if (!isVerdict(start) || underWay.get(key)) underWay.set(key, undefined)
  else underWay.delete(key)
}

/** For an application whose steps are over: the next request starts another one. */
export function noteEnd(applyId: string) {
  for (const [key, id] of underWay) if (id === applyId) underWay.delete(key)
}

/** For a fresh start in tests. */
export const forgetStarts = () => underWay.clear()
