import RNBridge from 'app/bridge'
import { getENVData } from 'app/bridge/environment'
import { AdBannerView, type AdEvent, AdSingleView } from 'app/platform/AdViews'
import { useState } from 'react'
import { View } from 'react-native'
import { openAd } from './jump'

/** A slot takes room only while its state is "shown". */
export type AdState = 'loading' | 'shown' | 'gone'

/** What the host puts in front of relative links. */
export const httpPrefix = () => `${getENVData().h5BaseUrl}/`

export interface SingleAdBannerProps {
  slotId: string
  /** In device units: scale it with `pxToDp`. */
  layout: { width: number; height: number; marginTop?: number; marginLeft?: number }
  /** When set, each tap is logged under this name. */
  eventName?: string
  /** Called with true when an advertisement shows, with false when there is none. */
  resultCB?: (isShown: boolean) => void
}

interface ADBannerProps extends SingleAdBannerProps {
  isCarousel?: boolean
  /** Handles links that the screen itself understands. */
  dealJumpByPath?: (link: string) => void
}

function usePlainSlot({ slotId, layout, eventName, resultCB }: SingleAdBannerProps, open: typeof openAd) {
  const [state, setState] = useState<AdState>('loading')
  const isShown = state === 'shown' && slotId !== ''

  return {
    margins: isShown ? { marginTop: layout.marginTop, marginLeft: layout.marginLeft } : undefined,
    view: {
      slotId,
      httpPrefix: httpPrefix(),
      style: { width: state === 'gone' ? 0 : layout.width, height: isShown ? layout.height : 0 },
      onViewSuccess: () => {
        setState('shown')
        resultCB?.(true)
      },
      onViewFailToLoad: () => {
        setState('gone')
        resultCB?.(false)
      },
      onViewClosed: () => setState('gone'),
      onViewClicked: ({ nativeEvent }: AdEvent) => {
        // The analytics know the taps of every slot under this name.
        if (eventName) RNBridge.logEvent('trialcasholdHomePageElementClick', { element_name: eventName })
        if (nativeEvent) open(nativeEvent)
      },
    },
  }
}

/** A single picture of the host's; screens show it on Android. */
export function SingleAdBanner(props: SingleAdBannerProps) {
  const { margins, view } = usePlainSlot(props, openAd)
  return <View style={margins}>{props.slotId ? <AdSingleView {...view} /> : null}</View>
}

/** A banner or carousel of the host's; screens show it on iOS. */
export function ADBanner({ isCarousel, dealJumpByPath, ...props }: ADBannerProps) {
  const { margins, view } = usePlainSlot(props, ad => {
    if (!ad.relativeUrl?.includes('event://localEvent/')) return openAd(ad)
    dealJumpByPath?.(ad.relativeUrl)
    return true
  })
  return <View style={margins}>{props.slotId ? <AdBannerView {...view} isCarousel={isCarousel} /> : null}</View>
}
