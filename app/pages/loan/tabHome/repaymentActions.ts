/*
 * Handles presses on a repayment card and on the loan history entry. Each handler checks the
 * sign-in before it opens a page. The two repay handlers share `press`, which prefers the bill's
 * own platform link and otherwise opens the debt page. The outstanding handler goes to the loan
 * overview, and only for an item that passes its checks.
 */
import { pageToScreen } from 'app/bridge/links'
import { ACCOUNT_TYPE } from 'app/constants'
import { isIOS } from 'design-kit'
import { openDebt } from '../actions/debts'
import { pickPlatformLink } from '../actions/jumpLinks'
import { accountTypeToLoanProduct, loanProductToAccountType } from '../shared/products'
import { firstDetail, isMobileInstallmentRepaymentItem, isRepaidInTerms } from './model'
import { ensureLogin, gotoPage } from './productActions'
import type { LoanTabRepaymentItem } from './service'

/** The actions of the repayment tab. They always open the bill that the card shows. */

/** A press on "Repay" or on the amount. */
function press(page: 'tabRepay' | 'tabBill', item: LoanTabRepaymentItem) {
  if (!ensureLogin()) return
  const isPhone = isMobileInstallmentRepaymentItem(item)
  const bill = firstDetail(item)
  // Skipped for a mobile installment, so that item goes to the debt page even when its bill
  // carries a link.
  const link = !isPhone && pickPlatformLink(bill ?? {})
  if (link) return gotoPage(link)
  if (!isPhone && !item.loanProduct) return
  const accountType = isPhone ? ACCOUNT_TYPE.MOBILE_INSTALLMENT : loanProductToAccountType(item.loanProduct)
  openDebt(page, {
    ...item,
    accountType,
    loanProduct: accountTypeToLoanProduct(accountType) ?? item.loanProduct,
    billId: bill?.billId || undefined,
  })
}

export const onLoanTabHomeRepay = (item: LoanTabRepaymentItem) => press('tabRepay', item)

export const onLoanTabHomeRepayAmount = (item: LoanTabRepaymentItem) => press('tabBill', item)

export function onLoanTabHomeRepayOutstanding(item: LoanTabRepaymentItem) {
  const { billId, loanNo } = firstDetail(item) ?? {}
  // A missing bill id becomes NaN, and NaN > 0 is false, so it stops here just as an id of 0 does.
  if (ensureLogin() && isRepaidInTerms(item) && Number(billId) > 0 && loanNo) {
    pageToScreen('LoanOverview', { billId, loanNo, loanProduct: item.loanProduct })
  }
}

export function onLoanTabHomeLoanHistory() {
  if (!ensureLogin()) return
  if (isIOS()) gotoPage('internal/cashloan/loan_record', { showRepayment: true })
  else gotoPage('/credit_score/cl_record_activity', { tab: 1 })
}
