import { onPayResult } from 'app/bridge'
import { REMIT_CASHIER_TRANS_TYPE } from './constants'
import type { PayResult } from './payResult'

/** Listens for the outcomes of all cross-border payments. Returns the unsubscribe function. */
export const subscribeRemitPayResult = (callback: (result: PayResult) => void) =>
  onPayResult(result => {
    if (result.transType === REMIT_CASHIER_TRANS_TYPE) callback(result)
  })
