import RNBridge, { type AdClickEvent } from 'app/bridge'
import { nativeAds } from 'app/bridge/native'
import { isIOS } from 'app/utils'
import { openAd } from './jump'

/** The host shows the slot's picture over the screen. A tap on it calls `onClick`, or else opens the picture's page. */
export function onShowImagePopAd(slotId: string, onClick?: () => void) {
  const follow = (ad?: AdClickEvent) => {
    if (onClick) onClick()
    else if (ad) openAd(ad)
  }
  if (isIOS()) RNBridge.showIOSImagePopAd(slotId, follow)
  else nativeAds()?.showInterstitialAdView(slotId, follow)
}
