import { rangeHint } from 'app/components/savings'
import { UNLIMITED } from 'app/constants'
import { amountFmt, shortAmount } from 'app/utils'
import type { BeforePurchase } from './service'

/** The least amount in minor units, the hint in the field, and the text that it starts with. */
export function readPurchase({ minPurchaseAmount, maxPurchaseAmount, defaultDepositAmount }: BeforePurchase = {}) {
  const [least, most] = [minPurchaseAmount || 1, maxPurchaseAmount || UNLIMITED]
  return {
    least,
    placeholder: most === UNLIMITED ? `Min ${amountFmt(least)}` : rangeHint(least, most),
    firstText: shortAmount(defaultDepositAmount),
  }
}
