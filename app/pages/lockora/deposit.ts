import { openNewCashier } from 'app/bridge/cashier'
import { withBlockingLoader } from 'app/bridge/hostLoader'
import { FB_OPEN_ERROR_CODE } from 'app/constants'
import { failureOf, isLeftToHost, TRY_AGAIN } from 'app/request'
import { isFastClick } from 'app/utils'
import { Modal } from 'design-kit'
import { createDepositOrder } from './service'

const LOCKORA_DEPOSIT = 'bf'

/** Orders a Lockora deposit of so many minor units. It never rejects: a failure is an alert, and gives no order. */
export async function orderDeposit(amount: number) {
  try {
    const { data } = await withBlockingLoader(() => createDepositOrder(amount))
    if (!data?.orderId) throw new Error('There is no order to pay')
    return { orderNo: data.orderId, open: (orderNo: string) => openNewCashier(amount, orderNo, LOCKORA_DEPOSIT, '') }
  } catch (error) {
    if (isLeftToHost(error)) return
    const { respCode, respMsg } = failureOf(error)
    const title = respCode === FB_OPEN_ERROR_CODE ? 'Switch Account to Continue' : 'Deposit failed'
    Modal.alert({ title, content: respMsg || TRY_AGAIN, okText: 'Confirm' })
  }
}

let isOrdering = false

/** For whoever has no `useDeposit`: the same with the checkout, of whose outcome it tells nothing. */
export async function deposit(amount: number): Promise<void> {
  if (isFastClick() || isOrdering) return
  isOrdering = true
  const order = await orderDeposit(amount)
  isOrdering = false
  order?.open(order.orderNo)
}
