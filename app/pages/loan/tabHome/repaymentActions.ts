import { pageToScreen } from 'app/bridge/links'
import { LOAN_PRODUCT } from 'app/constants'
import { isIOS } from 'design-kit'
import { pickPlatformLink } from '../actions/jumpLinks'
import { MOBILE_INSTALLMENT_STANDALONE_PATH } from '../shared/mobileInstallmentHome'
import { loanProductToAccountType } from '../shared/products'
import { firstDetail, isCashLikeProduct, isMobileInstallmentRepaymentItem, isRepaidInTerms } from './model'
import { ensureLogin, gotoPage } from './productActions'
import type { LoanTabRepaymentItem } from './service'

/** Where a press on the repayment tab leads: always to the bill that its card shows. */

/** What the button and the amount have in common. False when the press is left to the product's own rule. */
function leadsElsewhere(item: LoanTabRepaymentItem) {
  if (!ensureLogin()) return true
  const link = isMobileInstallmentRepaymentItem(item)
    ? MOBILE_INSTALLMENT_STANDALONE_PATH
    : pickPlatformLink(firstDetail(item) ?? {})
  if (link) gotoPage(link)
  else if (item.loanProduct === LOAN_PRODUCT.YA_CARD) pageToScreen('LoanVelto')
  else return false
  return true
}

function readItem(item: LoanTabRepaymentItem) {
  const { cardNo = '', loanProduct = '', outstandingBillCount: billCount = 0 } = item
  const product = isCashLikeProduct(loanProduct) ? LOAN_PRODUCT.CASH_LOAN : loanProduct
  return { billId: firstDetail(item)?.billId, cardNo, loanProduct: product, billCount }
}

export function onLoanTabHomeRepay(item: LoanTabRepaymentItem) {
  if (leadsElsewhere(item)) return
  const { billId, cardNo, loanProduct, billCount } = readItem(item)
  if (loanProduct === LOAN_PRODUCT.KOVALO_CARD) {
    pageToScreen('KovaloCardRepaymentHome', { billId: billCount > 0 ? 0 : (billId ?? 0), cardNo, billedFlag: false })
  } else if (loanProduct && billId && cardNo) pageToScreen('LoanRepayHome', { billId, cardNo, loanProduct })
}

export function onLoanTabHomeRepayAmount(item: LoanTabRepaymentItem) {
  if (leadsElsewhere(item)) return
  const { billId, cardNo, loanProduct, billCount } = readItem(item)
  if (loanProduct === LOAN_PRODUCT.KOVALO_CARD) {
    if (billCount > 1) pageToScreen('KovaloCardMultiTerms', { billedFlag: true })
    else if (billId) pageToScreen('KovaloCardRepayment', { billId })
  } else if (billId && cardNo && (isCashLikeProduct(loanProduct) || isRepaidInTerms(item))) {
    pageToScreen('LoanOutstandingBill', {
      billId,
      cardNo,
      accountType: loanProductToAccountType(loanProduct),
      loanProduct,
    })
  }
}

export function onLoanTabHomeRepayOutstanding(item: LoanTabRepaymentItem) {
  const { billId, loanNo } = firstDetail(item) ?? {}
  if (ensureLogin() && isRepaidInTerms(item) && Number(billId) > 0 && loanNo) {
    pageToScreen('LoanOverview', { billId, loanNo, loanProduct: item.loanProduct })
  }
}

export function onLoanTabHomeLoanHistory() {
  if (!ensureLogin()) return
  if (isIOS()) gotoPage('internal/cashloan/loan_record', { showRepayment: true })
  else gotoPage('/credit_score/cl_record_activity', { tab: 1 })
}
