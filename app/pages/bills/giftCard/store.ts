import type { GiftCardOperatorData } from './model'

let pendingBiller: GiftCardOperatorData | undefined
let billerCatalog: GiftCardOperatorData[] = []

/** Data that the gift card screens pass to each other. Kept while the layer runs. */
export const GiftCardStore = {
  /** Selected in the catalog. The home uses it when it gets the focus. */
  setPendingBiller(biller: GiftCardOperatorData) {
    pendingBiller = biller
  },
  getPendingBiller: () => pendingBiller,
  clearPendingBiller() {
    pendingBiller = undefined
  },
  setBillerCatalog(list: GiftCardOperatorData[]) {
    billerCatalog = list
  },
  getBillerCatalog: () => billerCatalog,
}
