import { compactAmount, type MinorUnits, NOT_YET, numberOf, type PeriodCell } from 'app/components/periods'
import { acceptTypedAmount, decimalToCents, fmtNum, getAmountWithCurrency, shortNaira, type Today } from 'app/utils'
import dayjs from 'dayjs'
import type { SalaryInfo } from './service'

export { monthAbbreviations } from 'app/components/periods'

/** There are no salaries before this year. */
export const FIRST_YEAR = 2026

/** A font size that is small enough for the amount. */
export function setFontSize(amount: MinorUnits) {
  const value = numberOf(amount) ?? 0
  if (value > 100_000_000_000) return 12
  return value > 10_000_000_000 ? 16 : 20
}

export const salaryText = (amount: MinorUnits) => (Number(amount) > 0 ? shortNaira(amount) : '₦--')

/** "May Salary". */
export const salaryLabel = (month = 0) =>
  `${month > 0 ? dayjs(new Date(FIRST_YEAR, month - 1)).format('MMMM') : '--'} Salary`

/** The year of the latest such month: in January, December belongs to the previous year. */
export function yearOf(month = 0, today: Today) {
  const now = dayjs(today)
  return month > now.month() + 1 ? now.year() - 1 : now.year()
}

export const isChooseBank = ({ bankCode, bankName }: SalaryInfo) => !!bankCode && !!bankName

export const showSuggestAmount = ({ monthlySalary = 0, suggestedDepositRate = 0 }: SalaryInfo) =>
  monthlySalary > 0 && suggestedDepositRate > 0 ? getAmountWithCurrency(monthlySalary * suggestedDepositRate) : '--'

/** In minor units: ₦99,999,999.99. */
const HIGHEST_SALARY = 9_999_999_999

/** The new text of the salary field; undefined if the change is refused. */
export function acceptTypedSalary(text: string) {
  const naira = acceptTypedAmount(text)
  if (naira?.startsWith('0')) return ''
  return naira?.startsWith('.') || decimalToCents(naira) > HIGHEST_SALARY ? undefined : naira
}

/** The colours and the text of a month's card. */
export function minorDayStyle(salary: MinorUnits): PeriodCell {
  if (salary === NOT_YET) return { text: NOT_YET, ground: 'colorPrimarySecondary', ink: 'colorTextNormal' }
  const value = numberOf(salary)
  if (value === undefined) return { text: '--', ground: 'colorSeparateLine', ink: 'colorTextNormal' }
  return {
    text: compactAmount(value, false) ?? fmtNum(value, true),
    ground: value ? 'colorPrimarySecondary' : 'colorSeparateLine',
    ink: 'colorPrimary',
  }
}
