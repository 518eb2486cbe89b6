import RNBridge, { type Navigation } from 'app/bridge'
import { pageToScreen } from 'app/bridge/links'
import { ACCOUNT_TYPE, LOAN_PRODUCT } from 'app/constants'
import { isIOS } from 'design-kit'
import type { RepaymentInfo } from '../api/financeService'
import { type BlockingOutstanding, queryUnfreezePopupData } from '../api/homeService'
import type { OutstandingAccount, OutstandingInfo } from '../shared/homeModel'
import { accountTypeToLoanProduct } from '../shared/products'
import { parseJumpParams, pickPlatformLink } from './jumpLinks'
import { innerData } from './model'
import { switchLoanTabHomeTab } from './tabSwitch'
import {
  type RepayClickOptions,
  trackOutstandingAccountClick,
  trackOutstandingAmountClick,
  trackOutstandingRepayClick,
} from './tracking'

/** Where a press on what is owed leads. The host opens every one of these screens, so none takes the caller's stack. */

const { VELTO, CASH_LOAN, INSTALLMENT_LOAN, KOVALO_CARD } = ACCOUNT_TYPE

/** The repayment of several loans at once. */
export const actionRepay = (_navigation?: Navigation) => pageToScreen('LoanRepayMix')

/** The card-credit line is repaid on a page of the host. */
const openVeltoRepayment = (ios: object, android: object) =>
  isIOS()
    ? RNBridge.navigateToPage('yacard/repaybill', ios)
    : RNBridge.navigateToPage('/credit_score/ya_repay_activity', android)

const androidVeltoBill = ({ cardNo, billId }: OutstandingAccount) => ({
  ya_repay_card_no: cardNo ?? '',
  ya_repay_bill_id: billId ?? '',
  ya_repay_order_no: '',
})

export const goVeltoRepay = (account: OutstandingAccount) =>
  openVeltoRepayment({ billID: account.billId, loanProduct: account.loanProduct }, androidVeltoBill(account))

export const actionVeltoPay = () => openVeltoRepayment({}, {})

const openLoanRepayment = ({ billId, cardNo, loanProduct }: OutstandingAccount) =>
  pageToScreen('LoanRepayHome', { billId: billId ?? 0, cardNo: cardNo ?? '', loanProduct: loanProduct ?? '' })

/** Bill 0 stands for all bills of the card. */
const openCardRepayment = ({ billId, cardNo, outstandingBillCount }: OutstandingAccount) =>
  pageToScreen('KovaloCardRepaymentHome', {
    billId: (outstandingBillCount ?? 0) > 1 ? 0 : (billId ?? 0),
    cardNo: cardNo ?? '',
    billedFlag: false,
  })

const owesOn = ({ accountType, billOutstandingAmount }: OutstandingAccount, ...types: (number | undefined)[]) =>
  types.includes(accountType) && (billOutstandingAmount ?? 0) > 0

/** Opens the repayment of the card-credit line or of a personal loan. False for any other debt. */
function repayCreditOrCash(account: OutstandingAccount) {
  if (!owesOn(account, VELTO, CASH_LOAN, INSTALLMENT_LOAN)) return false
  if (account.accountType === VELTO) goVeltoRepay(account)
  // Without these two the repayment screen would be empty.
  else if (account.billId && account.cardNo) {
    openLoanRepayment({ ...account, loanProduct: account.loanProduct || accountTypeToLoanProduct(account.accountType) })
  }
  return true
}

export function onOutstandingRepayAction(_navigation: Navigation, info: OutstandingInfo, options?: RepayClickOptions) {
  if (info.enable === 0) return
  trackOutstandingRepayClick(info, options)
  const [account, another] = info.outstandingAccounts ?? []
  if (another) return actionRepay()
  if (!account || repayCreditOrCash(account)) return
  if (owesOn(account, KOVALO_CARD)) openCardRepayment(account)
  else openLoanRepayment(account)
}

function openAccount(account: OutstandingAccount) {
  const { accountType, billId, cardNo, loanProduct } = account
  if (accountType === VELTO) goVeltoRepay(account)
  else if (accountType === KOVALO_CARD) pageToScreen('LoanKovaloCard')
  else pageToScreen('LoanOutstandingBill', { billId: billId ?? 0, cardNo, accountType, loanProduct })
}

export function onOutstandingAmountAction(_navigation: Navigation, info: OutstandingInfo) {
  trackOutstandingAmountClick(info)
  const [account, another] = info.outstandingAccounts ?? []
  if (another) actionRepay()
  else if (account) openAccount(account)
}

export function onOutstandingAccountRepayAction(_navigation: Navigation, account: OutstandingAccount) {
  trackOutstandingAccountClick(account)
  if (account.accountType) openAccount(account)
}

/** "Repay" of the alert that refuses a new loan, on the loan home with two tabs. */
export function onLoanTabHomeAlertRepay(info: BlockingOutstanding) {
  if (info.enable !== 1) return
  const link = pickPlatformLink(info)
  const [account, another] = info.outstandingAccounts ?? []
  if (link) RNBridge.navigateToPage(link, parseJumpParams(info.jumpParams))
  else if (another) switchLoanTabHomeTab('repayment')
  else if (account?.billId != null && account.cardNo && account.loanProduct) openLoanRepayment(account)
}

/** "Repay Now" of an alert that names accounts. A single card or business loan leads nowhere. */
export function onAlertRepayNow(_navigation: Navigation, accounts: OutstandingAccount[] | null | undefined) {
  const [account, another] = accounts ?? []
  if (another) actionRepay()
  else if (account) repayCreditOrCash(account)
}
export { onAlertRepayNow as actionRepayNow }

/** "Repay Now" of the alerts that tell of a due date. */
export function actionDueAlertRepay(_navigation: Navigation, repaymentInfo: RepaymentInfo | null | undefined) {
  if (!repaymentInfo) return
  const { cashCardInfo: cash, veltoCardInfo: velto } = repaymentInfo
  if (cash && !velto) {
    const loanProduct = accountTypeToLoanProduct(cash.accountType) ?? LOAN_PRODUCT.INSTALLMENT_LOAN
    pageToScreen('LoanRepayHome', { cardNo: cash.cardNo ?? '', loanProduct, repayAllFlag: false })
  } else if (velto && !cash) {
    const cardNo = velto.cardNo ?? ''
    openVeltoRepayment({ cardNo, needAll: false }, androidVeltoBill({ cardNo }))
  } else actionRepay()
}

/** After the card-credit line was unfrozen: where the server points, or else its repayment. */
export async function actionVeltoUnfreezePay() {
  const reply = await queryUnfreezePopupData().catch(() => ({ data: undefined }))
  const { iosLink, androidLink, jumpType } = innerData(reply)
  const link = isIOS() ? (iosLink ?? androidLink) : (androidLink ?? iosLink)
  if (link) RNBridge.navigateToPage(link, jumpType ? { jumpType } : {})
  else actionVeltoPay()
}
