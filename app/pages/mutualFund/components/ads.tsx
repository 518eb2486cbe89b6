/*
 * Chooses and wraps the advertising components for the fund pages. `FundBanner` picks a banner by
 * platform, and `FundMarquee` passes the current theme on to the running text. `marqueeOf` turns a
 * fund and a page into the slot id that a marquee takes.
 */
import { ADBanner, ADMapping, AdMarqueeWrap, SingleAdBanner, type SingleAdBannerProps } from 'app/components'
import { isIOS } from 'app/utils'
import { useTheme } from 'design-kit'

export const FundBanner = (props: SingleAdBannerProps) =>
  isIOS() ? <ADBanner {...props} /> : <SingleAdBanner {...props} />

export function FundMarquee({ slotId = '' }: { slotId?: string }) {
  return <AdMarqueeWrap slotId={slotId} isDarkMode={useTheme().theme === 'dark'} />
}

/**
 * The key type admits undefined so that a page opened without a fund id can be looked up without a
 * check of its own.
 */
const SLOTS = new Map<string | undefined, Record<'detail' | 'holding', keyof typeof ADMapping>>([
  ['ARMSTBF', { detail: 'fundSTBFDetailTopAd', holding: 'fundSTBFHoldingTopAd' }],
  ['ARMFIF', { detail: 'fundDetailFIFAd', holding: 'fundFIFHoldingTopAd' }],
  ['ARMMMF', { detail: 'fundMMFDetailTopAd', holding: 'fundMMFHoldingTopAd' }],
  ['AGF', { detail: 'fundAGFDetailTopAd', holding: 'fundAGFHoldingTopAd' }],
  ['ARMDF', { detail: 'fundDFDetailTopAd', holding: 'fundDFHoldingTopAd' }],
  ['ARMEF', { detail: 'fundEFDetailTopAd', holding: 'fundEFHoldingTopAd' }],
])

/** The slot of the running text on top of a fund's page. Only some funds have one. */
export function marqueeOf(fundId: string | undefined, page: 'detail' | 'holding') {
  // A fund that is not in the table gives undefined here, and the next line passes that on instead
  // of indexing `ADMapping` with it.
  const slot = SLOTS.get(fundId)?.[page]
  return slot && ADMapping[slot].slotId
}
