import { loanRequest } from '../../bank/request'

export interface JoinDebitStanding {
  /** The member can take several loans already. */
  opened?: boolean
  /** One of `ACCOUNT_STATUS`. */
  accountStatus?: number
  appliedToday?: boolean
}

// UNCONFIRMED(back-end): this path, and the fields of the reply.
export const queryJoinDebitStatus = () =>
  loanRequest<JoinDebitStanding>({
    url: '/api/cfront/cashLoan/queryJoinDebitStatus',
    method: 'post',
    data: {},
    alwaysSettles: true,
  })
