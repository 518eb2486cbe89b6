import { checkout, readLines } from '../checkout'
import type { Commands } from '../commands'

interface Order {
  orderNo: string
  transType: string
  orderAmount: number
  jsonExtras?: string
}

/** The reply only confirms that the checkout has opened. The result of the payment follows in a notice. */
const open = ({ orderNo, transType, orderAmount, jsonExtras }: Order) =>
  void checkout({ orderNo, transType, amount: orderAmount, lines: readLines(jsonExtras) })

export const commands: Commands = {
  'new_cashier/open': open,
  'new_withdrawal_cashier/open': open,
}
