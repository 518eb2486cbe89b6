/*
 * Sends the requests for an advance on a mix of plans, from the eligible list to the repayment
 * history. They go through `get` or `post`, which turn off the request layer's error toast and
 * pass a reply through `withSavingsNumbers`. Nothing here catches a failure, so the caller has to.
 */
import { withSavingsNumbers } from 'app/components/savings/numbers'
import { pageRequest } from 'app/request'
import type {
  BatchResult,
  CollateralPlan,
  FeeQuote,
  Listed,
  MixPreview,
  PlanKey,
  RepaidAdvance,
  UnpaidAdvance,
} from './types'

// The screens report a refusal.
const get = <T>(url: string) => pageRequest<T>({ url, method: 'get', hideErrorToast: true }).then(withSavingsNumbers)
/**
 * `then` has no failure handler, so a rejected request skips the conversion and reaches the caller
 * unchanged.
 */
const post = <T>(url: string, data: object) =>
  pageRequest<T>({ url, method: 'post', data, hideErrorToast: true }).then(withSavingsNumbers)

type OfPage = { pageNum: number; pageSize: number }
type Application = { amount: number; selected: PlanKey[] }

/** `total` is the number of pages, here and in the history. */
type EligibleFacts = { total?: number; dailyFeeRate?: number; fixedProductRate?: number; targetProductRate?: number }

export const getEligibleCollateralList = (body: OfPage) =>
  post<Listed<CollateralPlan, EligibleFacts>>('/api/finance-saving-product/v1/savingsAdvance/eligibleList', body)

// UNCONFIRMED(back-end): the bodies of the next two.
export const getMixCollateralDetail = (body: { selected: PlanKey[] }) =>
  post<Listed<CollateralPlan, MixPreview>>('/api/finance-saving-product/v1/savingsAdvance/preview', body)

export const getMixDailyInterest = (body: Application) =>
  post<FeeQuote>('/api/finance-saving-product/v1/savingsAdvance/dailyInterest', body)

/**
 * Both reply fields are optional: check for a `batchId` before passing it to `getMixBatchResult`.
 */
export const createMixAdvanceOrder = (body: Application) =>
  post<{ batchId?: string; pollTimeoutMs?: number }>('/api/finance-saving-product/v1/savingsAdvance/batchApply', body)

export const getMixBatchResult = (batchId: string) =>
  get<BatchResult>(`/api/finance-saving-product/v1/savingsAdvance/batchResult?batchId=${batchId}`)

/**
 * Takes no page, unlike the history. As with any `Listed` reply, rows may come bare or under
 * `list`.
 */
export const getRepayAdvanceList = () =>
  get<Listed<UnpaidAdvance>>('/api/finance-saving-product/v1/savingsAdvance/unpaidList')

export const getRepayHistoryList = (body: OfPage) =>
  post<Listed<RepaidAdvance, { total?: number }>>('/api/finance-saving-product/v1/savingsAdvance/repaidList', body)
