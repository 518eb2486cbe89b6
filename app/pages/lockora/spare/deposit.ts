import { isFastClick } from 'app/utils'
import { orderDeposit, tellDepositFailure } from '../useDeposit'

let isOrdering = false

/** For whoever has no `useDeposit`: the same with the checkout, of whose outcome it tells nothing. */
export async function deposit(amount: number): Promise<void> {
  if (isFastClick() || isOrdering) return
  isOrdering = true
  const order = await orderDeposit(amount).catch(tellDepositFailure)
  isOrdering = false
  order?.open(order.orderNo)
}
