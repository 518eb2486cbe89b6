import RNBridge, { type AdClickEvent } from 'app/bridge'
import { nativeAds } from 'app/bridge/native'
import { isIOS } from 'app/utils'
import { openAd } from './jump'

/** Asks the host to lay the slot's picture over the screen. A tap opens the picture's page, unless `onClick` is given. */
export function onShowImagePopAd(slotId: string, onClick?: () => void) {
  const follow = (ad?: AdClickEvent) => {
    if (onClick) onClick()
    else if (ad) openAd(ad)
  }
  if (isIOS()) RNBridge.showIOSImagePopAd(slotId, follow)
  else nativeAds().showInterstitialAdView(slotId, follow)
}
