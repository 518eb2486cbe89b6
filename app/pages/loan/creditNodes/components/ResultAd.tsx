/*
 * Picks the banner component and its slot by platform, with one layout for both.
 */
import { ADBanner, ADMapping, SingleAdBanner } from 'app/components'
import { isIOS, px } from 'design-kit'

/** The advertisement below a refusal. */
export function ResultAd() {
  // 328 by 82 gives the banner a 4:1 shape.
  const layout = { width: px(328), height: px(82), marginTop: px(12), marginLeft: 0 }
  return isIOS() ? (
    <ADBanner slotId={ADMapping.applicationResultBanner.slotId} layout={layout} />
  ) : (
    <SingleAdBanner slotId={ADMapping.applicationResultImageAd.slotId} layout={layout} />
  )
}
