import { getMemberId } from 'app/bridge/user'
import { LOAN_PRODUCT } from 'app/constants'
import { readJson, writeJson } from 'app/platform/storage'
import { failureOf, isVerdict } from 'app/request'
import { CREDIT_APPLICATION_FAILED_CODE } from 'app/request/responseCodes'
import { queryLoanRoutePage, type RouteInitApplyBody } from '../api'
import { CHANNEL_ENUM, isCreditChannelEnum } from '../shared/channels'
import { useBusinessLoanPageCacheStore } from '../shared/drafts/store'
import { isDecided } from '../shared/status'
import { setChannelEnumToStore } from './channel'
import { queryApplyInfo } from './standing'

const STORAGE_KEY = 'business_loan_under_way'

interface Started {
  memberId: string
  channelEnum?: string
  /** The application in the request. The back-end may have answered with another one. */
  asked?: string
  /** Missing until the back-end has replied to the start. */
  applyId?: string
  /** No start resumes it then. */
  hasFailed?: boolean
}

/**
 * Applications that were started on this phone and not submitted yet, the newest first. A start with the same purpose
 * resumes them, from any page. They are stored, because the phone may end the app at any step, for example while the
 * camera is open.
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

/** A request for another application does not resume this one. A merchant has only one reassessment at a time. */
const isResumedBy =
  ({ channelEnum, applyId }: RouteInitApplyBody, memberId = getMemberId()) =>
  (known: Started) =>
    known.memberId === memberId &&
    known.channelEnum === channelEnum &&
    (!applyId || isReassessment(channelEnum) || applyId === known.asked || applyId === known.applyId)

// UNCONFIRMED(back-end): that the record list contains applications that were not submitted yet.
/** The application of a start that got no reply; undefined if the back-end knows none but those of other starts. */
async function findApplication({ channelEnum = '' }: Started) {
  try {
    // The landings know no application of a merchant who already has the credit and wants a reassessment.
    if (isCreditChannelEnum(channelEnum) && !isReassessment(channelEnum)) return (await queryApplyInfo())?.applyId
    const query = { product: LOAN_PRODUCT.KOVALO_BUSINESS_LOAN, channelEnum, pageNum: 1, pageSize: 10 }
    const { data } = await queryLoanRoutePage(query)
    const others = await idsUnderWay()
    return data?.list?.find(one => !isDecided(one.applyStatus) && !others.includes(String(one.applyId)))?.applyId
  } catch (error) {
    if (isVerdict(error)) return undefined
    throw error
  }
}

/**
 * The application that a start resumes; undefined for a new one. Drops an application that has failed, even if the page
 * asks for it, and resumes another one with the same purpose.
 */
export async function applicationFor(request: RouteInitApplyBody): Promise<string | undefined> {
  const known = (await load()).find(isResumedBy(request))
  if (known?.hasFailed) {
    await change(started => started.filter(one => one !== known))
    return applicationFor({ ...request, applyId: undefined })
  }
  const applyId = known ? known.applyId || (await findApplication(known)) || known.asked : request.applyId
  return applyId ? String(applyId) : undefined
}

const saysFailed = (failure: unknown) => String(failureOf(failure).respCode) === CREDIT_APPLICATION_FAILED_CODE

/** Call this before a start, and with its reply. A refused start is forgotten, unless the application has failed. */
export const noteStart = (request: RouteInitApplyBody, start: { applyId?: string; respCode?: string } = {}) =>
  change(started => {
    const earlier = started.find(isResumedBy(request))
    const others = started.filter(known => known !== earlier)
    if (earlier && saysFailed(start)) return [{ ...earlier, hasFailed: true }, ...others]
    if (isVerdict(start)) return others
    const { channelEnum, applyId: asked } = request
    const ids = { asked: asked || earlier?.asked, applyId: start.applyId || earlier?.applyId }
    return [{ memberId: getMemberId(), channelEnum, ...ids }, ...others]
  })

/**
 * Call this after a step or a submission, with its failure if there was one. "50100054" says that the application has
 * failed, but the merchant may press again: a confirmed step proves that it goes on.
 */
export async function noteStep(applyId: string, failure?: unknown) {
  const hasFailed = saysFailed(failure)
  if (failure && !hasFailed) return
  await change(started => started.map(known => (known.applyId === applyId ? { ...known, hasFailed } : known)))
}

/**
 * Call this when an application is finished, so that the next request starts a new one. Also clears its drafts: if the
 * reviewers return it, the server's data counts.
 */
export async function noteEnd(applyId: string) {
  await change(started => started.filter(known => known.applyId !== applyId))
  await useBusinessLoanPageCacheStore.getState().clearPageData(applyId)
}

async function loadOwn() {
  const memberId = getMemberId()
  return (await load()).filter(known => known.memberId === memberId)
}

export const idsUnderWay = async () => (await loadOwn()).map(({ applyId }) => applyId)

/** Sets the channel of an application that was started on this phone again: another one may have run meanwhile. */
export async function restoreChannel(applyId: string) {
  const known = (await loadOwn()).find(one => one.applyId === applyId)
  if (known?.channelEnum) setChannelEnumToStore(known.channelEnum)
}

/** For tests: forgets the list in memory, as a new run of the app does. */
export function forgetStarts() {
  stored = undefined
}
