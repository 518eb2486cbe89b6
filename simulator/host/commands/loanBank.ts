import { loanBank, VIA_BANK } from '../../backend/loans/bank'
import { fail } from '../../backend/reply'
import { checkout } from '../checkout'
import type { Commands } from '../commands'
import { type HostRequest, send } from './requests'

interface BankOrder {
  key: string
  orderNo: string
  transType: string
  orderAmount: number
}

/** The partner bank's SDK. Its requests reach the same back-end while the bank token is valid. */
export const commands: Commands = {
  'vod/VODNetworking': (request: HostRequest) =>
    loanBank.hasExpired ? fail('VL000301', 'The token has expired') : send(request, { [VIA_BANK]: '1' }),
  'vod/bankSDKManager': ({ key, orderNo, transType, orderAmount }: BankOrder) => {
    if (key === 'callCashierDesk') return void checkout({ orderNo, transType, amount: orderAmount, lines: [] })
    if (loanBank.tokenFail) return loanBank.tokenFail
    loanBank.hasExpired = false
    return { token: 'bank-token-1' }
  },
}
