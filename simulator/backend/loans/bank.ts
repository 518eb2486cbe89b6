import { clearVersionCode } from 'app/bridge/versionCode'
import { ACCOUNT_TYPE } from 'app/constants'
import { noteNewcomer } from 'app/pages/loan/bank/authorization'
import { clearLoanRnGrayCache, isLoanBankAuthVersionSupported } from 'app/pages/loan/bank/flags'
import { versionCode } from '../../host/facts'
import { onFreshStart } from '../../memory'
import type { Pages } from '..'
import { fail, get, ok, post, remember } from '../reply'

/** The partner bank, and the member's status there. Tests change it before the layer sends requests. */
export const loanBank = remember(() => ({
  /** The switches that the back-end has set for the member. */
  protocol: { rnEnabled: true, rnNewEnabled: true, newVersionEnabled: true, useNewDomain: true },
  hasAgreed: true,
  /** The reason why a request for a new token fails; undefined if it succeeds. */
  tokenFail: undefined as 'NetworkFail' | 'BusFail' | undefined,
  /** The token has expired, and has to be renewed before the next request. */
  hasExpired: false,
  /** Whether the bank refuses the member. */
  refusesMember: false,
}))

/** The header of requests that arrive through the bank's SDK. */
export const VIA_BANK = 'Via-Bank'

/** Whether a request has reached the system with this account. The other one has none of its debts and orders. */
export function isKeptHere(accountType: number, headers: Headers) {
  const { rnEnabled, rnNewEnabled, useNewDomain } = loanBank.protocol
  const isAtBank =
    accountType === ACCOUNT_TYPE.MOBILE_INSTALLMENT
      ? useNewDomain
      : (rnEnabled || rnNewEnabled) && isLoanBankAuthVersionSupported(versionCode())
  return isAtBank === headers.has(VIA_BANK)
}

/** The layer keeps all three while it runs. */
onFreshStart(clearLoanRnGrayCache)
onFreshStart(clearVersionCode)
onFreshStart(noteNewcomer)

export const handlers = [
  get('/api/velto-service/mainLoan/querySignedProtocol', () => ok(loanBank.protocol)),
  post('/api/member/label/queryMemberLabelInfo', ({ body }) =>
    ok(loanBank.hasAgreed ? { memberId: body.memberId, labelCode: 'VOD_AGREED' } : null),
  ),
  post<{ status: string; bussinessType: string }>('/api/member/label/markMemberLabel', ({ body }) => {
    if (body.bussinessType === '29') loanBank.hasAgreed = body.status === '1'
    return ok()
  }),
  post('/api/velto-service/vod/member-mapping/initialize', () =>
    loanBank.refusesMember ? fail('VL000310', 'The bank cannot serve this member') : ok(),
  ),
  post('/api/velto-service/mainLoan/signProtocol', () => ok()),
]

const HOME = { triggerRouteName: 'LoanTabHome' }

export const pages: Pages = {
  LoanBankAuthorize: HOME,
  LoanBankFail: { ...HOME, failReason: 'initialize', network: 0 },
  LoanBankKycGate: HOME,
}
