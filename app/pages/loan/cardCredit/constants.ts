export const KovaloCardBillDebtStatus = { NO_DEBT: 0, PENDING: 1, OVERDUE: 2, SETTLED: 3 } as const

/** A bill is unbilled while its cycle runs. */
export const KovaloCardBillIssueStatus = { UNBILLED: 0, BILLED: 1 } as const

export const ORDER_REFUNDED = 2

// UNCONFIRMED(back-end): all but `INTEREST`.
export const FEE_TYPE = { INTEREST: 1, SERVICE_FEE: 2, PENALTY: 3 } as const

/** Storage key: the page from which the member opened the credit line. A repayment's result goes back there. */
export const ORIGIN_KEY = 'isFromKovaCardHomePage'
export const ORIGIN = { HOST_CARD_PAGE: '1', DEBIT_CARD_HOME: '2' } as const

export const PAGE_SIZE = 10
