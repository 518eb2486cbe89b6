import RNBridge from 'app/bridge'
import { hasWithdrawalCheckout, openWithdrawalCheckout, rangeError } from 'app/components/savings'
import { ORDER_TYPE, PayeeAccountType, TRANS_TYPE } from 'app/constants'
import { acceptTypedAmount, decimalToCents, isIOS } from 'app/utils'
import { PayoutOptionType } from './constants'

/** In minor units. Without a maximum there are no limits. */
export interface AmountRange {
  buyMinLimit: number
  buyMaxLimit: number
}

/**
 * Converts the text to plain naira: ".5" is 0.5, and more than two decimals are cut. Undefined for what is no amount,
 * which is refused.
 */
export function normaliseAmount(typed: string) {
  const amount = acceptTypedAmount(typed.replace(/(\.\d\d)\d+$/, '$1'))
  const text = amount?.replaceAll(',', '').replace(/^\./, '0.')
  return text && /^0+$/.test(text) ? '0' : text
}

/** The error of an amount that cannot be withdrawn; undefined for an empty field. */
export function withdrawalError(
  text: string,
  balance = Number.POSITIVE_INFINITY,
  { buyMinLimit, buyMaxLimit }: AmountRange,
) {
  const outOfRange = buyMaxLimit === 0 ? undefined : rangeError(text, buyMinLimit, buyMaxLimit)
  return outOfRange ?? (decimalToCents(text) > balance ? 'The amount is above your Spend & Save balance' : undefined)
}

export async function openCheckout(orderNo: string, amount: number, option: PayoutOptionType) {
  const order = { orderNo, transType: TRANS_TYPE.SPEND_SAVE_WITHDRAW, orderType: ORDER_TYPE.SPEND_SAVE_WITHDRAW }
  if (isIOS() && !(await hasWithdrawalCheckout())) {
    return RNBridge.navigateToPage('/manage_money/spend_save_preview_activity', { ...order, total_back_amount: amount })
  }
  const payee = option === PayoutOptionType.TILLORA ? PayeeAccountType.TILLORA : PayeeAccountType.KOVALO_BALANCE
  return openWithdrawalCheckout({
    ...order,
    amount,
    payerAccountType: String(PayeeAccountType.SPEND_SAVE),
    payeeAccountType: String(payee),
  })
}
