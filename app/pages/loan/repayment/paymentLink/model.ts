import type { Navigation } from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { ACCOUNT_TYPE } from 'app/constants'
import { toastFailure } from 'app/request'
import { decimalToCents, numToYuan, readDecimal } from 'app/utils'
import { palette } from 'design-kit'
import { BELOW_MINIMUM_TEXT, MIN_REPAYMENT } from '../constants'
import { type LinkScope, type OutstandingEntry, type PaymentLinks, queryOutstanding } from '../service'

export interface LinkParams {
  /** "single": the links of the account `cardNo`. Otherwise those of all accounts. */
  paymentLinkAccountType?: string
  cardNo?: string
  /** That of the account. */
  accountType?: number | string
}

export const scopeOf = ({ paymentLinkAccountType, cardNo, accountType }: LinkParams = {}): LinkScope =>
  paymentLinkAccountType === 'single'
    ? { paymentLinkAccountType, cardNo, accountType: Number(accountType) || undefined }
    : { paymentLinkAccountType: 'multiple' }

const BLANK: OutstandingEntry = {
  paymentLink: '',
  expiryTime: 0,
  accountType: ACCOUNT_TYPE.CASH_LOAN,
  repaymentDate: 0,
  billOutstandingAmount: 0,
  cardNo: '',
}

/** A reply without entries leaves those that are shown. */
export function entriesOf({ data }: { data?: PaymentLinks }, shown: OutstandingEntry[] = []) {
  const entries = data?.accountRepayPlanOutstandingList ?? []
  return entries.length ? entries.map(entry => ({ ...BLANK, ...entry })) : shown
}

export interface ChosenBill {
  bill: OutstandingEntry
  /** Its place in the list. */
  index: number
}

/**
 * The bill that was chosen, also when the list comes back in another order; at first the top one. Where a card has several
 * that are due on one day, the amount tells them apart, and at last the place.
 */
export function findChosen(bills: OutstandingEntry[], { bill, index }: Partial<ChosenBill> = {}) {
  const onDay = bills.filter(one => one.cardNo === bill?.cardNo && one.repaymentDate === bill.repaymentDate)
  const alike = onDay.filter(one => one.billOutstandingAmount === bill?.billOutstandingAmount)
  const candidates = [alike, onDay, bills].find(list => list.length) ?? []
  return candidates.find(one => one === bills[index ?? 0]) ?? candidates[0]
}

/** Whether a link may ask for the typed naira. All that is owed may always be asked for. */
export function judgeLinkAmount(text: string, maximum: number): { isValid: boolean; error?: string } {
  const amount = decimalToCents(text)
  if (!readDecimal(text)) return { isValid: false }
  if (amount > maximum) {
    return { isValid: false, error: `The maximum amount for repayment shall not exceed ₦${numToYuan(maximum)}` }
  }
  if (amount === maximum) return { isValid: amount > 0 }
  return amount < MIN_REPAYMENT ? { isValid: false, error: BELOW_MINIMUM_TEXT } : { isValid: true }
}

export const ACCOUNT_BANDS: Record<number, { text: string; color: string; ground: string }> = {
  [ACCOUNT_TYPE.CASH_LOAN]: { text: 'Cash Loan', color: palette.orange, ground: '#FFF1D6' },
  [ACCOUNT_TYPE.INSTALLMENT_LOAN]: { text: 'Installment', color: '#692423', ground: '#FFF1D6' },
  [ACCOUNT_TYPE.VELTO]: { text: 'Velto', color: '#19B8EA', ground: '#E3F7FD' },
  [ACCOUNT_TYPE.BUSINESS_LOAN]: { text: 'Business Loan', color: '#692423', ground: '#FFF1D6' },
}

/** Opens an account's live link, or the screen that makes one. Never rejects. */
export async function openPaymentLink(
  navigation: Navigation,
  account: { cardNo: string | undefined; accountType: number | undefined },
) {
  const scope = { paymentLinkAccountType: 'single', ...account } as const
  const reply = await behindHostLoader(() => queryOutstanding(scope)).catch(toastFailure)
  if (!reply || !navigation.isFocused()) return
  navigation.navigate(reply.data?.existPaymentLink === 1 ? 'LoanFamilyFriendsShare' : 'LoanFamilyFriends', scope)
}
