/*
 * Sends a member to the place where a debt is repaid, and words dates for display. `onRepayNow`
 * picks between the mixed page, the host's card page and the layer's loan page by the amounts
 * owed. The web checkout is opened separately, from an order that already has a number.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { AppEnv, BASE_URL, H5_HREFS, H5_HREFS_ENUM } from 'app/bridge/environment'
import { pageToWebView } from 'app/bridge/links'
import { ACCOUNT_TYPE, LOAN_PRODUCT, RN_ROUTER } from 'app/constants'
import { formatLocalTime, isToday, isYesterday, obtainDayInMonth, type Time, type Today } from 'app/utils'
import { isIOS } from 'design-kit'
import type { OutstandingBills } from '../api/autoRepaymentService'

/**
 * Missing ids become empty texts rather than "undefined".
 */
const text = (value?: string | number) => String(value ?? '')

/** Opens the repayment page for the member's debt. */
export function onRepayNow(navigation: Navigation, financeData: OutstandingBills = {}) {
  // A missing amount counts as zero, and just a positive one is a debt.
  const [owesCard, owesCash, owesInstallment] = [
    financeData.veltoBillOutstandingAmount,
    financeData.veltoCashBillOutstandingAmount,
    financeData.installmentLoanBillOutstandingAmount,
  ].map((amount = 0) => amount > 0)
  // Two debts suffice: 1 on the card and 1 in installments lead to the mixed page.
  if ([owesCard, owesCash, owesInstallment].filter(Boolean).length > 1) {
    return navigation.navigate(RN_ROUTER.LoanRepayMix)
  }
  if (owesCard) {
    const cardNo = text(financeData.veltoCardNo)
    // The two host pages take different parameter names, so neither set can be reused for the
    // other platform.
    if (isIOS()) return RNBridge.navigateToPage('kovalo://yacard/repaybill', { cardNo, needAll: false })
    return RNBridge.navigateToPage('/credit_score/ya_repay_activity', {
      ya_repay_card_no: cardNo,
      ya_repay_bill_id: text(financeData.veltoBillId),
      ya_repay_order_no: '',
    })
  }
  // At most one debt remains here. When nothing is owed, the installment loan is chosen too.
  const product = owesCash ? 'CASH_LOAN' : 'INSTALLMENT_LOAN'
  navigation.navigate(RN_ROUTER.LoanRepayHome, {
    repayAllFlag: false,
    accountType: ACCOUNT_TYPE[product],
    loanProduct: LOAN_PRODUCT[product],
    loanNo: text(owesCash ? financeData.veltoCashLoanNo : financeData.installmentLoanNo),
    cardNo: text(owesCash ? financeData.veltoCashCardNo : financeData.installmentLoanCardNo),
    billId: text(owesCash ? financeData.veltoCashBillId : financeData.installmentLoanBillId),
  })
}

/** UNCONFIRMED(web pages): the sites that serve the checkout. */
export function callCommonH5Cashier({ orderAmount, orderNo }: { orderAmount: number | string; orderNo: string }) {
  // Environments other than release share the daily site.
  const site = H5_HREFS[H5_HREFS_ENUM.OLD][RNBridge.getAppEnv() === AppEnv.Release ? BASE_URL.PROD : BASE_URL.DAILY]
  const order = `orderAmount=${orderAmount}&orderNo=${orderNo}&showDetails=true&transType=g7&orderType=33`
  pageToWebView(`${site}/single-page/checkout?${order}${isIOS() ? '&callbackUrl=kovalo://yac/tab_home' : ''}`)
}

/** "March 1st"; empty if it is not a date. */
export function getDateWithFullMonth(date: Time) {
  // An invalid date gives an empty month, which is returned before the day is worked out.
  const month = formatLocalTime(date, 'MMMM')
  return month && `${month} ${obtainDayInMonth(Number(formatLocalTime(date, 'D')))}`
}

/** A time in relation to today, if possible. */
export function createTimeFormat(time: number, today: Today = Date.now()) {
  const clock = formatLocalTime(time, 'hh:mm A')
  if (isToday(time, today)) return `Today ${clock}`
  // Tested before the year, so 31 December seen on 1 January reads "Yesterday" and not a date with
  // its year.
  if (isYesterday(time, today)) return `Yesterday ${clock}`
  const isThisYear = formatLocalTime(time, 'YYYY') === formatLocalTime(today, 'YYYY')
  return `${formatLocalTime(time, isThisYear ? 'MMM DD' : 'MMM DD, YYYY')}, ${clock}`
}
