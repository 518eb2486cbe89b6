import { loanRequest } from '../bank/request'

export type CreditIncreaseStatus = 'NONE' | 'INIT' | 'REVIEWING' | 'SUCCESS' | 'FAIL'

export interface CreditIncreaseLatestStatus {
  status?: CreditIncreaseStatus
  increaseOrderNo?: string
  /** In ms. */
  gmtCreated?: number | string
  rejectReason?: unknown
  rejectReasonCode?: unknown
}

export interface IncreaseRoute {
  /** `pageUrl` is the token of a step. */
  routePages?: { pageUrl?: unknown }[]
}

const post = <T>(url: string, data: object, hideErrorToast = false) =>
  loanRequest<T>({ url, method: 'post', data, hideErrorToast, alwaysSettles: true })

export const queryLatestStatus = () =>
  post<CreditIncreaseLatestStatus>('/api/loan/cashLoan/creditIncrease/queryLatestStatus', {})

export const createOrder = () => post<{ increaseOrderNo?: string }>('/api/loan/cashLoan/creditIncrease/createOrder', {})

export const collectDeviceInfo = (body: object) =>
  post('/api/loan/cashLoan/creditIncrease/collectDeviceInfo', body, true)

export const queryRoute = (body: object) =>
  post<IncreaseRoute>('/api/loan/cashLoan/creditIncrease/queryRoute', body, true)

export const submit = (body: object) => post('/api/loan/cashLoan/creditIncrease/submit', body, true)
