/** Paths under the environment's web-page base. */
// UNCONFIRMED(web pages): these paths.
export const H5_PATH = {
  /** Takes `orderId` and `from`. */
  RESTOCK_CARD_DELIVER_DETAIL: '/kovalo-card/agent/restock/deliver-detail',
} as const
