import { borderCorner, isIOS, isiPhoneX, pxToDp } from 'app/utils'
import { IconFont } from 'design-kit'
import { type ReactNode, useEffect, useState } from 'react'
import {
  Animated,
  Modal,
  Pressable,
  type StyleProp,
  StyleSheet,
  useAnimatedValue,
  View,
  type ViewStyle,
} from 'react-native'
import { VXButton } from './VXButton'
import { kAhei } from './VXStyleSheet'

interface VXBottomPopBoxProps {
  visible: boolean
  /** The sheet's height, in device units. */
  fixHei: number
  contentStyles?: StyleProp<ViewStyle>
  /** Asked for by a tap beside the sheet. */
  autoHideCb?: (visible: false) => void
  /** Asked for by the close button, which shows only when this is given. */
  closeCb?: (visible: false) => void
  children?: ReactNode
}

const SLIDE_MS = 325
/** The layer closes once the sheet has left it. */
const CLOSE_MS = 350
/** The sheet reaches far below the window, so that no gap shows while it moves. */
const BELOW = pxToDp(1600)

/** A sheet that slides up from the foot of the screen. It asks the screen to hide it and never hides itself. */
export function VXBottomPopBox({ visible, fixHei, contentStyles, autoHideCb, closeCb, children }: VXBottomPopBoxProps) {
  const [isLayerShown, setIsLayerShown] = useState(visible)
  const offset = useAnimatedValue(kAhei)
  const opacity = useAnimatedValue(0)

  if (visible && !isLayerShown) setIsLayerShown(true)

  useEffect(() => {
    const closing = visible ? undefined : setTimeout(() => setIsLayerShown(false), CLOSE_MS)
    const run = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, duration: SLIDE_MS, useNativeDriver: true })
    const slide = Animated.parallel([run(offset, visible ? kAhei - fixHei : kAhei), run(opacity, visible ? 1 : 0)])
    slide.start()
    return () => {
      clearTimeout(closing)
      slide.stop()
    }
  }, [visible, fixHei, offset, opacity])

  const askToClose = closeCb ?? autoHideCb
  return (
    <Modal transparent visible={isLayerShown} animationType="slide" onRequestClose={() => askToClose?.(false)}>
      <Animated.View style={[styles.mask, { opacity }]}>
        <Pressable style={styles.fill} accessible={false} onPress={() => autoHideCb?.(false)} />
      </Animated.View>
      <Animated.View
        style={[contentStyles, styles.sheet, { height: fixHei + BELOW, transform: [{ translateY: offset }] }]}
      >
        {children}
        {closeCb && (
          <View style={styles.close}>
            <VXButton
              accessibilityLabel="Close"
              hitExpand={pxToDp(10)}
              iconFont={<IconFont name="close" size={pxToDp(20)} color="#9CA2AA" />}
              onAction={() => closeCb(false)}
            />
          </View>
        )}
      </Animated.View>
    </Modal>
  )
}

const footOf = () => {
  if (!isIOS()) return 20
  return isiPhoneX() ? 30 : 12
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  mask: { position: 'absolute', top: -BELOW, width: '100%', height: 2 * BELOW, backgroundColor: '#00000077' },
  sheet: {
    position: 'absolute',
    top: undefined,
    bottom: undefined,
    marginTop: undefined,
    width: '100%',
    marginBottom: -BELOW,
    paddingHorizontal: pxToDp(16),
    paddingTop: pxToDp(16),
    paddingBottom: pxToDp(footOf()),
    justifyContent: 'flex-start',
    alignItems: 'center',
    backgroundColor: '#FFFFFF',
    ...borderCorner(['TopLeft', 'TopRight'], pxToDp(24)),
  },
  close: { position: 'absolute', top: pxToDp(12), right: pxToDp(12) },
})
