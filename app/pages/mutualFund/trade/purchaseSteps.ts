import RNBridge from 'app/bridge'
import { pageToCashier } from 'app/bridge/cashier'
import { pageToWebView } from 'app/bridge/links'
import { alertInTurn } from 'app/components'
import { SHOW_INVEST_KEY } from 'app/constants'
import { readText, writeText } from 'app/platform/storage'
import { intervalDiffDays, isIOS } from 'app/utils'

/** Shows a fund's risk reminder, unless it was shown today or yesterday. Another pop-up may still be closing. */
export async function checkAndShowPopup(fundId: string | undefined, content: string | undefined) {
  const key = `${fundId}${SHOW_INVEST_KEY}`
  const shownAt = await readText(key)
  const isDue = shownAt === null || (shownAt !== undefined && intervalDiffDays(Number(shownAt), Date.now()) > 1)
  if (isDue && (await writeText(key, String(Date.now())))) alertInTurn({ title: 'Risk Reminder', content })
}

/** The host's checkout cannot pay for funds on iOS 5.10. */
export const needsWebCheckout = async () => isIOS() && String(await RNBridge.getVersion()).startsWith('5.10')

export const openWebCheckout = (orderNo: string, totalAmount: number) =>
  pageToWebView(
    `/tillora/checkout?orderNo=${orderNo}&orderType=88&transType=x6&subTransTypeCode=x6_02&orderAmount=${totalAmount}`,
  )

export const onCashierPay = (orderNo: string, totalAmount: number, fundName = '') =>
  pageToCashier(totalAmount, orderNo, 'x6', '88', '', [{ key: 'Fund Name', value: fundName }], {
    subTransType: 'x6_02',
  })
