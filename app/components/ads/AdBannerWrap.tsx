/*
 * Shows an advertisement of the host's as a carousel card whose size follows the events of the
 * host's view. A tap goes to `openAd` if it carries a record.
 */
import { AdBannerView, type AdEvent, type AdViewProps } from 'app/platform/AdViews'
import { adjustRatio } from 'app/utils'
import { useState } from 'react'
import { View } from 'react-native'
import { type AdState, httpPrefix } from './AdSlot'
import { openAd } from './jump'

type AdBannerWrapProps = Partial<AdViewProps> & {
  slotId: string
  /** In design units. */
  height?: number
}

/** A carousel card of a fixed size. It keeps its room when the user closes the advertisement. */
export function AdBannerWrap({ height = 82, ...props }: AdBannerWrapProps) {
  // `props` is spread onto the host's view first, so the size and the handlers set after it win
  // over any that a caller passes.
  const { slotId, bannerType = 0 } = props
  const [state, setState] = useState<AdState>('loading')
  const isShown = state === 'shown' && slotId !== ''
  // Before scaling, a card of the default height is 328 by 0 while loading, 328 by 82 once shown
  // and 0 by 0 after a failure.
  const size = { width: state === 'gone' ? 0 : adjustRatio(328), height: isShown ? adjustRatio(height) : 0 }

  return (
    <View style={[{ paddingHorizontal: adjustRatio(16) }, size, isShown && { marginTop: adjustRatio(12) }]}>
      {slotId ? (
        <AdBannerView
          {...props}
          style={size}
          isCarousel
          bannerType={bannerType}
          httpPrefix={httpPrefix()}
          onViewSuccess={() => setState('shown')}
          onViewFailToLoad={() => setState('gone')}
          onViewClosed={undefined}
          onViewClicked={({ nativeEvent }: AdEvent) => void (nativeEvent && openAd(nativeEvent))}
        />
      ) : null}
    </View>
  )
}
