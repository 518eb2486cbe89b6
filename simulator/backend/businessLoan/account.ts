import { ACCOUNT_TYPE } from 'app/constants'
import { accountOf, availableOn, book, newAccount } from '../loans/book'
import { fail, remember } from '../reply'

// The merchant's credit, as an account of the loan book.

const { BUSINESS_LOAN } = ACCOUNT_TYPE

/** How many days an approval is valid. */
export const TERM_OF_CREDIT = 180

/** Negative after the credit has expired. */
export const validity = remember(() => ({ daysLeft: TERM_OF_CREDIT }))

export const hasCredit = () => ['open', 'frozen'].includes(accountOf(BUSINESS_LOAN)?.standing ?? '')

/** Opens the account if there is none: a merchant on a page for approved merchants must have been approved. */
export function approvedAccount() {
  const account = accountOf(BUSINESS_LOAN) ?? newAccount(BUSINESS_LOAN)
  if (!book.accounts.includes(account)) book.accounts.push(account)
  if (!hasCredit()) account.standing = 'open'
  return account
}

/** The principal that is still to be repaid. */
export function usedCredit() {
  const account = accountOf(BUSINESS_LOAN)
  return account ? account.limit - availableOn(account) : 0
}

/** The reply of a credit landing to a merchant who already has the credit. */
export const APPROVED_ALREADY = fail('50100062', 'Your credit has been approved already.')
