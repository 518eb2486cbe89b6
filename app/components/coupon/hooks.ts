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

/** Claims a coupon and reloads the list. If the member already has it, opens the page where it can be used. */
export function useSceneCouponAction(readAgain: (() => unknown) | undefined) {
  const { run, isRunning } = useOneAtATime()
  function act({ couponId, status, androidLinkUrl }: SceneCoupon) {
    if (!status) {
      run(() => sceneCouponClaim({ couponId })).then(
        claimed => claimed && readAgain?.(),
        error => {
          toastFailure(error)
          // The claim may have succeeded even if its reply was lost.
          readAgain?.()
        },
      )
    } else if (androidLinkUrl && !isFastClick()) {
      RNBridge.navigateToPage(androidLinkUrl)
    }
  }
  return { act, isClaiming: isRunning }
}
