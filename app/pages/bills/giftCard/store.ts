import type { GiftCardOperatorData } from './model'

let pendingBiller: GiftCardOperatorData | undefined
let billerCatalog: GiftCardOperatorData[] = []

/** What the gift card screens hand each other. It lasts as long as the layer runs. */
export const GiftCardStore = {
  /** Picked in the catalog; the home takes it when it shows. */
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
