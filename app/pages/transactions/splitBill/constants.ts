/** The status of a whole split, and of each member's share. */
export enum SplitBillOrderStatus {
  WAITING_TO_PAY = 1,
  PROCESSING = 2,
  FAILED = 3,
  SUCCESS = 4,
  EXPIRED = 5,
  CANCELED = 6,
}

/** The result of a transfer. */
export enum TransferResultTypeEnum {
  INIT = 1,
  WAIT_PAY = 2,
  PAY_SUCCESS = 3,
  /** A share of a split bill was paid. */
  AA_BILL_PAY_SUCCESS = 4,
  ARRIVED = 5,
  FAILED = 6,
  CANCELLED = 11,
  REJECTED = 12,
  CLOSED = 13,
  EXPIRED = 14,
  HANDING = 15,
  REFUND_SUCCESS = 16,
  REFUND_FAIL = 17,
  REFUND_PENDING = 18,
}
