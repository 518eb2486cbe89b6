import { Overlay } from 'design-kit'
import { type ReactNode, useEffect } from 'react'
import { Animated, type StyleProp, StyleSheet, useAnimatedValue, type ViewStyle } from 'react-native'

interface Props {
  children?: ReactNode
  /** The phone's back button. */
  onBack: () => void
  style?: StyleProp<ViewStyle>
}

/** Centres its content on a dark background. Fades in, but disappears at once, so that the next window can follow. */
export function FadingOverlay({ children, onBack, style }: Props) {
  const opacity = useAnimatedValue(0)
  useEffect(() => {
    const fadeIn = Animated.timing(opacity, { toValue: 1, duration: 200, useNativeDriver: true })
    fadeIn.start()
    return () => fadeIn.stop()
  }, [])
  return (
    <Overlay statusBarTranslucent onBack={onBack}>
      <Animated.View style={[styles.veil, style, { opacity }]}>{children}</Animated.View>
    </Overlay>
  )
}

const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
})
