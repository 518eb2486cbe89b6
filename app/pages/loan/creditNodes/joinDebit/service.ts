import { dataOr, isLeftToHost } from 'app/request'
import { loanRequest, QUIET } from '../../bank/request'
import { isLoanHomeNetworkError } from '../../shared/failures'

export interface JoinDebitStanding {
  /** The member can take several loans already. */
  opened?: boolean
  /** One of `ACCOUNT_STATUS`. */
  accountStatus?: number
  appliedToday?: boolean
}

/** Empty if the back-end does not tell: it then decides when the member applies. */
// UNCONFIRMED(back-end): this path, and the fields of the reply.
export const queryJoinDebitStatus = () =>
  loanRequest<JoinDebitStanding>({
    url: '/api/cfront/cashLoan/queryJoinDebitStatus',
    method: 'post',
    data: {},
    ...QUIET,
  }).then(dataOr({}), (error): JoinDebitStanding => {
    if (isLeftToHost(error) || isLoanHomeNetworkError(error)) throw error
    return {}
  })
