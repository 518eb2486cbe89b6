import { rangeHint } from 'app/components/savings'
import { UNLIMITED } from 'app/constants'
import type { BeforePurchase, WisegainEntry } from 'app/pages/tillora'
import { amountFmt, amountFormat, shortAmount } from 'app/utils'

/** The least amount in minor units, the hint in the field, and the text that it starts with. */
export function readPurchase({ minPurchaseAmount, maxPurchaseAmount, defaultDepositAmount }: BeforePurchase = {}) {
  const [least, most] = [minPurchaseAmount || 1, maxPurchaseAmount || UNLIMITED]
  return {
    least,
    placeholder: most === UNLIMITED ? `Min ${amountFmt(least)}` : rangeHint(least, most),
    firstText: shortAmount(defaultDepositAmount),
  }
}

const REDEEMED_UNITS = 'x7_01'

/** "+5,000.00", or "-12.3457 Units". */
export function entryAmount({ transactionDirection, subTransType, units = 0, amount }: WisegainEntry) {
  const size = subTransType === REDEEMED_UNITS ? `${Number(Number(units).toFixed(4))} Units` : amountFormat(amount)
  return (transactionDirection === 1 ? '+' : '-') + size
}
