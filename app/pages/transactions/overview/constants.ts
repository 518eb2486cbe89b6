/** Which side of the month is asked for. */
export enum TabType {
  INCOME = 1,
  EXPENSE = 2,
}

/** What savings and investments earned: the earnings feature shows it, not a list of transactions. */
export const WEALTH_EARNING = 'WEALTH_EARNING'
