/*
 * Draws a bottom sheet of choices over a dimmed page. One animated value, `shown`, runs from 0 to
 * 1 at each opening and drives both the dimming and the slide. The host owns `visible`: a choice,
 * Cancel, the area above the sheet and the back action all end in `onClose`, and the host must
 * then set `visible` to false.
 */
import { Card } from 'app/components'
import { deviceHeight, Overlay, px, Separator, Text, useTheme } from 'design-kit'
import { Fragment, useEffect } from 'react'
import { Animated, Pressable, StyleSheet, TouchableOpacity, useAnimatedValue } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

interface PhotoPickerSheetProps {
  visible: boolean
  /** The labels of the choices. */
  array: string[]
  /**
   * Adds the fixed heading and, with it, a line above the first choice.
   */
  showTitle?: boolean
  /** Gets the choice's place, from 1. `onClose` follows. */
  onPicked: (position: number) => void
  onClose: () => void
}

/** A few choices that slide up. It is gone at once when it closes, so that a page of the host can follow. */
export function PhotoPickerSheet({ visible, array, showTitle, onPicked, onClose }: PhotoPickerSheetProps) {
  const { bottom } = useSafeAreaInsets()
  const shown = useAnimatedValue(0)
  // The host may keep this component mounted while it is closed, so `shown` still holds its last
  // value. Without the reset to 0 a second opening would appear already slid in. The cleanup stops
  // an animation that is still running when the sheet closes or unmounts.
  useEffect(() => {
    if (!visible) return
    shown.setValue(0)
    const opening = Animated.timing(shown, { toValue: 1, duration: 260, useNativeDriver: true })
    opening.start()
    return () => opening.stop()
  }, [visible])
  // This return has to stay below the hooks, since React needs the same hooks in the same order at
  // every render.
  if (!visible) return null

  // Maps the progress to a range of its own. Halfway, `from(0, 0.5)` gives an opacity of 0.25, and
  // `from(800, 0)` would give an offset of 400.
  const from = (closed: number, open: number) => shown.interpolate({ inputRange: [0, 1], outputRange: [closed, open] })
  const pick = (position: number) => {
    // The choice is reported before the close, so the host still has the sheet marked as open when
    // it handles the position. Index 0 is reported as 1.
    onPicked(position)
    onClose()
  }
  // The transparent pressable comes after the dimming layer and fills the room above the sheet, so
  // a tap there closes it. The labels serve as keys and must differ from one another.
  return (
    <Overlay statusBarTranslucent onBack={onClose}>
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: '#000000', opacity: from(0, 0.5) }]} />
      <Pressable accessibilityRole="button" accessibilityLabel="Close" onPress={onClose} style={{ flex: 1 }} />
      <Animated.View
        style={[styles.sheet, { marginBottom: bottom, transform: [{ translateY: from(deviceHeight, 0) }] }]}
      >
        <Card padding="spacingNull">
          {showTitle && (
            <Text variant="fontT3" color="colorTextAssist" textAlign="center" padding="spacingX7">
              Create a New Target
            </Text>
          )}
          {array.map((label, index) => (
            <Fragment key={label}>
              {(showTitle || index > 0) && <Separator thin />}
              <Choice label={label} onPress={() => pick(index + 1)} />
            </Fragment>
          ))}
        </Card>
        <Card padding="spacingNull">
          <Choice label="Cancel" onPress={onClose} />
        </Card>
      </Animated.View>
    </Overlay>
  )
}

/**
 * Cancel uses this row too, but with `onClose` directly, so no position is reported for it.
 */
function Choice({ label, onPress }: { label: string; onPress: () => void }) {
  const { theme } = useTheme()
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.choice}>
      <Text variant="fontT4" style={{ color: theme === 'dark' ? '#6F9BFF' : '#2362FF' }}>
        {label}
      </Text>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  sheet: { gap: px(8), padding: px(8) },
  choice: { height: px(56), alignItems: 'center', justifyContent: 'center' },
})
