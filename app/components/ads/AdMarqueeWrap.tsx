import { type AdEvent, AdMarqueeView } from 'app/platform/AdViews'
import { adjustRatio, isIOS } from 'app/utils'
import { useState } from 'react'
import { View } from 'react-native'
import type { AdState } from './AdSlot'
import { openAd } from './jump'

interface AdMarqueeWrapProps {
  slotId: string
  /** These two are for iOS; on Android the host chooses. */
  isDarkMode?: boolean
  backgroundColor?: string
  /** Called with true when a text shows; not called when there is none. */
  resultCB?: (isShown: boolean) => void
  /** Called after a tap has opened the advertisement's page. */
  onViewClicked?: () => void
}

/** A line of running text. */
export function AdMarqueeWrap({ slotId, isDarkMode, backgroundColor, resultCB, onViewClicked }: AdMarqueeWrapProps) {
  const [state, setState] = useState<AdState>('loading')
  const isShown = state === 'shown' && slotId !== ''
  const size = { width: state === 'gone' ? 0 : '100%', height: isShown ? adjustRatio(40) : 0 } as const

  const events = {
    onViewSuccess: () => {
      resultCB?.(true)
      setState('shown')
    },
    onViewFailToLoad: () => setState('gone'),
    onViewClicked: ({ nativeEvent }: AdEvent) => {
      if (nativeEvent && openAd(nativeEvent)) onViewClicked?.()
    },
  }

  if (!slotId) return <View style={size} />
  if (!isIOS()) {
    return (
      <View style={size}>
        <AdMarqueeView slotId={slotId} style={size} {...events} />
      </View>
    )
  }
  return (
    <View style={size}>
      <View style={[size, { flexDirection: 'row', alignItems: 'center', overflow: 'hidden', backgroundColor }]}>
        <AdMarqueeView
          slotId={slotId}
          style={{ width: '100%', height: adjustRatio(32), justifyContent: 'center' }}
          isDarkMode={isDarkMode}
          marginX={-1}
          isInsideIOS
          {...events}
        />
      </View>
    </View>
  )
}
