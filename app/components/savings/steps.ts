import RNBridge from 'app/bridge'
import { type CashierAccounts, openNewWithdrawalCashier, pageToCashier } from 'app/bridge/cashier'
import { pageToWebView } from 'app/bridge/links'
import { getLoanBankAuthVersionCode } from 'app/bridge/versionCode'
import { FB_OPEN_ERROR_CODE } from 'app/constants'
import { failureOf, isLeftToHost, isVerdict, TRY_AGAIN, toastFailure } from 'app/request'
import { isIOS } from 'app/utils'
import { showCommonAlert } from '../alerts'
import { getTilloraNewcomer, openTilloraAccount } from './service'

/**
 * Shows why the back-end has refused, unless that was already shown: in an alert for `FB_OPEN_ERROR_CODE`, otherwise in a
 * toast. For a failure without a reason it shows `otherwise`, or nothing.
 */
export function tellRefusal(error: unknown, otherwise?: string) {
  const { respCode, respMsg } = failureOf(error)
  const text = respMsg || otherwise
  if (text) toastFailure(error, text, respCode === FB_OPEN_ERROR_CODE ? showCommonAlert : undefined)
}

/**
 * The same for an order without a checkout: money that moves at once, or a new plan. If the failure is no refusal
 * (`isVerdict`), the order may have been carried out, and "try again" could do it twice. So the text sends the member
 * to the page `where` the order would show.
 */
export function tellOrderFailure(error: unknown, where = 'history') {
  if (isVerdict(error)) return tellRefusal(error, TRY_AGAIN)
  const warn = () =>
    RNBridge.showShortToast(`We could not confirm this. Please check your ${where} before you try again.`)
  toastFailure(error, undefined, warn)
}

/** Runs the handler of a form's button, and shows its errors in a toast. */
export function tellException(press: () => unknown) {
  new Promise(resolve => resolve(press())).catch(error => RNBridge.showShortToast(`unException${error}`))
}

/** Opens an account before a newcomer's first payout. If that fails, it shows why and resolves with false. */
export async function openTilloraFirst() {
  try {
    await openTilloraAccount({})
    return true
  } catch (error) {
    // The account may exist although the reply was lost: it cannot be opened twice.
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

export const hasWithdrawalCheckout = async () => (await getLoanBankAuthVersionCode()) >= (isIOS() ? 61500 : 61400)

interface Payout extends CashierAccounts {
  /** In minor units. */
  amount: number
  orderNo: string
  transType: string
  /** For the older checkout. */
  orderType?: string
}

// UNCONFIRMED(host): that this checkout pays out the amount of the order, whatever `amount` it gets.
/** The withdrawal checkout, or the older one without its preview on hosts that lack it. */
export async function openWithdrawalCheckout({ amount, orderNo, transType, orderType = '85', ...accounts }: Payout) {
  if (await hasWithdrawalCheckout()) return openNewWithdrawalCashier(amount, orderNo, transType, accounts, '')
  const { subTransType } = accounts
  pageToCashier(amount, orderNo, transType, orderType, '', [], { subTransType, showCashierPreview: false })
}

/** Opens the web page with the details of an order of any savings product. */
export const openTransactionDetail = (transType: string | undefined, orderId: string | undefined) =>
  pageToWebView(`/tillora/common-transaction-detail?transType=${transType ?? ''}&orderId=${orderId ?? ''}`)
