/** The checkout's transaction type of every cross-border payment; its results and the history carry it too. */
export const REMIT_CASHIER_TRANS_TYPE = 'ct'

/** Members send from Nigeria to Ghana; records without countries mean these. */
export const SOURCE_COUNTRY = 'NG'
export const TARGET_COUNTRY = 'GH'

/** Which amount the member typed last. */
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

/** What a row of an order does beside being read. */
export enum CROSS_BORDER_ITEM_FUNCTION_TYPE {
  NONE = 0,
  LINK = 1,
  COPY = 2,
  STRIKE = 3,
  /** Shown before the payment and at the checkout. */
  CASHIER_AND_PREORDER = 9,
  /** Shown at the checkout alone. */
  CASHIER_ONLY = 10,
}

export enum CROSS_BORDER_CREATE_STATUS {
  SUCCESS = 1,
  RATE_CHANGED = 2,
}

/** Whether the rate of an order still holds when it is about to be paid. */
export enum CROSS_BORDER_COMPARE_RESULT {
  SAME = 1,
  CHANGED = 2,
  LOCK_FAILED = 3,
}
