/** The checkout's transaction type for all cross-border payments. Also used in its results and in the history. */
export const REMIT_CASHIER_TRANS_TYPE = 'ct'

/** Members send money from Nigeria to Ghana. Records without countries mean these two. */
export const SOURCE_COUNTRY = 'NG'
export const TARGET_COUNTRY = 'GH'

/** Which amount the member has typed last. */
export enum CROSS_BORDER_INPUT_TYPE {
  NONE = 0,
  /** What the recipient gets. */
  TARGET = 1,
  /** What the member pays. */
  SOURCE = 2,
}

export enum CROSS_BORDER_ACCOUNT_TYPE {
  BANK = 81,
  WALLET = 82,
}

/** What a row of an order is used for, besides showing its value. */
export enum CROSS_BORDER_ITEM_FUNCTION_TYPE {
  NONE = 0,
  LINK = 1,
  COPY = 2,
  STRIKE = 3,
  /** Shows before the payment and at the checkout. */
  CASHIER_AND_PREORDER = 9,
  /** Only shows at the checkout. */
  CASHIER_ONLY = 10,
}

export enum CROSS_BORDER_CREATE_STATUS {
  SUCCESS = 1,
  RATE_CHANGED = 2,
}

/** Whether the rate of an order is still valid at the time of the payment. */
export enum CROSS_BORDER_COMPARE_RESULT {
  SAME = 1,
  CHANGED = 2,
  LOCK_FAILED = 3,
}
