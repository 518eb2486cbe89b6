import { ACCOUNT_TYPE, APPLY_STATUS } from 'app/constants'
import type { FinancePage } from 'app/pages/loan/velto/service'
import type { Examples } from '..'
import { sum } from '../lists'
import { ok, post } from '../reply'
import { accountOf, availableOn, currentBills, owedOn } from './book'
import { borrowed, members } from './members'
import { accountStatusOf } from './veltoPay'
import { cardHolders } from './veltoPayAccount'

const { VELTO } = ACCOUNT_TYPE

function financePage(): FinancePage {
  const account = accountOf(VELTO)
  if (!account) return { yaCardAccount: { applyStatus: APPLY_STATUS.INACTIVE } }
  const bills = currentBills(VELTO)
  return {
    yaCardAccount: {
      applyStatus: APPLY_STATUS.ACTIVE,
      accountStatus: accountStatusOf(account),
      cardNo: account.cardNo,
      availableBalance: availableOn(account),
      creditQuota: account.limit,
    },
    userOutstandingInfoResp: {
      billOutstandingAmount: sum(bills, owedOn),
      billId: bills[0]?.billId,
      repaymentDateStamp: bills[0]?.dueAt,
    },
  }
}

export const handlers = [post('/api/cfront/yacard/queryFinancePage', () => ok(financePage()))]

export const examples: Examples = {
  LoanVelto: {
    withBill: { given: () => borrowed(VELTO, 1_845_050, 16) },
    frozen: {
      given() {
        members.frozen()
        borrowed(VELTO, 1_845_050, -35)
      },
    },
    hasCardCredit: { given: cardHolders.owesNothing },
  },
}
