import { getAmountWithCurrency } from 'app/utils/money/amounts'
import { historyOf, standingOf, titleOf } from '../backend/history'
import { orCancel } from './choices'
import { ask } from './stage'

/** The host's list of payments since the start. A row opens its details; leaving them leads back here. */
export async function showHistory(types?: string[]) {
  const title = 'Transaction History'
  for (;;) {
    const orders = historyOf(types)
    if (orders.length === 0) return orCancel(ask('page', { title, text: 'No transactions yet.' }))
    const options = orders.map(order => ({
      label: titleOf(order),
      note: `-${getAmountWithCurrency(order.amount)}, ${standingOf(order)}`,
    }))
    const { orderNo, transType } = orders[await orCancel(ask('list', { title, options }))] ?? {}
    await ask('layer', { pageName: 'CommonDetail', params: { orderNo, transType } })
  }
}
