import { useRoute } from '@react-navigation/native'
import { dataOf, useLoad } from 'app/request'
import { amountFormat, getAmountWithCurrency, sumOf } from 'app/utils'
import { type LoanDetail, queryBorrowDetail } from '../../api/recordsService'
import { costsOf, statementTexts } from '../model'

/** The one-off charges were deducted from the payout, so they are not part of the total. */
export function figuresOf(loan: LoanDetail) {
  const { loanAmount, discountInterestSum = 0, managementFee = 0, stampDuty = 0 } = loan
  return {
    ...statementTexts(loan),
    showManagementFee: managementFee > 0,
    managementFee: getAmountWithCurrency(managementFee),
    showStampDuty: stampDuty > 0,
    stampDuty: getAmountWithCurrency(stampDuty),
    total: `₦ ${amountFormat(sumOf(loanAmount, ...Object.values(costsOf(loan))) - discountInterestSum)}`,
  }
}

/** The loan in the route parameters, found by its number or its application. */
export function useStatement() {
  const { loanNo, applyId, accountType } = (useRoute().params ?? {}) as {
    loanNo?: string
    applyId?: string
    accountType?: number | string
  }
  const request = loanNo ? { loanNo } : { applyId }
  const about = { accountType: Number(accountType) || undefined }
  const load = useLoad(() => queryBorrowDetail(request, about).then(dataOf), { key: request, keepsFresh: true })
  const data = load.data ?? {}
  return { data, calcData: figuresOf(data), load }
}
