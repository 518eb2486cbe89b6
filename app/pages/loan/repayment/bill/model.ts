/*
 * Holds the pure logic behind a bill. The parameters that opened it pass through
 * `normalizeOutstandingBillParams` into one fixed shape, which `canNavigateRepay` then checks
 * before a repayment can start. Separately, `feesOf` and `termsOf` turn server records into rows
 * ready to draw. Nothing here keeps state.
 */
import { formatLocalTime, is_num, is_str, ordinalOf, sumOf } from 'app/utils'
import type { LoanDetail } from '../../api/recordsService'
import { costsOf, termStateOf } from '../model'
import type { RepayData } from '../service'

type Key = 'billId' | 'billID' | 'cl_bill_id' | 'loanNo' | 'cardNo' | 'accountType' | 'loanProduct'

/** The host's pages use several names for the bill's id. */
export type OutstandingBillParams = Partial<Record<Key, number | string | null>>

/**
 * Finite numbers pass, 0 included. Strings are trimmed, so " 42 " gives "42", while blank text,
 * NaN, null and other types all give undefined.
 */
const usable = (value: unknown) =>
  is_num(value) && Number.isFinite(value) ? value : (is_str(value) && value.trim()) || undefined

const text = (value: unknown) => usable(value)?.toString()

/**
 * The first usable id wins, in the order `billId`, `billID`, `cl_bill_id`; "0" stands for no bill
 * at all.
 */
export function normalizeOutstandingBillParams(params?: OutstandingBillParams | null) {
  const { billId, billID, cl_bill_id, loanNo, cardNo, accountType, loanProduct } = params ?? {}
  return {
    billId: text(billId) ?? text(billID) ?? text(cl_bill_id) ?? '0',
    loanNo: text(loanNo),
    cardNo: text(cardNo),
    accountType: usable(accountType),
    loanProduct: text(loanProduct),
  }
}

/**
 * An `accountType` of 0 counts as present, which is why it is compared with '' and not tested for
 * truth.
 */
export const canNavigateRepay = (bill: ReturnType<typeof normalizeOutstandingBillParams>) =>
  bill.billId !== '0' && !!bill.cardNo && (bill.accountType ?? '') !== '' && !!bill.loanProduct

export const statusText = (status?: string) =>
  status === 'paid' ? 'Paid Off' : status === 'overdue' ? 'Overdue' : 'Unpaid'

export interface Fee {
  label: string
  amount?: number
  /** A key of `HINTS`; "disabled" shows an icon that cannot be pressed. */
  hint?: string
}

// UNCONFIRMED(legal): these texts.
export const HINTS: Record<string, { title: string; body: string }> = {
  serviceFee: {
    title: 'Service Fee',
    body: 'The fee for providing and servicing your loan, as your agreement states it.',
  },
  penalty: {
    title: 'Late Management Fee',
    body: 'It is charged for each day that a bill is overdue, and stops growing once the bill is repaid.',
  },
}

/**
 * The penalty row is dropped when it is zero or absent; the other rows stay even without an
 * amount.
 */
export const feesOf = (bill: RepayData): Fee[] => [
  { label: 'Principal', amount: bill.unpaidPrincipal },
  { label: 'Interest', amount: bill.unpaidInterest },
  { label: 'Service Fee', amount: bill.unpaidServiceFee, hint: 'serviceFee' },
  ...(bill.unpaidPenalty ? [{ label: 'Late Management Fee', amount: bill.unpaidPenalty, hint: 'penalty' }] : []),
]

export interface Term {
  key: number
  ordinal: string
  progress: string
  dueDate?: string
  amount: number
  status?: string
  principal?: number
  interest: number
  serviceFee: number
}

export const termsOf = ({ repaymentPlanList: terms = [], totalTerm = terms.length }: LoanDetail): Term[] =>
  terms.map((term, index) => {
    // The position in the list stands in for a missing term number: the second of six terms reads
    // "2/6".
    const { currentTerm = index + 1, principal } = term
    // The penalty has no column of its own and is shown within the interest. With principal 1000,
    // interest 300, fee 100 and penalty 50, the amount is 1450 and the interest 350, so the three
    // columns still add up.
    const { interest, serviceFee, penalty } = costsOf(term)
    return {
      key: index,
      ordinal: `${ordinalOf(currentTerm)} Term`,
      progress: `${currentTerm}/${totalTerm}`,
      dueDate: formatLocalTime(term.repaymentDate, 'MMM DD,YYYY'),
      amount: sumOf(principal, interest, serviceFee, penalty),
      status: termStateOf(term),
      principal,
      interest: interest + penalty,
      serviceFee,
    }
  })
