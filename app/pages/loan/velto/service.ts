import { loanRequest } from '../bank/request'

// UNCONFIRMED(back-end): the path, and all fields but the two states and `billOutstandingAmount`.

/** Amounts are minor units. */
export interface FinancePage {
  /** The member's Velto account. */
  yaCardAccount?: {
    applyStatus?: number
    accountStatus?: number
    cardNo?: string
    availableBalance?: number
    creditQuota?: number
  }
  userOutstandingInfoResp?: { billOutstandingAmount?: number; billId?: number; repaymentDateStamp?: number }
}

export const queryFinancePage = (data: { flagAccount: boolean }) =>
  loanRequest<FinancePage>({ url: '/api/cfront/yacard/queryFinancePage', method: 'post', data, alwaysSettles: true })
