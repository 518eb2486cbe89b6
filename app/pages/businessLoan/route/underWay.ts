import { getMemberId } from 'app/bridge/user'
import { LOAN_PRODUCT } from 'app/constants'
import { readJson, writeJson } from 'app/platform/storage'
import { isVerdict } from 'app/request'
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
  /** The application in the request. */
  asked?: string
  /** If missing, only the back-end knows the application: there was no reply to the start, or the id was refused. */
  applyId?: string
  /** Whether it had steps left when this phone last heard of it. */
  hasOpenSteps?: boolean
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
async function findApplication({ channelEnum = '', applyId }: RouteInitApplyBody) {
  // The landings know no application of a merchant who already has the credit and wants a reassessment.
  const isAnew = isReassessment(channelEnum)
  if (isCreditChannelEnum(channelEnum) && !isAnew) return (await queryApplyInfo())?.applyId
  if (applyId && !isAnew) return applyId
  const query = { product: LOAN_PRODUCT.KOVALO_BUSINESS_LOAN, channelEnum, pageNum: 1, pageSize: 10 }
  const { data } = await queryLoanRoutePage(query)
  return data?.list?.find(({ applyStatus }) => !isDecided(applyStatus))?.applyId ?? applyId
}

/** The application that a start resumes; undefined for a new one, also if the back-end refuses to look it up. */
export async function applicationFor(request: RouteInitApplyBody) {
  const known = (await load()).find(isResumedBy(request))
  const find = () =>
    findApplication(request).catch(error => (isVerdict(error) ? request.applyId : Promise.reject(error)))
  const applyId = known ? known.applyId || (await find()) : request.applyId
  return applyId ? String(applyId) : undefined
}

/** Stores the reply of a start. Before a new start there is none yet. */
export const noteStart = (request: RouteInitApplyBody, start: { applyId?: string; respCode?: string }) =>
  change(started => {
    const earlier = started.find(isResumedBy(request))
    const others = started.filter(known => known !== earlier)
    if (isVerdict(start) && !earlier?.applyId) return others
    const { channelEnum, applyId: asked } = request
    const hasOpenSteps = earlier ? earlier.hasOpenSteps : !asked
    return [{ memberId: getMemberId(), channelEnum, asked, applyId: start.applyId, hasOpenSteps }, ...others]
  })

/** Stores whether a confirmed step has a next one. Without a reply, it may have been the last. */
export const noteStep = (applyId: string, hasOpenSteps: boolean) =>
  change(started => started.map(known => (known.applyId === applyId ? { ...known, hasOpenSteps } : known)))

export const hasStepsLeft = async (applyId: string) =>
  (await load()).some(known => known.applyId === applyId && known.hasOpenSteps)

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
