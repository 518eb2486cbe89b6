/*
 * Simulates the links with which someone else can pay a member's bills. The bills come from the
 * loan book on each request, while the links are kept in memory by card number. linksIn joins the
 * two for the replies, and create and reCreate change the stored links.
 */
import { ACCOUNT_TYPE } from 'app/constants'
import { DAY } from 'app/utils'
import type { Examples, Pages } from '..'
import { fail, ok, post, remember } from '../reply'
import { isKeptHere } from './bank'
import { newAccount } from './book'
import { outstandingAccounts } from './homeData'
import { members } from './members'

/** By card number. */
const memory = remember(() => ({ links: {} as Record<string, { amount: number; expiryTime: number }> }))

type Scope = { cardNo?: string }

/**
 * Without a card number, the scope is all outstanding accounts.
 */
const accountsIn = ({ cardNo }: Scope) => outstandingAccounts().filter(account => !cardNo || account.cardNo === cardNo)

function linksIn(scope: Scope, headers: Headers) {
  const kept = accountsIn(scope).filter(({ accountType = 0 }) => isKeptHere(accountType, headers))
  const list = kept.map(({ accountType, cardNo = '', repaymentDateStamp, billOutstandingAmount }) => {
    // A stored link brings its own amount, which replaces that of the bill. Without a link,
    // paymentLink and expiryTime stay undefined.
    const link = memory.links[cardNo]
    return {
      accountType,
      cardNo,
      repaymentDate: repaymentDateStamp,
      billOutstandingAmount: link?.amount ?? billOutstandingAmount,
      paymentLink: link && `https://m.kovalo.example/repay-for/${accountType}${link.expiryTime.toString(36)}`,
      expiryTime: link?.expiryTime,
    }
  })
  // Becomes 1 if at least one link is still valid. Expired links stay in the list but do not
  // count.
  const existPaymentLink = Number(list.some(({ expiryTime = 0 }) => expiryTime > Date.now()))
  return ok({ existPaymentLink, accountRepayPlanOutstandingList: list })
}

export const handlers = [
  post<Scope>('/api/velto-service/paymentLink/queryOutstanding', ({ body, headers }) => linksIn(body, headers)),
  post<Scope>('/api/velto-service/paymentLink/reCreate', ({ body, headers }) => {
    // Removes the links in the scope and makes none. The reply shows the bills without links, and
    // create must follow for each.
    for (const { cardNo = '' } of accountsIn(body)) delete memory.links[cardNo]
    return linksIn(body, headers)
  }),
  post<Scope & { amount: number }>('/api/velto-service/paymentLink/create', ({ body: { cardNo, amount }, headers }) => {
    const isKept = accountsIn({ cardNo }).some(({ accountType = 0 }) => isKeptHere(accountType, headers))
    if (!cardNo || !amount || !isKept) return fail('VL000400', 'Choose a bill and an amount')
    // Valid for two days. An earlier link of the same card is overwritten.
    memory.links[cardNo] = { amount, expiryTime: Date.now() + 2 * DAY }
    return ok()
  }),
]

const linked = (lifetime: number) => () => {
  // The loans must exist first, because the loop makes a link for each outstanding account. A
  // negative lifetime gives links that have expired already.
  members.severalLoans()
  for (const { cardNo = '', billOutstandingAmount: amount = 0 } of accountsIn({})) {
    memory.links[cardNo] = { amount, expiryTime: Date.now() + lifetime }
  }
}

const single = { paymentLinkAccountType: 'single', cardNo: newAccount(ACCOUNT_TYPE.CASH_LOAN).cardNo }
const multiple = { paymentLinkAccountType: 'multiple' }

export const pages: Pages = { LoanFamilyFriends: single, LoanFamilyFriendsShare: single }

export const examples: Examples = {
  LoanFamilyFriends: {
    default: { given: members.severalLoans },
    allAccounts: { params: multiple, given: members.severalLoans },
  },
  LoanFamilyFriendsShare: {
    default: { given: linked(1.25 * DAY) },
    allAccounts: { params: multiple, given: linked(DAY / 3) },
    expired: { given: linked(-DAY) },
  },
}
