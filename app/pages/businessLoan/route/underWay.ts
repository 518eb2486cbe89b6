import { getMemberId } from 'app/bridge/user'
import { LOAN_PRODUCT } from 'app/constants'
import { readJson, writeJson } from 'app/platform/storage'
import { isVerdict } from 'app/request'
import { queryLoanRoutePage, queryProgressPageInfo, type RouteInitApplyBody } from '../api'
import { CHANNEL_ENUM, isCreditChannelEnum } from '../shared/channels'
import { isDecided } from '../shared/status'
import { setChannelEnumToStore } from './channel'

const STORAGE_KEY = 'business_loan_under_way'

/** Without an id only the back-end knows the application: the start got no reply, or the id was refused. */
interface Started {
  memberId: string
  channelEnum?: string
  applyId?: string
}

/**
 * What was started on this phone and not handed in, by the request that started it: made again, from whatever page, the
 * request resumes that application. The phone may end the app at any step, such as at the camera, so this is stored.
 */
let stored: Promise<Map<string, Started>> | undefined

function load() {
  stored ??= readJson<[string, Started][]>(STORAGE_KEY).then(entries => new Map(Array.isArray(entries) ? entries : []))
  return stored
}

async function change(apply: (started: Map<string, Started>) => void) {
  const started = await load()
  apply(started)
  await writeJson(STORAGE_KEY, [...started])
}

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
  const known = (await load()).get(keyOf(request))
  const applyId = known ? known.applyId || (await findApplication(request)) : request.applyId
  return applyId ? String(applyId) : undefined
}

interface Start {
  success: boolean
  applyId?: string
  /** Only when the back-end has refused. */
  respCode?: string
}

export const noteStart = (request: RouteInitApplyBody, start: Start) =>
  change(started => {
    const key = keyOf(request)
    const record = { memberId: getMemberId(), channelEnum: request.channelEnum }
    if (start.success) started.set(key, { ...record, applyId: start.applyId })
    else if (!isVerdict(start) || started.get(key)?.applyId) started.set(key, record)
    else started.delete(key)
  })

/** For an application whose steps are over: the next request starts another one. */
export const noteEnd = (applyId: string) =>
  change(started => {
    for (const [key, known] of started) if (known.applyId === applyId) started.delete(key)
  })

/** The channel of an application that was started on this phone holds again, whatever has run meanwhile. */
export async function restoreChannel(applyId: string) {
  const memberId = getMemberId()
  const known = [...(await load()).values()].find(one => one.applyId === applyId && one.memberId === memberId)
  if (known?.channelEnum) setChannelEnumToStore(known.channelEnum)
}

/** For tests: what a new run of the app remembers is what the phone has stored. */
export function forgetStarts() {
  stored = undefined
}
