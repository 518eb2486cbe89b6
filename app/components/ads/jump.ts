import RNBridge, { type AdClickEvent } from 'app/bridge'
import { pageToWebView } from 'app/bridge/links'
import { isFastClick } from 'app/utils'
import { AD_JUMP_TYPE } from './slots'

/** Opens the link of a tapped advertisement. Returns false when it has none, and for the second tap of a double tap. */
export function openAd({ jumpType, relativeUrl }: AdClickEvent): boolean {
  if (!relativeUrl || isFastClick()) return false
  if (jumpType === AD_JUMP_TYPE.INTERNAL_H5) pageToWebView(relativeUrl)
  else RNBridge.navigateToPage(relativeUrl, { jumpType: jumpType || AD_JUMP_TYPE.IN_APP })
  return true
}
