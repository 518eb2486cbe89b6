import type { RequestConfig } from 'app/request'
import { businessLoanRequest } from '../bank/request'

// Pages show a loader for these, so they settle even when the host takes over an ended session.

type Options = Pick<RequestConfig, 'hideErrorToast' | 'keepsNulls'>

export { QUIET } from '../bank/request'

export const get = <T>(url: string, params?: object, options?: Options) =>
  businessLoanRequest<T>({ url, method: 'get', params, alwaysSettles: true, ...options })

export const post = <T>(url: string, data: object = {}, options?: Options) =>
  businessLoanRequest<T>({ url, method: 'post', data, alwaysSettles: true, ...options })
