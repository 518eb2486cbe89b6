/*
 * Logs the taps on the savings home and opens the links behind them. A product's tap is logged
 * before its link is checked, so it counts even if nothing opens.
 */
import RNBridge from 'app/bridge'
import { isFastClick, isIOS } from 'app/utils'
import type { Links, Product } from './service'

export const logClick = (event: string, more?: object) => RNBridge.logEvent(event, { evetType: 'Click_Event', ...more })

/**
 * Without a link for the current platform nothing happens; the link of the other platform is no
 * substitute.
 */
export function follow({ iosJumpUrl, androidJumpUrl }: Links) {
  const link = isIOS() ? iosJumpUrl : androidJumpUrl
  if (link && !isFastClick()) RNBridge.navigateToPage(link)
}

export function openProduct(product: Product) {
  logClick(`SavingsPage_${(product.title ?? '').replace(/\s/g, '')}_Click`)
  follow(product)
}
