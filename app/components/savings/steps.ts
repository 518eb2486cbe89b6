import RNBridge from 'app/bridge'
import { type CashierAccounts, openNewWithdrawalCashier, pageToCashier } from 'app/bridge/cashier'
import { pageToWebView } from 'app/bridge/links'
import { FB_OPEN_ERROR_CODE } from 'app/constants'
import { showCommonAlert } from 'app/dialogs'
import { failureOf, isLeftToHost } from 'app/request'
import { isIOS } from 'app/utils'
import { PageLoading } from 'design-kit'
import { openTilloraAccount } from './service'

/** The host's indicator on iOS, the kit's loader on Android. */
export function setBlockingLoader(isShown: boolean) {
  if (isIOS()) RNBridge.showHud(isShown)
  else if (isShown) PageLoading.show()
  else PageLoading.hide()
}

/** Blocks the screen until the work has ended, well or not. It is no guard against a second tap. */
export function withBlockingLoader<Result>(work: () => Promise<Result>) {
  setBlockingLoader(true)
  return work().finally(() => setBlockingLoader(false))
}

/** The same with the kit's loader on both platforms. */
export function withPageLoading<Result>(work: () => Promise<Result>) {
  PageLoading.show()
  return work().finally(PageLoading.hide)
}

/** For work around a picker of the host: the kit's loader stays for 100 ms after it, and nothing waits for that. */
export function withLingeringLoading<Result>(work: () => Promise<Result>) {
  PageLoading.show()
  return work().finally(() => void setTimeout(PageLoading.hide, 100))
}

/** Tells why the back-end refused: in an alert for `FB_OPEN_ERROR_CODE`, else in a toast. */
export function tellRefusal(error: unknown, otherwise?: string) {
  if (isLeftToHost(error)) return
  const { respCode, respMsg } = failureOf(error)
  if (respCode === FB_OPEN_ERROR_CODE) showCommonAlert(respMsg || otherwise)
  else RNBridge.showShortToast(respMsg || otherwise)
}

/** Runs the press of a form's button, and shows what it throws. */
export function tellException(press: () => unknown) {
  new Promise(resolve => resolve(press())).catch(error => RNBridge.showShortToast(`unException${error}`))
}

const passesHostPage = (path: string, params: object, requestCode: number) =>
  new Promise<boolean>(resolve =>
    RNBridge.navigateToPageForResult(
      path,
      params,
      requestCode,
      () => resolve(true),
      () => resolve(false),
    ),
  )

/** The host's PIN page; false when the member leaves it. */
export const askForPin = ({
  path = isIOS() ? 'pin/authentication' : '/account/authentication',
  requestCode = 1,
} = {}) => passesHostPage(path, {}, requestCode)

/** The host's risk page, for the `data` of the reply that asked for it; false when the member leaves it. */
export const passRiskCheck = (data: unknown) =>
  passesHostPage('/coreImpl/risk_control_verify', { extra_rn_data: JSON.stringify(data) }, 101)

/** Before a newcomer's first payout. False when the account could not be opened: the member has then been told. */
export const openTilloraFirst = () =>
  openTilloraAccount({}).then(
    () => true,
    error => {
      tellRefusal(error)
      return false
    },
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

/** The withdrawal checkout, or the older one without its preview on hosts that lack it. */
export async function openWithdrawalCheckout({ amount, orderNo, transType, orderType = '85', ...accounts }: Payout) {
  if (await hasWithdrawalCheckout()) return openNewWithdrawalCashier(amount, orderNo, transType, accounts, '')
  const { subTransType } = accounts
  pageToCashier(amount, orderNo, transType, orderType, '', [], { subTransType, showCashierPreview: false })
}

/** The web page that tells all about one order of any savings product. */
export const openTransactionDetail = (transType: string | undefined, orderId: string | undefined) =>
  pageToWebView(`/tillora/common-transaction-detail?transType=${transType ?? ''}&orderId=${orderId ?? ''}`)
