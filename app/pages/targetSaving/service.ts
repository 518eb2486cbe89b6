/*
 * Holds the requests of target savings, one function per endpoint. Each goes through `get` or
 * `post`, which call pageRequest and pass the reply through withSavingsNumbers, so callers receive
 * the converted envelope. Replies that describe a single target take a further step, targetIn,
 * which converts flags and turns an empty record into undefined. Requests sent with QUIET suppress
 * the error toast, so their callers must tell the member about a failure.
 */
import { withSavingsNumbers } from 'app/components/savings/numbers'
import { numbersIn, pageRequest, type ResponseEnvelope } from 'app/request'
import type { Json } from 'app/utils'
import type {
  BreakPreview,
  CategoryFilter,
  JoinBody,
  LeaderboardRow,
  MemberTargetLimits,
  PayoutCode,
  PayoutOption,
  PublicTargetSummary,
  ScheduleTrial,
  TargetBody,
  TargetDetail,
  TargetRecord,
  TargetSavingsEntry,
  TrendingTarget,
  TrialBody,
} from './types'

/**
 * Flags are spread last, next to url and params, so they are options of the request and are not
 * sent as parameters. Leaving them out adds nothing.
 */
const get = <T>(url: string, params?: object, flags?: object) =>
  pageRequest<T>({ url, method: 'get', params, ...flags }).then(withSavingsNumbers)
/**
 * The body goes in `data`, where `get` uses `params`.
 */
const post = <T>(url: string, data: object, flags?: object) =>
  pageRequest<T>({ url, method: 'post', data, ...flags }).then(withSavingsNumbers)

/** The caller reports a refusal. */
const QUIET = { hideErrorToast: true }

/**
 * Combined with other types below to form the bodies and queries that concern one target.
 */
type OfTarget = { tsId: string }
type OfPage = { pageNum: number; pageSize: number }

export const getCustomerConfig = () =>
  get<MemberTargetLimits>('/api/finance-bff-product/v1/target/saving/customer/config', {})

/**
 * Picks fields by name: "is" and then a capital letter, so a field like "isOpen" matches while
 * "issue" does not.
 */
const withFlags = numbersIn(field => /^is[A-Z]/.test(field))

/** A flag of "0" means false, and a record without fields means that there is no target. */
const targetIn = (reply: ResponseEnvelope<TargetDetail>) => {
  // Flags are converted before the record is judged. The default lets a reply without data take
  // the same path as an empty record.
  const { data = {}, ...envelope } = withFlags(reply)
  // Counts keys, so a record with a single field is still a target. {} becomes undefined, and a
  // caller needs just one test for "no target".
  return { ...envelope, data: Object.keys(data).length > 0 ? data : undefined }
}

/**
 * targetIn runs after withSavingsNumbers, which `get` has already applied.
 */
export const getTargetDetail = (query: OfTarget) =>
  get<TargetDetail>('/api/finance-saving-product/v1/targetSaving/targetSavingDetail', query).then(targetIn)

export const getOperationLog = (body: OfTarget & OfPage) =>
  post<{ list?: Json[] }>('/api/finance-saving-product/v1/targetSaving/operationLogList', body)

/** `tsId` is the public target's id. */
export const getPublicTargetLog = (body: OfTarget & OfPage) =>
  post<{ list?: Json[] }>('/api/finance-saving-product/v1/targetSaving/publicTargetLogList', body)

/**
 * The id is written into the address here, while the other queries pass theirs as params.
 */
export const getLeaderboard = (tsId: string) =>
  get<LeaderboardRow[]>(`/api/finance-saving-product/v1/targetSaving/leaderBoard?tsId=${tsId}`)

/**
 * Sent without QUIET, so the request's own error toast stays on.
 */
export const cancelTarget = (body: OfTarget) => post('/api/finance-saving-product/v1/targetSaving/cancelTarget', body)

/**
 * The type of isBlackBox is the literal true, so a caller has to send it and cannot send false.
 */
export const createTopUpOrder = (body: OfTarget & { principal: number; isBlackBox: true }) =>
  post<{ orderId?: string; productRate?: string }>(
    '/api/finance-saving-product/v1/targetSaving/createDepositOrder',
    body,
    QUIET,
  )

/**
 * Reads the preview of a break; createWithdrawOrder is the call that places the order.
 */
export const getBreakPreview = (query: OfTarget) =>
  get<BreakPreview>('/api/finance-saving-product/v1/targetSaving/preWithdrawOrderDetail', query)

export const createWithdrawOrder = (body: OfTarget & { breakReason?: string; breakAdditionalDetails?: string }) =>
  post<{ orderId?: string }>('/api/finance-saving-product/v1/targetSaving/createWithdrawOrder', body)

// UNCONFIRMED(back-end): the paths and methods from here on.

export const getCustomerInfoHome = () =>
  get<TargetSavingsEntry>('/api/finance-saving-product/v1/targetSaving/customerInfoHome', undefined, QUIET)

/**
 * Has the same reply type as getCustomerConfig but another endpoint, so the two are not
 * interchangeable without a check of the values.
 */
export const getConfig = () => get<MemberTargetLimits>('/api/finance-saving-product/v1/targetSaving/config')

