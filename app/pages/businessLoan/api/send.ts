import type { RequestConfig } from 'app/request'
import { businessLoanRequest } from '../../loan/bank/request'

// Pages wait for these behind loaders, so they end also when the host takes a session over.

export const get = <T>(url: string, params?: object) =>
  businessLoanRequest<T>({ url, method: 'get', params, alwaysSettles: true })

export const post = <T>(
  url: string,
  data: object = {},
  options?: Pick<RequestConfig, 'hideErrorToast' | 'keepsNulls'>,
) => businessLoanRequest<T>({ url, method: 'post', data, alwaysSettles: true, ...options })
