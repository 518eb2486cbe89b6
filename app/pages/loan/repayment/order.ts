import { readJson, writeJson } from 'app/platform/storage'
import { keepAsker } from 'app/utils/interaction/byItself'
import { resolveRepaymentAccountType } from './accountType'
import { queryDetail } from './service'

/** Storage key: the last repayment order. */
const LAST_ORDER_KEY = 'Kovalo.Loan.LastRepayment'

interface Ordered {
  orderNo?: string
  accountType?: number
}

/** The result page may only get the order's number, even after the phone has ended the app. */
export const rememberOrder = (order: Ordered) => writeJson(LAST_ORDER_KEY, order)

async function orderedAccountType(orderNo: string) {
  const last = await readJson<Ordered>(LAST_ORDER_KEY)
  // The host may turn an order number that has only digits into a number.
  return String(last?.orderNo) === String(orderNo) ? last?.accountType : undefined
}

/** Loads the record of a repayment from the right system. Adds the account type if the back-end leaves it out. */
// UNCONFIRMED(host): that it passes `accountType` with a phone's order. One that another device has placed needs it.
export async function queryOrder(orderNo: string, routeParams?: object) {
  const query = keepAsker(queryDetail)
  const accountType = resolveRepaymentAccountType({ routeParams }) ?? (await orderedAccountType(orderNo))
  const { data } = await query({ orderId: orderNo, transType: null }, { accountType, hideErrorToast: true })
  return { data: data && { accountType, ...data } }
}
