/*
 * Creates a deposit order and takes the member to the checkout. `orderDeposit` returns the order
 * number with a function that opens the cashier, `useDeposit` runs it through `useCheckout`, and
 * failures of either step end in `tellDepositFailure`.
 */
import { openNewCashier } from 'app/bridge/cashier'
import { withBlockingLoader } from 'app/bridge/hostLoader'
import { type CheckoutOptions, useCheckout } from 'app/bridge/useCheckout'
import { FB_OPEN_ERROR_CODE } from 'app/constants'
import { failureOf, isLeftToHost, TRY_AGAIN } from 'app/request'
import { Modal } from 'design-kit'
import { Keyboard } from 'react-native'
import { DEPOSIT } from './constants'
import { createDepositOrder } from './service'

/** Creates a deposit. `amount` is in minor units. */
export async function orderDeposit(amount: number) {
  const { data } = await withBlockingLoader(() => createDepositOrder(amount))
  // A reply can succeed and still carry no order. Throwing brings that case to the same alert as a
  // refusal.
  if (!data?.orderId) throw new Error('There is no order to pay')
  return { orderNo: data.orderId, open: (orderNo: string) => openNewCashier(amount, orderNo, DEPOSIT, '') }
}

/**
 * `createDepositOrder` hides the toast of the request layer, so this alert is what tells the
 * member.
 */
export function tellDepositFailure(error: unknown) {
  if (isLeftToHost(error)) return
  const { respCode, respMsg } = failureOf(error)
  const title = respCode === FB_OPEN_ERROR_CODE ? 'Switch Account to Continue' : 'Deposit failed'
  Modal.alert({ title, content: respMsg || TRY_AGAIN, okText: 'Confirm' })
}

interface DepositOptions extends Pick<CheckoutOptions, 'onReturn'> {
  /** Gets the parameters of the result page. */
  onResult: (order: { transType?: string; orderId: string }) => void
}

/** Returns the function that deposits an amount in minor units. */
export function useDeposit({ onReturn, onResult }: DepositOptions) {
  const { pay } = useCheckout({
    onReturn,
    // Renames `orderNo`, because the result page loads its detail by `orderId`.
    onResult: ({ transType, orderNo }) => onResult({ transType, orderId: orderNo }),
  })
  return (amount: number) => {
    Keyboard.dismiss()
    pay(() => orderDeposit(amount)).catch(tellDepositFailure)
  }
}
