/*
 * Provides the dark boxes in which premium pages lay out their content, and a wrapper that fades
 * its children in. The boxes hold no state and share one style sheet, so a change to `box`,
 * `title` or `inset` reaches both the titled sections and the rules.
 */
import { AdaptStyleSheet, mediumFont, regularFont } from 'app/utils'
import { px, Text } from 'design-kit'
import { type ReactNode, useEffect } from 'react'
import { Animated, type StyleProp, useAnimatedValue, View, type ViewStyle } from 'react-native'
import { COLORS } from '../constants'

interface BoxProps {
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A section of the home with the heading "Title | note". Its content has no padding at the sides. */
export const SectionBox = ({ title, note, style, children }: BoxProps & { title: string; note?: string }) => (
  <View style={[styles.box, style]}>
    <Text accessibilityRole="header" style={[styles.title, styles.inset]}>
      {title} |{!!note && <Text style={styles.note}> {note}</Text>}
    </Text>
    {children}
  </View>
)

/** The main card of a benefit's page. */
export const BenefitCard = ({ style, children }: BoxProps) => <View style={[styles.card, style]}>{children}</View>

/**
 * Without rules the box still shows its heading, above an empty text.
 */
export const RulesBox = ({ rules }: { rules?: string }) => (
  <View style={styles.box}>
    <Text accessibilityRole="header" style={[styles.title, styles.inset]}>
      Rules
    </Text>
    <Text style={[styles.rules, styles.inset]}>{rules}</Text>
  </View>
)

/** Fades in once, on mount. */
export function FadeIn({ style, children }: BoxProps) {
  const opacity = useAnimatedValue(0)
  // The empty dependency list keeps a new render from restarting the fade, and the cleanup stops
  // it if the view goes away within the 500 ms.
  useEffect(() => {
    const fading = Animated.timing(opacity, { toValue: 1, duration: 500, useNativeDriver: true })
    fading.start()
    return () => fading.stop()
  }, [])
  // The animated opacity comes last, so an opacity in the caller's `style` has no effect.
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>
}

/**
 * `card` hides its overflow so that a picture at its edge is cut to the rounded corners.
 */
const styles = AdaptStyleSheet.create({
  box: { marginTop: 16, paddingVertical: 12, borderRadius: px(12), backgroundColor: COLORS.box },
  inset: { marginHorizontal: 16 },
  title: mediumFont(16, COLORS.white),
  note: regularFont(12, COLORS.muted),
  rules: { ...regularFont(12, COLORS.grey), marginTop: 8, lineHeight: 18 },
  card: {
    borderRadius: px(12),
    borderWidth: 1,
    borderColor: COLORS.border,
    backgroundColor: COLORS.box,
    overflow: 'hidden',
  },
})
