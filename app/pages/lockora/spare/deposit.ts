import { isFastClick } from 'app/utils'
import { orderDeposit, tellDepositFailure } from '../useDeposit'

let isOrdering = false

/** For code without `useDeposit`: opens the same checkout, but does not report its outcome. */
export async function deposit(amount: number): Promise<void> {
  if (isFastClick() || isOrdering) return
  isOrdering = true
  const order = await orderDeposit(amount).catch(tellDepositFailure)
  isOrdering = false
  order?.open(order.orderNo)
}
