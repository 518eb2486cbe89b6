import RNBridge from 'app/bridge'
import { type CashierAccounts, openNewWithdrawalCashier, pageToCashier } from 'app/bridge/cashier'
import { pageToWebView } from 'app/bridge/links'
import { FB_OPEN_ERROR_CODE } from 'app/constants'
import { failureOf, isLeftToHost, isVerdict, TRY_AGAIN, toastFailure } from 'app/request'
import { isIOS } from 'app/utils'
import { showCommonAlert } from '../alerts'
import { getTilloraNewcomer, openTilloraAccount } from './service'

/**
 * Tells why the back-end refused, unless somebody has: in an alert for `FB_OPEN_ERROR_CODE`, else in a toast. A failure
 * without a reason is told only when there are words for it.
 */
export function tellRefusal(error: unknown, otherwise?: string) {
  const { respCode, respMsg } = failureOf(error)
  const text = respMsg || otherwise
  if (text) toastFailure(error, text, respCode === FB_OPEN_ERROR_CODE ? showCommonAlert : undefined)
}

/**
 * The same for what no checkout confirms: money that moves at once, or a new plan. Without a verdict it may have been
 * done, and "try again", as a time-out and a busy service have it, could do it twice. `where` it would show.
 */
export function tellOrderFailure(error: unknown, where = 'history') {
  if (isVerdict(error)) return tellRefusal(error, TRY_AGAIN)
  const warn = () =>
    RNBridge.showShortToast(`We could not confirm this. Please check your ${where} before you try again.`)
  toastFailure(error, undefined, warn)
}

/** Runs the press of a form's button, and shows what it throws. */
export function tellException(press: () => unknown) {
  new Promise(resolve => resolve(press())).catch(error => RNBridge.showShortToast(`unException${error}`))
}

/** Before a newcomer's first payout. False while there is no account: the member has then been told. */
export async function openTilloraFirst() {
  try {
    await openTilloraAccount({})
    return true
  } catch (error) {
    // One that was opened although no reply came stands, and cannot be opened again.
    const stands = !isLeftToHost(error) && (await hasTillora())
    if (!stands) tellRefusal(error, TRY_AGAIN)
    return stands
  }
}

const hasTillora = () =>
  getTilloraNewcomer({ hideErrorToast: true }).then(
    ({ data }) => !!data && !data.tilloraMemberStatus,
    () => false,
  )

export const hasWithdrawalCheckout = async () => (await RNBridge.getVersionToNumber()) >= (isIOS() ? 61500 : 61400)

interface Payout extends CashierAccounts {
  /** In minor units. */
  amount: number
  orderNo: string
  transType: string
  /** For the older checkout. */
  orderType?: string
}

// UNCONFIRMED(host): that this checkout pays out what the order holds, whatever `amount` it is handed.
/** The withdrawal checkout, or the older one without its preview on hosts that lack it. */
export async function openWithdrawalCheckout({ amount, orderNo, transType, orderType = '85', ...accounts }: Payout) {
  if (await hasWithdrawalCheckout()) return openNewWithdrawalCashier(amount, orderNo, transType, accounts, '')
  const { subTransType } = accounts
  pageToCashier(amount, orderNo, transType, orderType, '', [], { subTransType, showCashierPreview: false })
}

/** The web page that tells all about one order of any savings product. */
export const openTransactionDetail = (transType: string | undefined, orderId: string | undefined) =>
  pageToWebView(`/tillora/common-transaction-detail?transType=${transType ?? ''}&orderId=${orderId ?? ''}`)
