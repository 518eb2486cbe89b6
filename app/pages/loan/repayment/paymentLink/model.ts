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
  /** The type of that account. */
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

/** Returns the current entries if the reply has none. */
export function entriesOf({ data }: { data?: PaymentLinks }, shown: OutstandingEntry[] = []) {
  const entries = data?.accountRepayPlanOutstandingList ?? []
  return entries.length ? entries.map(entry => ({ ...BLANK, ...entry })) : shown
}

export interface ChosenBill {
  bill: OutstandingEntry
  /** The index in the list. */
  index: number
}

/**
 * Finds the selected bill in a list that may have a new order; at first it is the top one. If a card has several bills
 * for one day, the one with the same amount is chosen, and then the one at the same index.
 */
export function findChosen(bills: OutstandingEntry[], { bill, index }: Partial<ChosenBill> = {}) {
  const onDay = bills.filter(one => one.cardNo === bill?.cardNo && one.repaymentDate === bill.repaymentDate)
  const alike = onDay.filter(one => one.billOutstandingAmount === bill?.billOutstandingAmount)
  const candidates = [alike, onDay, bills].find(list => list.length) ?? []
  return candidates.find(one => one === bills[index ?? 0]) ?? candidates[0]
}

/** Whether a link can be made for the typed naira. It always can for the whole debt. */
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

/** Opens an account's active link, or the screen that creates one. Never rejects. */
export async function openPaymentLink(
  navigation: Navigation,
  account: { cardNo: string | undefined; accountType: number | undefined },
) {
  const scope = { paymentLinkAccountType: 'single', ...account } as const
  const reply = await behindHostLoader(() => queryOutstanding(scope)).catch(toastFailure)
  if (!reply || !navigation.isFocused()) return
  navigation.navigate(reply.data?.existPaymentLink === 1 ? 'LoanFamilyFriendsShare' : 'LoanFamilyFriends', scope)
}
