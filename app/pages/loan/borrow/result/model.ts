/*
 * Reduces an order's payment and payout statuses to one of four outcomes, which also pick the
 * click event for tracking. The payment is judged first. A missing order is `pending`, and leaving
 * it reports nothing.
 */
import { PAY_STATUS, WITHDRAW_STATUS } from 'app/constants'
import { trackLoanClick } from '../../shared/tracking'
import type { BorrowOrder } from '../service'

/**
 * Statuses may come as text: "2" matches 2, and an undefined one becomes NaN, which matches no
 * state.
 */
const isAmong = (status: unknown, ...states: number[]) => states.includes(Number(status))

export const isPaid = (order?: BorrowOrder) => isAmong(order?.payStatus, PAY_STATUS.SUCCESS)

/** A payout can fail although the checkout has succeeded. */
export function outcomeOf(order?: BorrowOrder) {
  if (isAmong(order?.payStatus, PAY_STATUS.FAILED, PAY_STATUS.CLOSED)) return 'failed'
  if (isAmong(order?.withdrawStatus, WITHDRAW_STATUS.FAILED, WITHDRAW_STATUS.CLOSED)) {
    return isPaid(order) ? 'payoutFailed' : 'failed'
  }
  return isPaid(order) ? 'success' : 'pending'
}

/** Reports which button the member leaves a settled order with. */
export function trackResultNavClick(order: BorrowOrder | undefined, order_no: string, paid: string, failed = 'back') {
  if (isPaid(order)) trackLoanClick('Loan_Success_Click', { click_type: paid, order_no })
  else if (outcomeOf(order) === 'failed') trackLoanClick('Loan_Fail_Click', { click_type: failed, order_no })
}
