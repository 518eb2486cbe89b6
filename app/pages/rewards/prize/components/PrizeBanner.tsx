import { ADBanner } from 'app/components'
import { useScreenWidth } from 'app/utils'
import { px } from 'design-kit'

/** An advertisement with a margin of 16 at both sides. Takes no room until it has loaded. */
export function PrizeBanner({ slotId, onResult }: { slotId: string; onResult?: (isShown: boolean) => void }) {
  const width = useScreenWidth() - px(32)
  const layout = { width, height: (width * 82) / 343, marginTop: px(12), marginLeft: px(16) }
  return <ADBanner isCarousel slotId={slotId} layout={layout} resultCB={onResult} />
}
