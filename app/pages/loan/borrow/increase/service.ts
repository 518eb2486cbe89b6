import { pageRequest } from 'app/request'
import { withLoanNumbers } from '../../shared/numbers'

/** The application for a higher cash-loan limit. Amounts are minor units. */

export const queryNeedForLoan = () =>
  pageRequest<{ values?: { keyText?: string }[] }[]>({
    url: '/api/velto-service/api/v1/velto/querySysConfig',
    method: 'get',
    params: { type: 'CASH_PURPOSE', multiLanguage: true },
  })

/** How many applications are left this month. */
export const queryCreditIncrease = () =>
  pageRequest<{ residueApplyNumber?: number }>({
    url: '/api/loan/api/v2/cashLoan/checkApplyIncreaseQuota',
    method: 'get',
  })

export interface ApplyResult {
  /** The limit was raised. */
  result?: boolean
  increaseQuota?: number
  /** For so many days. */
  validityPeriod?: number
  beforeCreditSum?: number
  afterCreditSum?: number
  expectedIncreaseAmount?: number
  /** It was the month's last application. */
  lastCountResult?: boolean
}

export const applyNeedForLoan = (wish: { expectedIncreaseAmount: number; usageOfLoan: string }) =>
  pageRequest<ApplyResult>({
    url: '/api/loan/api/v2/cashLoan/applyIncreaseQuota',
    method: 'post',
    data: { ...wish, loanProduct: 'CASH_LOAN', calculateType: 26 },
    hideErrorToast: true,
  }).then(withLoanNumbers)

/** So that the loan home does not announce the same increase again. */
export const readDialogPop = (data: { type: 'quotaChange' }) =>
  pageRequest({ url: '/api/loan/api/v1/velto2023/readPopUps', method: 'post', data })
