import { formatLocalTime } from 'app/utils'

/** A month's totals in kobo. A missing value is unknown; 0 is a value. */
export interface MonthSummary {
  /** A time in the month, in ms. */
  yearMonth: number
  monthlyIncome?: number | null
  monthlyExpense?: number | null
  /** The back-end's spelling. */
  monthLyNetSavings?: number | null
}

export interface ShownMonth {
  item: MonthSummary
  /** The index in the list that the chart got. */
  sourceIndex: number
}

/** Used for a month that does not exist. */
export const NO_MONTH: MonthSummary = {
  yearMonth: 0,
  monthlyIncome: null,
  monthlyExpense: null,
  monthLyNetSavings: null,
}

const MOST_MONTHS = 6

const hasIncomeOrExpense = ({ monthlyIncome, monthlyExpense }: MonthSummary) =>
  monthlyIncome != null || monthlyExpense != null

export const hasAnyValue = (month: MonthSummary) => hasIncomeOrExpense(month) || month.monthLyNetSavings != null

/** Neither missing nor 0. */
export const hasValidIncomeOrExpense = ({ monthlyIncome, monthlyExpense }: MonthSummary) =>
  !!monthlyIncome || !!monthlyExpense

/** The last six months, starting with the first one that has a value. If only one has a value, returns just that. */
export function getShownMonths(data: MonthSummary[]): ShownMonth[] {
  const recent = data.map((item, sourceIndex) => ({ item, sourceIndex })).slice(-MOST_MONTHS)
  const filled = recent.filter(({ item }) => hasAnyValue(item))
  return filled.length === 1 ? filled : recent.slice(filled[0] ? recent.indexOf(filled[0]) : recent.length)
}

/** The last month with income or expenses, or else the last one. */
export function getDefaultSelectedIndex(months: ShownMonth[]): number {
  const index = months.findLastIndex(({ item }) => hasIncomeOrExpense(item))
  return index >= 0 ? index : Math.max(months.length - 1, 0)
}

export const formatMonthLabel = ({ yearMonth }: MonthSummary) => formatLocalTime(yearMonth, 'MMM') || '--'
