import { getMemberId } from 'app/bridge/user'
import { LOAN_PRODUCT } from 'app/constants'
import { readJson, writeJson } from 'app/platform/storage'
import { isVerdict } from 'app/request'
import { queryLoanRoutePage, queryProgressPageInfo, type RouteInitApplyBody } from '../api'
import { CHANNEL_ENUM, isCreditChannelEnum } from '../shared/channels'
import { isDecided } from '../shared/status'
import { setChannelEnumToStore } from './channel'

const STORAGE_KEY = 'business_loan_under_way'

interface Started {
  memberId: string
  channelEnum?: string
  /** The application that the request named. */
  asked?: string
  /** Without it only the back-end knows the application: the start got no reply, or the id was refused. */
  applyId?: string
}

/**
 * What was started on this phone and not handed in, the newest first. A start for the same purpose resumes it, from whatever
 * page. The phone may end the app at any step, such as at the camera, so this is stored.
 */
let stored: Promise<Started[]> | undefined

function load() {
  stored ??= readJson<Started[]>(STORAGE_KEY).then(started => (Array.isArray(started) ? started : []))
  return stored
}

async function change(next: (started: Started[]) => Started[]) {
  stored = load().then(next)
  await writeJson(STORAGE_KEY, await stored)
}

const isReassessment = (channelEnum?: string) => channelEnum === CHANNEL_ENUM.CREDIT_REASSESSMENT

/** A request that names another application does not resume this one. That of a reassessment names the credit's. */
const isResumedBy =
  ({ channelEnum, applyId }: RouteInitApplyBody, memberId = getMemberId()) =>
  (known: Started) =>
    known.memberId === memberId &&
    known.channelEnum === channelEnum &&
    (!applyId || isReassessment(channelEnum) || applyId === known.asked || applyId === known.applyId)

async function findApplication({ channelEnum = '', applyId }: RouteInitApplyBody) {
  // The landings know nothing of a merchant who has the credit, and wants it assessed anew.
  const isAnew = isReassessment(channelEnum)
  if (isCreditChannelEnum(channelEnum) && !isAnew) return (await queryProgressPageInfo()).data?.applyInfo?.applyId
  if (applyId && !isAnew) return applyId
  const query = { product: LOAN_PRODUCT.KOVALO_BUSINESS_LOAN, channelEnum, pageNum: 1, pageSize: 10 }
  const { data } = await queryLoanRoutePage(query)
  return data?.list?.find(({ applyStatus }) => !isDecided(applyStatus))?.applyId ?? applyId
}

/** The application that a start resumes; nothing for a new one. */
export async function applicationFor(request: RouteInitApplyBody) {
  const known = (await load()).find(isResumedBy(request))
  const applyId = known ? known.applyId || (await findApplication(request)) : request.applyId
  return applyId ? String(applyId) : undefined
}

/** Takes the reply of a start; before a new one, nothing yet. */
export const noteStart = (request: RouteInitApplyBody, start: { applyId?: string; respCode?: string }) =>
  change(started => {
    const earlier = started.find(isResumedBy(request))
    const others = started.filter(known => known !== earlier)
    if (isVerdict(start) && !earlier?.applyId) return others
    const { channelEnum, applyId: asked } = request
    return [{ memberId: getMemberId(), channelEnum, asked, applyId: start.applyId }, ...others]
  })

/** For an application whose steps are over: the next request starts another one. */
export const noteEnd = (applyId: string) => change(started => started.filter(known => known.applyId !== applyId))

/** The channel of an application that was started on this phone holds again, whatever has run meanwhile. */
export async function restoreChannel(applyId: string) {
  const memberId = getMemberId()
  const known = (await load()).find(one => one.applyId === applyId && one.memberId === memberId)
  if (known?.channelEnum) setChannelEnumToStore(known.channelEnum)
}

/** For tests: what a new run of the app remembers is what the phone has stored. */
export function forgetStarts() {
  stored = undefined
}
