import { useSight } from 'app/bridge/sight'
import { CloseButton, deviceHeight, px, Text, useTheme } from 'design-kit'
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react'
import { Animated, BackHandler, Pressable, StyleSheet, useAnimatedValue, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

type BottomSheetProps = {
  visible: boolean
  title?: string
  /** The background or the close mark was tapped, or the phone's back button. */
  onClose: () => void
  children?: ReactNode
}

/**
 * Wraps the page behind a `BottomSheet`. While the sheet is open, screen readers skip the page: iOS does that by itself,
 * Android needs this.
 */
export const Beneath = ({ isCovered, children }: { isCovered?: boolean; children: ReactNode }) => (
  <View importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'} style={styles.fill}>
    {children}
  </View>
)

const DURATION = 250

/**
 * A small sheet over a dimmed background. It is not a window, but covers its parent: render it last in the outermost
 * view of the screen, after a `Beneath` with the rest. It closes without an animation.
 */
export function BottomSheet({ visible, title, onClose, children }: BottomSheetProps) {
  const { colors } = useTheme()
  const { bottom } = useSafeAreaInsets()
  const offset = useAnimatedValue(deviceHeight)
  const opacity = useAnimatedValue(0)
  const screen = useSight()
  const close = useEffectEvent(onClose)
  /** A moving sheet ignores touches: a double tap on its opener would hit the background, or a passing button. */
  const isMoving = useRef(true)
  useEffect(() => {
    if (!visible) return
    isMoving.current = true
    opacity.setValue(0)
    offset.setValue(deviceHeight)
    const to = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, duration: DURATION, useNativeDriver: true })
    const opening = Animated.parallel([to(opacity, 1), to(offset, 0)])
    opening.start(() => {
      isMoving.current = false
    })
    const backButton = BackHandler.addEventListener('hardwareBackPress', () => {
      if (!screen.isInFront()) return false
      close()
      return true
    })
    return () => {
      opening.stop()
      backButton.remove()
    }
  }, [visible])
  if (!visible) return null

  return (
    <Animated.View
      accessibilityViewIsModal
      onStartShouldSetResponderCapture={() => isMoving.current}
      style={[StyleSheet.absoluteFill, styles.background, { opacity }]}
    >
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => isMoving.current || onClose()}
        style={StyleSheet.absoluteFill}
        testID="sheet-background"
      />
      <Animated.View
        style={[
          styles.sheet,
          { backgroundColor: colors.white, paddingBottom: bottom, transform: [{ translateY: offset }] },
        ]}
      >
        <View style={styles.content}>
          {!!title && (
            <View style={styles.header}>
              <Text accessibilityRole="header" color="colorTextMain" textAlign="center" style={styles.title}>
                {title}
              </Text>
            </View>
          )}
          {children}
        </View>
        <CloseButton onPress={onClose} style={styles.close} />
      </Animated.View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  background: { justifyContent: 'flex-end', backgroundColor: 'rgba(0,0,0,0.5)' },
  sheet: { width: '100%', borderTopLeftRadius: px(24), borderTopRightRadius: px(24) },
  content: { paddingHorizontal: px(16) },
  header: { height: px(60), justifyContent: 'center', paddingHorizontal: px(28) },
  title: { fontSize: px(18), fontWeight: '500' },
  close: { position: 'absolute', top: 0, right: 0, paddingVertical: px(20), paddingHorizontal: px(16) },
})
