/*
 * Wraps the back-end calls for fixed savings advances: apply, repay, fee, details and the plan
 * itself. Each goes through `get` or `post`, which pass the answer through `withSavingsNumbers`
 * before the caller sees it.
 */
import { withSavingsNumbers } from 'app/components/savings/numbers'
import { pageRequest } from 'app/request'
import type { AdvanceOrder, AdvanceRecord, FeeQuote, OrderRecord, PlanDetail, RepayOrder } from './types'

/** The caller reports a refusal. */
const QUIET = { hideErrorToast: true }

/**
 * Not quiet by default: a read that should leave the error to its caller has to pass `QUIET` as
 * the third argument, while `post` adds it to every call.
 */
const get = <T>(url: string, params?: object, flags?: object) =>
  pageRequest<T>({ url, method: 'get', params, ...flags }).then(withSavingsNumbers)
const post = <T>(url: string, data: object) =>
  pageRequest<T>({ url, method: 'post', data, ...QUIET }).then(withSavingsNumbers)

export const FIXED_DISBURSAL_API = '/api/finance-saving-product/fixed/advance/disburseOrderDetail'
export const FIXED_REPAYMENT_API = '/api/finance-saving-product/fixed/advance/repayOrderDetail'

export const createFixedSavingsAdvanceOrder = (body: { planOrderNo: string; amount: number }) =>
  post<AdvanceOrder>('/api/finance-saving-product/fixed/advance/apply', body)

export const createFixedSavingsAdvanceRepayOrder = (body: { advanceNo: string }) =>
  post<RepayOrder>('/api/finance-saving-product/fixed/advance/repay', body)

/**
 * The query is already part of the address, so `params` is undefined and merely holds the place
 * before the flags. The amount is in minor units, as text.
 */
export const getDailyInterest = (planOrderNo: string, amount: string) =>
  get<FeeQuote>(
    `/api/finance-saving-product/fixed/advance/dailyInterest?planOrderNo=${planOrderNo}&amount=${amount}`,
    undefined,
    QUIET,
  )

// UNCONFIRMED(back-end): the key of the query.
export const getFixedSavingsAdvanceDetail = (params: { advanceNo: string }) =>
  get<AdvanceRecord>('/api/finance-saving-product/fixed/advance/detail', params)

export const getFixedSavingsAdvanceRepayOrderDetail = (params: { orderId: string }) =>
  get<OrderRecord>(FIXED_REPAYMENT_API, params, QUIET)

export const getPlanDetail = (params: { orderId: string; transType: string }) =>
  get<PlanDetail>('/api/finance-saving-product/fixed/saving/getPlanDetail', params)
