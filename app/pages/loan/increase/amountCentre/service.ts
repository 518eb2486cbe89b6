/*
 * Wraps the repayment requests, one for the list and one for a single order.
 */
import { loanRequest } from '../../bank/request'
import type { RepaymentHistoryEntry } from '../../repayment/service'

/**
 * `loanNo` must be given even when no loan is chosen; null then stands for that.
 */
export const getRepaymentList = (data: {
  operationType: string
  pageNum: number
  pageSize: number
  loanNo: string | null
}) =>
  loanRequest<{ list?: RepaymentHistoryEntry[] }>({
    url: '/api/cfront/cashLoan/queryRepayOrder',
    method: 'post',
    data,
    alwaysSettles: true,
  })

export const queryByOrderId = (params: object) =>
  loanRequest<object>({ url: '/api/cfront/cashLoan/queryByOrderId', method: 'get', params })

export default { getRepaymentList, queryByOrderId }
