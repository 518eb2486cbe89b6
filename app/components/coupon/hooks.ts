import RNBridge from 'app/bridge'
import { toastFailure } from 'app/request'
import { isFastClick, useOneAtATime } from 'app/utils'
import { useState } from 'react'
import type { SceneCoupon } from './model'
import { sceneCouponClaim } from './service'

/** In a list of coupons at most one card shows its details. */
export function useOpenCard() {
  const [openIndex, setOpenIndex] = useState(-1)
  return { openIndex, expandItemByIndex: (index: number) => setOpenIndex(open => (open === index ? -1 : index)) }
}

/** Claims a coupon and has the list read again; one that the member holds leads to where it is used. */
export function useSceneCouponAction(readAgain: (() => unknown) | undefined) {
  const { run, isRunning } = useOneAtATime()
  async function act({ couponId, status, androidLinkUrl }: SceneCoupon) {
    if (!status) {
      const claimed = await run(() => sceneCouponClaim({ couponId })).catch(toastFailure)
      if (claimed) readAgain?.()
    } else if (androidLinkUrl && !isFastClick()) {
      RNBridge.navigateToPage(androidLinkUrl)
    }
  }
  return { act: (coupon: SceneCoupon) => void act(coupon), isClaiming: isRunning }
}
