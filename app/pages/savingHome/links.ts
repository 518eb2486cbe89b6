import RNBridge from 'app/bridge'
import { isFastClick, isIOS } from 'app/utils'
import type { Links, Product } from './service'

/** The analytics know the key so spelled. */
export const logView = (screen_name: string) =>
  RNBridge.logEvent('event_track_activity_screen', { evetType: 'View_Event', screen_name })

export const logClick = (event: string, more?: object) => RNBridge.logEvent(event, { evetType: 'Click_Event', ...more })

export function follow({ iosJumpUrl, androidJumpUrl }: Links) {
  const link = isIOS() ? iosJumpUrl : androidJumpUrl
  if (link && !isFastClick()) RNBridge.navigateToPage(link)
}

export function openProduct(product: Product) {
  logClick(`SavingsPage_${(product.title ?? '').replace(/\s/g, '')}_Click`)
  follow(product)
}
