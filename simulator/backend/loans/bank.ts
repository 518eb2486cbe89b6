import { clearVersionCode } from 'app/bridge/versionCode'
import { ACCOUNT_TYPE } from 'app/constants'
import { BANK_CONSENT_PROTOCOL_TYPE } from 'app/pages/loan/bank/constants'
import { clearLoanRnGrayCache, isLoanBankAuthVersionSupported } from 'app/pages/loan/bank/flags'
import { versionCode } from '../../host/facts'
import { onFreshStart } from '../../memory'
import type { Pages } from '..'
import { fail, get, ok, post, remember } from '../reply'

/** The partner bank and the member's standing there; a test changes it before the layer asks. */
export const loanBank = remember(() => ({
  /** What the back-end has switched on for the member. */
  protocol: { rnEnabled: true, rnNewEnabled: true, newVersionEnabled: true, useNewDomain: true },
  hasAgreed: true,
  /** What a request for a new token brings: nothing but the token, or the reason why there is none. */
  tokenFail: undefined as 'NetworkFail' | 'BusFail' | undefined,
  /** An expired token is renewed before a request goes on. */
  hasExpired: false,
  /** Whether the bank takes the member on. */
  refusesMember: false,
}))

/** The header of what comes by way of the bank's SDK. */
export const VIA_BANK = 'Via-Bank'

/** Whether a request has reached the system that keeps the account: the other one knows nothing of its debts and orders. */
export function isKeptHere(accountType: number, headers: Headers) {
  const { rnEnabled, rnNewEnabled, useNewDomain } = loanBank.protocol
  const isAtBank =
    accountType === ACCOUNT_TYPE.MOBILE_INSTALLMENT
      ? useNewDomain
      : (rnEnabled || rnNewEnabled) && isLoanBankAuthVersionSupported(versionCode())
  return isAtBank === headers.has(VIA_BANK)
}

/** The layer remembers both for as long as it runs. */
onFreshStart(clearLoanRnGrayCache)
onFreshStart(clearVersionCode)

export const handlers = [
  get('/api/velto-service/mainLoan/querySignedProtocol', () => ok(loanBank.protocol)),
  post('/api/member/label/queryMemberLabelInfo', ({ body }) =>
    ok(loanBank.hasAgreed ? { memberId: body.memberId, labelCode: 'VOD_AGREED' } : null),
  ),
  post('/api/velto-service/vod/member-mapping/initialize', () =>
    loanBank.refusesMember ? fail('VL000310', 'The bank cannot serve this member') : ok(),
  ),
  post<{ protocolType: number }>('/api/velto-service/mainLoan/signProtocol', ({ body }) => {
    if (body.protocolType === BANK_CONSENT_PROTOCOL_TYPE) loanBank.hasAgreed = true
    return ok()
  }),
]

const HOME = { triggerRouteName: 'LoanTabHome' }

export const pages: Pages = {
  LoanBankAuthorize: HOME,
  LoanBankFail: { ...HOME, failReason: 'initialize', network: 0 },
  LoanBankKycGate: HOME,
}
