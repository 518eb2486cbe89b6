import type { RequestConfig } from 'app/request'
import { businessLoanRequest } from '../bank/request'

// Pages wait for these behind loaders, so they end also when the host takes a session over.

type Options = Pick<RequestConfig, 'hideErrorToast' | 'keepsNulls'>

export { QUIET } from '../bank/request'

export const get = <T>(url: string, params?: object, options?: Options) =>
  businessLoanRequest<T>({ url, method: 'get', params, alwaysSettles: true, ...options })

export const post = <T>(url: string, data: object = {}, options?: Options) =>
  businessLoanRequest<T>({ url, method: 'post', data, alwaysSettles: true, ...options })
