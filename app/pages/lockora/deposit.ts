import { openNewCashier } from 'app/bridge/cashier'
import { withBlockingLoader } from 'app/bridge/hostLoader'
import { FB_OPEN_ERROR_CODE } from 'app/constants'
import { failureOf, isLeftToHost, TRY_AGAIN } from 'app/request'
import { isFastClick } from 'app/utils'
import { Modal } from 'design-kit'
import { createDepositOrder } from './service'

const LOCKORA_DEPOSIT = 'bf'

let isOrdering = false

/** Orders a Lockora deposit of so many minor units and opens the checkout. It never rejects: a failure is an alert. */
export async function deposit(amount: number): Promise<void> {
  if (isFastClick() || isOrdering) return
  isOrdering = true
  try {
    const { data } = await withBlockingLoader(() => createDepositOrder(amount))
    if (!data?.orderId) throw new Error('There is no order to pay')
    openNewCashier(amount, data.orderId, LOCKORA_DEPOSIT, '')
  } catch (error) {
    if (isLeftToHost(error)) return
    const { respCode, respMsg } = failureOf(error)
    const title = respCode === FB_OPEN_ERROR_CODE ? 'Switch Account to Continue' : 'Deposit failed'
    Modal.alert({ title, content: respMsg || TRY_AGAIN, okText: 'Confirm' })
  } finally {
    isOrdering = false
  }
}
