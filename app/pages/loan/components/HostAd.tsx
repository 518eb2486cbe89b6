import type { AdClickEvent } from 'app/bridge'
import { httpPrefix } from 'app/components/ads/AdSlot'
import { openAd } from 'app/components/ads/jump'
import { AdBannerView, AdSingleView, type AdViewProps } from 'app/platform/AdViews'
import { isIOS } from 'design-kit'

/** A press on one of the host's advertising views. */
export function adViewClick(event: { nativeEvent?: AdClickEvent | null } | undefined) {
  if (event?.nativeEvent) openAd(event.nativeEvent)
}

/** The advertising view of this platform's host. Its parent sets the size. */
export function HostAd(props: Omit<AdViewProps, 'httpPrefix' | 'onViewClicked'>) {
  const HostView = isIOS() ? AdBannerView : AdSingleView
  return <HostView {...props} httpPrefix={httpPrefix()} onViewClicked={adViewClick} />
}
