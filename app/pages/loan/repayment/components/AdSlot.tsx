/*
 * Places the host's advertisements on the repayment screens. `AdSlot` picks the slot of the
 * platform and changes the height of its frame as the advertisement loads or fails; the exported
 * views only supply ids and heights.
 */
import { isIOS, px } from 'design-kit'
import { useState } from 'react'
import { View } from 'react-native'
import { HostAd } from '../../components/HostAd'

interface AdSlotProps {
  ios: string
  android: string
  /** In design units: while it loads, with an advertisement, and without one. */
  height: number
  /**
   * Without a value for an outcome, the frame keeps the height it has at that moment.
   */
  loadedHeight?: number
  failedHeight?: number
}

function AdSlot({ ios, android, height: first, loadedHeight, failedHeight }: AdSlotProps) {
  // The advertisement is laid out at its loaded height from the start and the frame clips it. With
  // 0 and 22 it therefore loads unseen, then the frame opens to 22.
  const [height, setHeight] = useState(first)
  return (
    <View style={{ height: px(height), overflow: 'hidden' }}>
      <HostAd
        slotId={isIOS() ? ios : android}
        style={{ height: px(loadedHeight ?? first) }}
        onViewSuccess={() => setHeight(shown => loadedHeight ?? shown)}
        onViewFailToLoad={() => setHeight(shown => failedHeight ?? shown)}
      />
    </View>
  )
}

/** Above the repay button. */
export const BtnAdView = () => (
  <AdSlot
    ios="05000EB46BFB4CB789AD2AA7360FFC3D"
    android="D8A8AA907631417D88F15A2F47C244CC"
    {...(isIOS() ? { height: 0, loadedHeight: 22, failedHeight: 0 } : { height: 22 })}
  />
)

export const TopAdView = () => (
  <AdSlot
    ios="993EE901682240DFB37066C28AFB12B0"
    android="A7B1AA75251D468EA9997CBEDD34E2BA"
    height={48}
    failedHeight={0}
  />
)

export const BottomAdView = () => (
  <AdSlot ios="0066FEF567364CB3A80A047ADA4E868A" android="64E6388C89B14228ABF3B0E2F9A625AC" height={80} />
)
