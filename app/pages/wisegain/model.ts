import { rangeHint } from 'app/components/savings'
import { UNLIMITED } from 'app/constants'
import { amountFmt, shortAmount } from 'app/utils'
import type { BeforePurchase } from './service'

/** The minimum in minor units, the field's placeholder, and its initial text. */
export function readPurchase({ minPurchaseAmount, maxPurchaseAmount, defaultDepositAmount }: BeforePurchase = {}) {
  const [least, most] = [minPurchaseAmount || 1, maxPurchaseAmount || UNLIMITED]
  return {
    least,
    placeholder: most === UNLIMITED ? `Min ${amountFmt(least)}` : rangeHint(least, most),
    firstText: shortAmount(defaultDepositAmount),
  }
}
