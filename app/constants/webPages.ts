/** Paths under the environment's web-page base. */
export const H5_PATH = {
  /** Takes `orderId` and `from`. */
  RESTOCK_CARD_DELIVER_DETAIL: '/kovalo-card/agent/restock/deliver-detail',
} as const
