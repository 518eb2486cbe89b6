import { LOAN_PRODUCT } from 'app/constants'
import { accMul } from 'app/utils'

export interface LandingData {
  applyStatus?: number
  /** For the installment loan: the days until the member may apply again. */
  remainingDate?: number
  /**
   * For the cash loan. The limit is in minor units, the ratio per day; `termSpanUnit` is "D" for days, otherwise
   * months.
   */
  config?: Partial<Record<'creditLimit' | 'loanMinRatio' | 'termSpan' | 'term' | 'maxLoanDays', number>> & {
    termSpanUnit?: string
  }
}

/** The offer that the installment loan's landing page advertises. A zero counts as missing. */
export function offerOf(cash: LandingData = {}, installment: LandingData = {}) {
  const { config = {} } = cash
  const termSpanUnit = config.termSpanUnit || 'D'
  const term = config.term || 0
  const isCashFirst = (installment.applyStatus || cash.applyStatus) === 1
  return {
    product: isCashFirst ? LOAN_PRODUCT.CASH_LOAN : LOAN_PRODUCT.INSTALLMENT_LOAN,
    creditLimit: config.creditLimit || 50_000_000,
    dailyInterest: `${accMul(Number(config.loanMinRatio) || 0.003, 100)}%`,
    term,
    termSpanUnit,
    termDetail: `${term} Terms, ${config.termSpan || 0} ${termSpanUnit === 'D' ? 'days' : 'month'}/term`,
    maxLoanDays: config.maxLoanDays || 0,
    daysToWait: installment.remainingDate || 0,
  }
}
