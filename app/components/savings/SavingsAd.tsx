import { isIOS } from 'app/utils'
import { px } from 'design-kit'
import { ADBanner, SingleAdBanner } from '../ads'

interface SavingsAdProps {
  slot: { slotId: string }
  /** In design units. */
  width?: number
  height?: number
}

/** A banner for a page with margins of 16 at both sides. It takes no room until it has loaded. */
export function SavingsAd({ slot: { slotId }, width = 328, height = 82 }: SavingsAdProps) {
  const Slot = isIOS() ? ADBanner : SingleAdBanner
  const layout = { width: px(width), height: px(height), marginTop: px(12), marginLeft: px((328 - width) / 2) }
  return <Slot slotId={slotId} layout={layout} />
}
