import { isIOS, useScreenWidth } from 'app/utils'
import { useTheme } from 'design-kit'
import { useState } from 'react'
import { View } from 'react-native'
import { HostAd } from '../components/HostAd'
import type { AdvertisementIds } from '../shared/homeModel'

interface LoanHomeAdSectionProps {
  position: 'top' | 'bottom'
  ids?: AdvertisementIds
  /** A new number reloads the advertisement. */
  reloadToken?: number
  /** Takes no room until the advertisement has loaded. */
  deferHeightUntilLoaded?: boolean
}

/** One of the two advertising slots of a loan home. Renders nothing if the host has no advertisement. */
export function LoanHomeAdSection({
  position,
  ids,
  reloadToken = 0,
  deferHeightUntilLoaded = false,
}: LoanHomeAdSectionProps) {
  const { theme } = useTheme()
  const width = Math.max(0, useScreenWidth() - 32)
  const slotId = ids?.[`${position === 'top' ? 'top' : 'bottom'}AdvertisementId${isIOS() ? 'Ios' : ''}`]
  if (!slotId) return null
  // The host's view only loads once, so each of these needs a new one.
  const attempt = [slotId, position, reloadToken, theme, width, deferHeightUntilLoaded].join()
  return <Slot key={attempt} slotId={slotId} width={width} isDeferred={deferHeightUntilLoaded} />
}

function Slot({ slotId, width, isDeferred }: { slotId: string; width: number; isDeferred: boolean }) {
  const [state, setState] = useState<'closed' | 'open' | 'gone'>(isDeferred ? 'closed' : 'open')
  if (state === 'gone') return null
  const height = Math.max(82, Math.round((width * 82) / 343))
  const room = state === 'open' ? { height, marginBottom: 12 } : { height: 0 }
  return (
    <View style={{ width, alignSelf: 'center', overflow: 'hidden', ...room }}>
      <HostAd
        slotId={slotId}
        style={{ width, height }}
        onViewSuccess={() => setState('open')}
        onViewFailToLoad={() => setState('gone')}
      />
    </View>
  )
}
