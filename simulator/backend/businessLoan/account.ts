import { ACCOUNT_TYPE } from 'app/constants'
import { accountOf, availableOn, book, newAccount } from '../loans/book'
import { fail, remember } from '../reply'

// The merchant's credit, as the loan book holds it.

const { BUSINESS_LOAN } = ACCOUNT_TYPE

/** An approval holds for so many days. */
export const TERM_OF_CREDIT = 180

/** Negative once the credit has run out. */
export const validity = remember(() => ({ daysLeft: TERM_OF_CREDIT }))

export const hasCredit = () => ['open', 'frozen'].includes(accountOf(BUSINESS_LOAN)?.standing ?? '')

/** The account, opened if need be: who comes to a page for approved merchants has been approved. */
export function approvedAccount() {
  const account = accountOf(BUSINESS_LOAN) ?? newAccount(BUSINESS_LOAN)
  if (!book.accounts.includes(account)) book.accounts.push(account)
  if (!hasCredit()) account.standing = 'open'
  return account
}

/** The principal that is out. */
export function usedCredit() {
  const account = accountOf(BUSINESS_LOAN)
  return account ? account.limit - availableOn(account) : 0
}

/** What a landing for credit answers a merchant who has it. */
export const APPROVED_ALREADY = fail('50100062', 'Your credit has been approved already.')
