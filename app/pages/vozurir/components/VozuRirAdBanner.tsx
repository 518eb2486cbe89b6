import { ADBanner, ADMapping, SingleAdBanner } from 'app/components'
import { AdaptStyleSheet, isIOS } from 'app/utils'
import { useState } from 'react'
import { View } from 'react-native'

/** The heights in the design, for a width of 328. */
const PLACEMENTS = {
  top: { slotId: ADMapping.vozuRirHomeTopAd.slotId, height: 82 },
  bottom: { slotId: ADMapping.vozuRirHomeBottomAd.slotId, height: 120 },
}
const DESIGN_WIDTH = 328

/** An advertisement as wide as the page. Takes no room until it has loaded. */
export function VozuRirAdBanner({ placement }: { placement: keyof typeof PLACEMENTS }) {
  const [width, setWidth] = useState(0)
  const { slotId, height } = PLACEMENTS[placement]
  const Slot = isIOS() ? ADBanner : SingleAdBanner
  return (
    <View style={styles.block}>
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        <Slot
          slotId={slotId}
          layout={{ width, height: (width * height) / DESIGN_WIDTH, marginTop: 0, marginLeft: 0 }}
        />
      </View>
    </View>
  )
}

const styles = AdaptStyleSheet.create({ block: { marginTop: 12, marginHorizontal: 16 } })
