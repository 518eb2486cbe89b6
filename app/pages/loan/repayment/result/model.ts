import { ACCOUNT_TYPE, REPAY_FLAG } from 'app/constants'
import { accMul } from 'app/utils'
import type { CurrentBill } from '../accounts'
import type { RepaymentOrder } from '../service'
import type { Accounts } from './useRepaymentResult'

const { CASH_LOAN, INSTALLMENT_LOAN, BUSINESS_LOAN } = ACCOUNT_TYPE

/** The loan of the examples, and its interest per day if the back-end has none. In minor units. */
export const EXAMPLE_AMOUNT = 100_000
const EXAMPLE_INTEREST = 2000

export const isDailyRepaymentOrder = ({ loanTermSpanUnit }: RepaymentOrder = {}) =>
  loanTermSpanUnit === REPAY_FLAG.DAY || loanTermSpanUnit === 'D'

export function partsUntil(targetMs: number, now = Date.now()) {
  const seconds = Math.floor(Math.max(targetMs - now, 0) / 1000)
  return {
    days: Math.floor(seconds / 86_400),
    hrs: Math.floor((seconds % 86_400) / 3600),
    mins: Math.floor((seconds % 3600) / 60),
    secs: seconds % 60,
  }
}

/** The next bill of the repaid loan. `loanNo` selects one of several installment loans. */
export function billOf(
  accountType: number,
  accounts: Accounts,
  loanNo?: string,
): CurrentBill & { repaymentDate?: number } {
  if (accountType === INSTALLMENT_LOAN) {
    const loan = accounts.installment?.currentRepaymentDetail?.loanAreasDetailList?.find(
      one => loanNo && one.loanNo === loanNo,
    )
    return { ...loan, outstandingAmount: loan?.currentOutstandingAmount, repaymentDate: loan?.repaymentDateStamp }
  }
  if (accountType !== BUSINESS_LOAN) return accounts.cash?.currentCashLoanBill ?? {}
  const { cashRepaymentInfo, repaymentDate } = accounts.business?.currentRepaymentDetail ?? {}
  return { ...cashRepaymentInfo, repaymentDate }
}

/** The member's offer for the next loan. */
export function borrowOfferOf(accountType: number, { cash, installment, business }: Accounts) {
  if (accountType === CASH_LOAN || accountType === BUSINESS_LOAN) {
    const sub = cash?.productSubs?.findLast(({ productSubId = 0 }) => [1, 2, 3].includes(productSubId))
    const terms =
      accountType === CASH_LOAN
        ? { ...cash, availableAmount: sub?.maxLoanAmt, maxLoanDays: sub?.maxLoanDay }
        : business?.loanConfig
    return {
      amount: terms?.availableAmount ?? 0,
      days: terms?.maxLoanDays ?? 0,
      example: terms?.exampleAmount ?? EXAMPLE_AMOUNT,
      interest: terms?.exampleLoanDailyAmount ?? EXAMPLE_INTEREST,
    }
  }
  const {
    availableAmount = 0,
    maxLoanDays = 0,
    minLoanAmount = EXAMPLE_AMOUNT,
    loanRatio,
  } = installment?.loanConfig ?? {}
  return {
    amount: availableAmount,
    days: maxLoanDays,
    example: minLoanAmount,
    interest: accMul(minLoanAmount, loanRatio),
  }
}
