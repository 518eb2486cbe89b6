import RNBridge from 'app/bridge'
import { TRANS_TYPE } from 'app/constants'
import { isIOS } from 'app/utils'

/** The host's page for one bill order. */
export function gotoBillerDetail({ orderNo }: { orderNo?: string }, transType: string) {
  if (isIOS()) RNBridge.navigateToPage('quick_teller/bill_detail', { orderNo, transType })
  else RNBridge.navigateToPage('/quick_teller/bill_detail', { orderNo, extra_type: transType })
}

export const gotoDataBundleDetail = (record: { orderNo?: string }) => gotoBillerDetail(record, TRANS_TYPE.DATA_BUNDLE)

/** The host's page with all data bundles. Only Android accepts a number. */
export function gotoDataBundles(phone?: string) {
  if (isIOS()) RNBridge.navigateToPage('home/buydatabundle')
  else RNBridge.navigateToPage('/quick_teller/buy_bundle_ng', phone ? { phone_number: phone } : undefined)
}
