import { requireNativeComponent, type ViewProps } from 'react-native'

export type AdEvent = { nativeEvent?: { jumpType?: string; relativeUrl?: string } | null }

/** The host draws the slot's advertisement inside `style`, and reports through the callbacks. */
export interface AdViewProps extends ViewProps {
  /** 32 hexadecimal digits. */
  slotId: string
  /** Goes in front of the advertisement's relative links. */
  httpPrefix?: string
  isCarousel?: boolean
  bannerType?: number
  revealWidth?: number
  isDarkMode?: boolean
  marginX?: number
  isInsideIOS?: boolean
  onViewSuccess?: (event: AdEvent) => void
  onViewFailToLoad?: (event: AdEvent) => void
  onViewClosed?: (event: AdEvent) => void
  onViewClicked?: (event: AdEvent) => void
}

/** The host's advertising views: a banner or carousel, a single picture, and a line of running text. */
export const AdBannerView = requireNativeComponent<AdViewProps>('AdBannerView')
export const AdSingleView = requireNativeComponent<AdViewProps>('AdSingleView')
export const AdMarqueeView = requireNativeComponent<AdViewProps>('AdMarqueeView')
