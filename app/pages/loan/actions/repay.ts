import RNBridge, { type Navigation } from 'app/bridge'
import { pageToScreen } from 'app/bridge/links'
import { ACCOUNT_TYPE, LOAN_PRODUCT } from 'app/constants'
import { isIOS } from 'design-kit'
import type { RepaymentInfo } from '../api/financeService'
import { type BlockingOutstanding, queryUnfreezePopupData } from '../api/homeService'
import type { OutstandingAccount, OutstandingInfo } from '../shared/homeModel'
import { accountTypeToLoanProduct } from '../shared/products'
import { androidVeltoBill, openDebt, openVeltoRepayment } from './debts'
import { parseJumpParams, pickPlatformLink } from './jumpLinks'
import { innerData } from './model'
import { switchLoanTabHomeTab } from './tabSwitch'
import {
  type RepayClickOptions,
  trackOutstandingAccountClick,
  trackOutstandingAmountClick,
  trackOutstandingRepayClick,
} from './tracking'

/** The actions of outstanding debts. `debts.ts` defines which page a debt opens. */

/** Repays several loans at once. */
export const actionRepay = (_navigation?: Navigation) => pageToScreen('LoanRepayMix')

export const actionVeltoPay = () => openVeltoRepayment({}, {})

export function onOutstandingRepayAction(_navigation: Navigation, info: OutstandingInfo, options?: RepayClickOptions) {
  if (info.enable === 0) return
  trackOutstandingRepayClick(info, options)
  const [account, another] = info.outstandingAccounts ?? []
  if (another) actionRepay()
  else if (account) openDebt('repay', account)
}

export function onOutstandingAmountAction(_navigation: Navigation, info: OutstandingInfo) {
  trackOutstandingAmountClick(info)
  const [account, another] = info.outstandingAccounts ?? []
  if (another) actionRepay()
  else if (account) openDebt('bill', account)
}

export function onOutstandingAccountRepayAction(_navigation: Navigation, account: OutstandingAccount) {
  trackOutstandingAccountClick(account)
  if (account.accountType) openDebt('bill', account)
}

/** "Repay" of the alert that refuses a new loan, on the loan home with two tabs. */
export function onLoanTabHomeAlertRepay(info: BlockingOutstanding) {
  if (info.enable !== 1) return
  const link = pickPlatformLink(info)
  const [account, another] = info.outstandingAccounts ?? []
  if (link) RNBridge.navigateToPage(link, parseJumpParams(info.jumpParams))
  else if (another) switchLoanTabHomeTab('repayment')
  else if (account?.billId != null && account.cardNo && account.loanProduct) openDebt('repay', account)
}

const { VELTO, CASH_LOAN, INSTALLMENT_LOAN } = ACCOUNT_TYPE
const WITH_ALERTS: unknown[] = [VELTO, CASH_LOAN, INSTALLMENT_LOAN]

/** "Repay Now" of an alert that names accounts. Does nothing for a single card or business loan. */
export function onAlertRepayNow(_navigation: Navigation, accounts: OutstandingAccount[] | null | undefined) {
  const [account, another] = accounts ?? []
  if (another) actionRepay()
  else if (account?.billOutstandingAmount && WITH_ALERTS.includes(account.accountType)) openDebt('repay', account)
}
export { onAlertRepayNow as actionRepayNow }

/** "Repay Now" of the alerts about a due date. */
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

/** After the card-credit line was unfrozen: opens the server's link, or else the line's repayment. */
export async function actionVeltoUnfreezePay() {
  const reply = await queryUnfreezePopupData().catch(() => ({ data: undefined }))
  const { iosLink, androidLink, jumpType } = innerData(reply)
  const link = isIOS() ? (iosLink ?? androidLink) : (androidLink ?? iosLink)
  if (link) RNBridge.navigateToPage(link, jumpType ? { jumpType } : {})
  else actionVeltoPay()
}
