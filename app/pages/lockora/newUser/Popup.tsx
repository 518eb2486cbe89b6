/*
 * Slides a card with a title, content and buttons over its parent and keeps it mounted until it
 * has slid out again. The parent owns `visible`, while `isShown` follows it: at once on opening,
 * and only after the exit animation on closing. One effect runs both directions on the same two
 * animated values.
 */
import { ButtonPair, type ButtonPairProps } from 'app/components/savings'
import { Box, CloseButton, deviceHeight, px, Text, useTheme } from 'design-kit'
import { type ReactNode, useEffect, useState } from 'react'
import { Animated, StyleSheet, useAnimatedValue } from 'react-native'

interface PopupProps extends ButtonPairProps {
  visible: boolean
  title?: string
  /**
   * Called by the corner button alone. The card stays until the parent sets `visible` to false.
   */
  onClose: () => void
  children?: ReactNode
}

/** A card that springs up over its parent. It is no window of its own, so the back button still reaches the page. */
export function Popup({ visible, title, onClose, children, ...buttons }: PopupProps) {
  const { colors } = useTheme()
  // Starts clear, with the card one screen height down. The exit returns both values there, so the
  // next opening begins from the same place.
  const opacity = useAnimatedValue(0)
  const offset = useAnimatedValue(deviceHeight)
  const [isShown, setIsShown] = useState(false)
  // Setting state while rendering makes React render again at once, before anything is drawn. The
  // `!isShown` test ends the loop.
  if (visible && !isShown) setIsShown(true)

  // Opening fades in over 180 ms while the card springs up. Closing takes 150 ms for both.
  useEffect(() => {
    if (!isShown) return
    const move = Animated.parallel([
      Animated.timing(opacity, { toValue: visible ? 1 : 0, duration: visible ? 180 : 150, useNativeDriver: true }),
      visible
        ? Animated.spring(offset, { toValue: 0, tension: 120, friction: 12, useNativeDriver: true })
        : Animated.timing(offset, { toValue: deviceHeight, duration: 150, useNativeDriver: true }),
    ])
    // An animation that was stopped reports `finished` as false. Without that test, reopening
    // during the exit would remove the card that is coming back.
    move.start(({ finished }) => finished && !visible && setIsShown(false))
    return () => move.stop()
  }, [visible, isShown])
  // Must stay below the hooks, which have to run in the same order on every render.
  if (!isShown) return null

  return (
    <Box
      accessibilityViewIsModal
      justifyContent="center"
      paddingHorizontal="spacingX12"
      style={StyleSheet.absoluteFill}
    >
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: colors.colorMask, opacity }]} />
      <Animated.View style={[styles.card, { backgroundColor: colors.white, transform: [{ translateY: offset }] }]}>
        {!!title && (
          <Text accessibilityRole="header" variant="fontT4_M" color="colorTextMain" style={styles.title}>
            {title}
          </Text>
        )}
        {children}
        <ButtonPair {...buttons} />
        <CloseButton onPress={onClose} style={styles.close} />
      </Animated.View>
    </Box>
  )
}

const styles = StyleSheet.create({
  card: { borderRadius: px(16), padding: px(16), paddingTop: px(24) },
  title: { textAlign: 'center', marginHorizontal: px(24), marginBottom: px(12) },
  close: { position: 'absolute', top: 0, right: 0, padding: px(12) },
})