export const getAllCategory = () =>
  get<{ targetPic?: string; targetCategory?: string }[]>('/api/finance-saving-product/v1/targetSaving/allCategory')

/**
 * TargetListView passes its list type as `type` and uses list and totalPage to decide whether
 * another page follows.
 */
export const getTargetList = (body: OfPage & { type: number }) =>
  post<{ list?: TargetRecord[]; totalPage?: number; curPage?: number }>(
    '/api/finance-saving-product/v1/targetSaving/targetList',
    body,
  )

export const operateTargetItem = (body: { tsId?: string; operationType: number }) =>
  post('/api/finance-saving-product/v1/targetSaving/operateTarget', body)

export const getTrendingTarget = () =>
  get<{ trendingTarget?: TrendingTarget[] }>('/api/finance-saving-product/v1/targetSaving/trendingTarget')

export const getCategorySearchList = () =>
  get<CategoryFilter[]>('/api/finance-saving-product/v1/targetSaving/categorySearchList')

/** `startIndex` is the page number, from 1. */
export const queryPublicTargetSavingNew = (body: { targetCategory: string; startIndex: number }) =>
  post<PublicTargetSummary[]>('/api/finance-saving-product/v1/targetSaving/publicTargetsByCategory', body)

/**
 * Unlike the search by category, this one takes no page number.
 */
export const queryPublicTargetSaving = (body: { targetName: string }) =>
  post<PublicTargetSummary[]>('/api/finance-saving-product/v1/targetSaving/publicTargetsByName', body)

/** If the reply has a `tsId`, the member has joined, and this is their own target. */
export const getPublicTargetBaseInfo = (publicTsId: string) =>
  get<TargetDetail>('/api/finance-saving-product/v1/targetSaving/publicTargetBaseInfo', { publicTsId }, QUIET).then(
    targetIn,
  )

/**
 * Quiet, so the caller must report a refusal. The reply may lack the tsId.
 */
export const joinPublicTarget = (body: JoinBody) =>
  post<{ tsId?: string }>('/api/finance-saving-product/v1/targetSaving/joinPublicTarget', body, QUIET)

/** Forms that show a refusal themselves set `hideErrorToast`. */
export const trialPeriod = (body: TrialBody, flags?: { hideErrorToast: boolean }) =>
  post<ScheduleTrial>('/api/finance-saving-product/v1/targetSaving/trialPeriod', body, flags)

/**
 * Always quiet, whereas trialPeriod leaves that choice to its caller.
 */
export const trialPeriodUpdate = (body: TrialBody) =>
  post<ScheduleTrial>('/api/finance-saving-product/v1/targetSaving/trialPeriodUpdate', body, QUIET)

/**
 * The reply of both createTarget and updateTarget. Both fields are optional, so a caller must cope
 * with a reply that has neither.
 */
type Written = { isNeedVerify?: boolean; tsId?: string }

export const createTarget = (body: TargetBody) =>
  post<Written>('/api/finance-saving-product/v1/targetSaving/createTarget', body, QUIET)

/**
 * Takes the same body type as createTarget; the endpoint alone makes it an update.
 */
export const updateTarget = (body: TargetBody) =>
  post<Written>('/api/finance-saving-product/v1/targetSaving/updateTarget', body, QUIET)

/** Locks the target until its end date. */
export const joinStrictMode = (body: OfTarget) =>
  post('/api/finance-saving-product/v1/targetSaving/joinStrictMode', body, QUIET)

/**
 * Not quiet, unlike joinStrictMode above: a caller that adds its own error message would show two.
 */
export const updatePayOut = (body: OfTarget & { payoutOptionType: PayoutCode }) =>
  post<{ payOutSettingDesc?: string }>('/api/finance-saving-product/v1/targetSaving/updatePayOut', body)

export const updateTargetPic = (body: OfTarget & { targetPic: string }) =>
  post('/api/finance-saving-product/v1/targetSaving/updateTargetPic', body)

export const getListPayOut = () => get<PayoutOption[]>('/api/finance-saving-product/v1/targetSaving/listPayOut')

/**
 * The advanceNo in the reply is what createTargetAdvanceRepayOrder needs later.
 */
export const createTargetAdvanceOrder = (body: OfTarget & { amount: number }) =>
  post<{ advanceNo?: string; orderId?: string; paymentAmount?: number }>(
    '/api/finance-saving-product/v1/targetAdvance/createOrder',
    body,
    QUIET,
  )

/**
 * Repayment takes two steps: this returns an orderId, and getTargetAdvanceRepayOrderDetail reads
 * the state of that order.
 */
export const createTargetAdvanceRepayOrder = (body: { advanceNo: string }) =>
  post<{ orderId?: string; paymentAmount?: number; repayPrincipal?: number; repayInterest?: number }>(
    '/api/finance-saving-product/v1/targetAdvance/createRepayOrder',
    body,
    QUIET,
  )

/**
 * Expects the id of the repayment order, not the advanceNo; the reply gives the advanceNo back
 * with payStatus.
 */
export const getTargetAdvanceRepayOrderDetail = (query: { orderId: string }) =>
  get<{ amount?: number; payStatus?: number; advanceNo?: string }>(
    '/api/finance-saving-product/v1/targetAdvance/repayOrderDetail',
    query,
    QUIET,
  )
