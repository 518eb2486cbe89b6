import { type ComponentType, useEffect } from 'react'
import { Pressable, Text, View, type ViewProps } from 'react-native'

/** A native view of the host inside the layer's screen: its props and its native events. */
type HostViewProps = ViewProps & {
  slotId?: string
  onViewSuccess?: (event: object) => void
  onViewClicked?: (event: object) => void
  onChange?: (event: object) => void
}

const frame = { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 8, overflow: 'hidden' } as const
const ad = { ...frame, backgroundColor: '#EFE9FF' }
const words = { color: '#6A4BC4', fontSize: 13, maxWidth: '100%' } as const

/** An advertisement. It loads at once, and opens the host's offers. */
function Ad({ slotId, onViewSuccess, onViewClicked, style }: HostViewProps) {
  useEffect(() => {
    if (slotId) onViewSuccess?.({ nativeEvent: {} })
  }, [slotId])
  return (
    <View style={style}>
      <Pressable
        style={ad}
        onPress={() => onViewClicked?.({ nativeEvent: { jumpType: '01', relativeUrl: '/main/offers' } })}
      >
        <Text numberOfLines={1} style={words}>
          Advertisement
        </Text>
      </Pressable>
    </View>
  )
}

/** A camera. A tap on it scans a card's barcode. */
function Scanner({ onChange, style }: HostViewProps) {
  const codes = JSON.stringify([{ codeString: '5061234567890' }])
  return (
    <View style={style}>
      <Pressable
        style={{ ...frame, backgroundColor: '#20222A' }}
        onPress={() => onChange?.({ nativeEvent: { codes } })}
      >
        <Text style={{ color: '#FFFFFF', fontSize: 14 }}>Tap to scan the barcode</Text>
      </Pressable>
    </View>
  )
}

const views: Record<string, ComponentType<HostViewProps>> = {
  AdBannerView: Ad,
  AdSingleView: Ad,
  AdMarqueeView: Ad,
  QBRNScanner: Scanner,
}

export const requireNativeComponent = (name: string) => {
  const HostView = views[name]
  if (!HostView) throw new Error(`The host's stand-in has no view ${name}: add it to simulator/toolkit/hostViews.tsx`)
  return HostView
}
