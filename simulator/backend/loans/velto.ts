/*
 * Serves the Velto home from the loan book and imitates the host pages on which Velto is repaid or
 * accounts are unfrozen. The handler only reads the book; the two onVisit callbacks change it when
 * a matching address is opened, so the next request shows the new debt and standing.
 */
import { ACCOUNT_TYPE, APPLY_STATUS } from 'app/constants'
import type { FinancePage } from 'app/pages/loan/velto/service'
import { onVisit } from '../../host/visits'
import type { Examples } from '..'
import { sum } from '../lists'
import { ok, post } from '../reply'
import { accountOf, availableOn, book, currentBills, isOverdue, openBills, owedOn, repay } from './book'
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

// Velto is repaid on a page of the host.
onVisit(address => {
  // Once nothing is owed, another visit records no repayment. The order number uses the count of
  // repayments made before this one: with 13 in the book it is RV264113.
  const owed = sum(currentBills(VELTO), owedOn)
  if (owed && /ya_repay_activity|yacard\/repaybill/.test(address))
    repay(VELTO, owed, `RV26${4100 + book.repayments.length}`)
})

// The host's page for frozen accounts collects the overdue amount, and unfreezes all accounts.
onVisit(address => {
  if (!/finance\/unfreeze|unfreeze_activity/.test(address)) return
  for (const account of book.accounts.filter(({ standing }) => standing === 'frozen')) {
    // Bills that are not overdue yet stay open. An account without an overdue amount skips the
    // repayment but is still unfrozen.
    const overdue = sum(openBills(account.accountType).filter(isOverdue), owedOn)
    if (overdue) repay(account.accountType, overdue, `RV26${4100 + book.repayments.length}`)
    account.standing = 'open'
  }
})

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
