import RNBridge, { type AdClickEvent } from 'app/bridge'
import { pageToWebView } from 'app/bridge/links'
import { isFastClick } from 'app/utils'
import { AD_JUMP_TYPE } from './slots'

/** Opens what a tapped advertisement leads to. False when it leads nowhere, and for the second half of a double tap. */
export function openAd({ jumpType, relativeUrl }: AdClickEvent): boolean {
  if (!relativeUrl || isFastClick()) return false
  if (jumpType === AD_JUMP_TYPE.INTERNAL_H5) pageToWebView(relativeUrl)
  else RNBridge.navigateToPage(relativeUrl, { jumpType: jumpType || AD_JUMP_TYPE.IN_APP })
  return true
}
