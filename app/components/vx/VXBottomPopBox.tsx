import { borderCorner, isIOS, isiPhoneX, pxToDp } from 'app/utils'
import { IconFont, Overlay, palette } from 'design-kit'
import { type ReactNode, useEffect, useState } from 'react'
import { Animated, Pressable, type StyleProp, StyleSheet, useAnimatedValue, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { VXButton } from './VXButton'

interface VXBottomPopBoxProps {
  visible: boolean
  /** The sheet's height, in device units. */
  fixHei: number
  contentStyles?: StyleProp<ViewStyle>
  /** Called for a tap beside the sheet. */
  autoHideCb?: (visible: false) => void
  /** Called by the close button, which only shows with this. */
  closeCb?: (visible: false) => void
  children?: ReactNode
}

const SLIDE_MS = 325
/** The overlay closes when the sheet has slid out. */
const CLOSE_MS = 350

/** A sheet that slides up from the bottom of the screen. It never hides itself: the screen does, in these callbacks. */
export function VXBottomPopBox({ visible, fixHei, contentStyles, autoHideCb, closeCb, children }: VXBottomPopBoxProps) {
  const [isLayerShown, setIsLayerShown] = useState(visible)
  const insets = useSafeAreaInsets()
  // The sheet's own foot has room for the home indicator of an iPhone, not for the buttons of some Android phones.
  const height = fixHei + (isIOS() ? 0 : insets.bottom)
  const offset = useAnimatedValue(0)
  const opacity = useAnimatedValue(0)

  if (visible && !isLayerShown) setIsLayerShown(true)

  useEffect(() => {
    const closing = visible ? undefined : setTimeout(() => setIsLayerShown(false), CLOSE_MS)
    const run = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, duration: SLIDE_MS, useNativeDriver: true })
    const slide = Animated.parallel([run(offset, visible ? -height : 0), run(opacity, visible ? 1 : 0)])
    slide.start()
    return () => {
      clearTimeout(closing)
      slide.stop()
    }
  }, [visible, height, offset, opacity])
  if (!isLayerShown) return null

  const askToClose = closeCb ?? autoHideCb
  return (
    <Overlay statusBarTranslucent onBack={() => askToClose?.(false)}>
      <Animated.View style={[styles.mask, { opacity }]}>
        <Pressable style={styles.fill} accessible={false} tabIndex={-1} onPress={() => autoHideCb?.(false)} />
      </Animated.View>
      <Animated.View
        pointerEvents={visible ? 'auto' : 'none'}
        style={[contentStyles, styles.sheet, { height: fixHei, transform: [{ translateY: offset }] }]}
      >
        <View style={styles.ground} />
        {children}
        {closeCb && (
          <View style={styles.close}>
            <VXButton
              accessibilityLabel="Close"
              hitExpand={pxToDp(10)}
              iconFont={<IconFont name="close" size={pxToDp(20)} color={palette.grey} />}
              onAction={() => closeCb(false)}
            />
          </View>
        )}
      </Animated.View>
    </Overlay>
  )
}

const footOf = () => {
  if (!isIOS()) return 20
  return isiPhoneX() ? 30 : 12
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  mask: { ...StyleSheet.absoluteFill, backgroundColor: '#00000077' },
  /** It hangs below the screen and is drawn up by its height. */
  sheet: {
    position: 'absolute',
    top: '100%',
    bottom: undefined,
    marginTop: undefined,
    width: '100%',
    paddingHorizontal: pxToDp(16),
    paddingTop: pxToDp(16),
    paddingBottom: pxToDp(footOf()),
    justifyContent: 'flex-start',
    alignItems: 'center',
    backgroundColor: '#FFFFFF',
    ...borderCorner(['TopLeft', 'TopRight'], pxToDp(24)),
  },
  /** Below the sheet, so that no gap shows while a sheet that got lower still moves down. */
  ground: { position: 'absolute', top: '100%', left: 0, right: 0, height: pxToDp(1600), backgroundColor: '#FFFFFF' },
  close: { position: 'absolute', top: pxToDp(12), right: pxToDp(12) },
})
