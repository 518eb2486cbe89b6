/** Income or expenses. */
export enum TabType {
  INCOME = 1,
  EXPENSE = 2,
}

/** Earnings of savings and investments. The earnings feature shows them, not a list of transactions. */
export const WEALTH_EARNING = 'WEALTH_EARNING'
