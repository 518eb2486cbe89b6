/*
 * Shows the advertising components one by one, each in its own Specimen and each fed with a slot
 * id from ADMapping. ADBanner and SingleAdBanner share one layout, while the pop-up is opened by a
 * function call from a button instead of being rendered here.
 */
import { ADBanner, ADMapping, AdBannerWrap, AdMarqueeWrap, onShowImagePopAd, SingleAdBanner } from 'app/components'
import { pxToDp } from 'app/utils'
import { Button } from 'design-kit'
import { Specimen } from '../Specimen'

/**
 * Computed once, when the module loads, so both banners keep this size for as long as the module
 * lives.
 */
const layout = { width: pxToDp(328), height: pxToDp(82), marginTop: 0, marginLeft: 0 }

export const Advertising = () => (
  <>
    <Specimen title="ADBanner">
      <ADBanner isCarousel slotId={ADMapping.lockoraAdTop.slotId} layout={layout} />
    </Specimen>
    <Specimen title="SingleAdBanner">
      <SingleAdBanner slotId={ADMapping.lockoraAdMiddle.slotId} layout={layout} />
    </Specimen>
    <Specimen title="AdBannerWrap" isWide>
      <AdBannerWrap slotId={ADMapping.kycIdentityVerifyBottomAd.slotId} />
    </Specimen>
    <Specimen title="AdMarqueeWrap" isWide>
      <AdMarqueeWrap slotId={ADMapping.identityNoticeMarque.slotId} />
    </Specimen>
    <Specimen title="onShowImagePopAd" inRow>
      <Button
        size="large"
        type="secondary"
        title="Cover the screen"
        onPress={() => onShowImagePopAd(ADMapping.giftCardHomePopAd.slotId)}
      />
    </Specimen>
  </>
)
