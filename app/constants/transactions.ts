/**
 * Transaction types of the back-end, the host's checkout and its detail pages. All kinds of bills have the same type;
 * only their sub-type or order number differs.
 */
// UNCONFIRMED(host): the `SPEND_SAVE_…` types and `BUY_CARD`.
// UNCONFIRMED(back-end): the `SPEND_SAVE_…` types and `BUY_CARD`.
export const TRANS_TYPE = {
  AIRTIME: '04',
  BETTING: '34',
  DATA_BUNDLE: '34',
  GIFT_CARD: '34',
  TRIP: '34',
  LOCKORA_WITHDRAW: 'bg',
  SPEND_SAVE_DEPOSIT: 's1',
  SPEND_SAVE_INTEREST: 's2',
  SPEND_SAVE_WITHDRAW: 's3',
  BUY_CARD: 'bc',
} as const

/** Order types of the host's older checkout. The new one always gets "999". */
// UNCONFIRMED(host): the order types.
// UNCONFIRMED(back-end): the order types.
export const ORDER_TYPE = {
  UTILITIES_SERVICE: '34',
  SPEND_SAVE_WITHDRAW: '85',
} as const

/** The categories of the bill history. */
// UNCONFIRMED(host): all categories but `DATA_BUNDLE`.
// UNCONFIRMED(back-end): all categories but `DATA_BUNDLE`.
export const CATEGORY_ID_TYPE = {
  DATA_BUNDLE: '6',
  GIFT_CARD: 'GIFT_CARD',
  TRIP: 'TRIP',
} as const
