/*
 * Turns an order's result into what the result page shows. The result is first reduced to one
 * variant, and the title, description, main amount and rows are then looked up or computed from
 * that variant. Callers must therefore pass the variant that was resolved from the same result.
 */
import { getAmountWithCurrency, is_num } from 'app/utils'
import { FALLBACK_COPY } from './constants'
import type { OrderResult } from './service'

export type PayResultVariant =
  'successPlain' | 'successDiscount' | 'successFree' | 'pending' | 'failInsufficientBalance' | 'failGeneric'

const LOW_BALANCE = 1

/**
 * A discount counts only if it is above zero and `payAmount` is known: a discount of 500 with
 * `payAmount` 0 is free, with 700 it is discounted, and without `payAmount` it is plain. An
 * unknown status such as 4 ends as a general failure.
 */
export function resolvePayResultVariant(result: OrderResult): PayResultVariant {
  const { orderStatus, orderFailType } = result
  if (orderStatus === 1) {
    if (!result.discountAmount || result.discountAmount < 0) return 'successPlain'
    if (result.payAmount === 0) return 'successFree'
    return result.payAmount ? 'successDiscount' : 'successPlain'
  }
  if (orderStatus === 3) return 'pending'
  // `Number` is needed because the type may arrive as text: '1' matches as well as 1.
  return orderStatus === 2 && Number(orderFailType) === LOW_BALANCE ? 'failInsufficientBalance' : 'failGeneric'
}

const TITLES: Record<PayResultVariant, string> = {
  successPlain: FALLBACK_COPY.PAY_RESULT_SUCCESS_TITLE,
  successDiscount: FALLBACK_COPY.PAY_RESULT_SUCCESS_TITLE,
  successFree: FALLBACK_COPY.PAY_RESULT_FREE_TITLE,
  pending: FALLBACK_COPY.PAY_RESULT_PENDING_TITLE,
  failInsufficientBalance: FALLBACK_COPY.PAY_RESULT_FAIL_TITLE,
  failGeneric: FALLBACK_COPY.PAY_RESULT_FAIL_TITLE,
}

/**
 * Successful variants have no entry, so they show a description only if the server sends `tips`.
 */
const DESCRIPTIONS: Partial<Record<PayResultVariant, string>> = {
  pending: FALLBACK_COPY.PAY_RESULT_PENDING_DESC,
  failInsufficientBalance: FALLBACK_COPY.PAY_RESULT_INSUFFICIENT_BALANCE,
  failGeneric: FALLBACK_COPY.PAY_RESULT_FAIL_CONTENT,
}

export const getStatusTitle = (variant: PayResultVariant) => TITLES[variant]

/** The server's own text, if there is one for this result. */
export const getDescription = ({ tips }: OrderResult, variant: PayResultVariant) =>
  tips?.trim() || DESCRIPTIONS[variant]

/** In kobo; undefined if the result has none. */
export function getMainAmount({ payAmount, amount }: OrderResult, variant: PayResultVariant): number | undefined {
  if (variant === 'successFree') return 0
  const isPaid = variant === 'successPlain' || variant === 'successDiscount'
  // For an unpaid variant the first entry is `false`, which is no number, so `amount` is taken. A
  // `payAmount` of 0 still counts as found.
  return [isPaid && payAmount, amount].find(value => is_num(value, true))
}

/** The price of the ride and the discount, if there was one. */
export function getAmountRows({ amount, discountAmount }: OrderResult, variant: PayResultVariant) {
  // Both variants guarantee a discount above zero, so only the price row has to be checked for a
  // missing amount.
  if (variant !== 'successDiscount' && variant !== 'successFree') return []
  return [
    ...(is_num(amount, true)
      ? [{ label: FALLBACK_COPY.PAY_RESULT_PAYMENT_AMOUNT_LABEL, value: getAmountWithCurrency(amount) }]
      : []),
    {
      label: FALLBACK_COPY.PAY_RESULT_DISCOUNT_AMOUNT_LABEL,
      value: `-${getAmountWithCurrency(discountAmount)}`,
      isDiscount: true,
    },
  ]
}
