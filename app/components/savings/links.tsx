/*
 * Two pressable links for savings pages, a small text link with a trailing arrow and a green strip
 * for the top edge of a card. Neither holds state or decides where a press leads: both hand it
 * straight to the caller's `onPress` and share the props and the style sheet below.
 */
import { type ColorToken, Glyph, px, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native'

interface LinkProps {
  onPress: () => void
  /**
   * Wins over the link's own layout in `ArrowLink`, as it comes later in the style array. In
   * `SecurityStrip` the background colour comes after it, so a `backgroundColor` given here has no
   * effect there.
   */
  style?: StyleProp<ViewStyle>
}

interface ArrowLinkProps extends LinkProps {
  text: string
  color?: ColorToken
  /** Before the text. */
  children?: ReactNode
}

/** A small text with an arrow behind it. */
export const ArrowLink = ({ text, color = 'colorPrimary', onPress, style, children }: ArrowLinkProps) => (
  <TouchableOpacity accessibilityRole="link" hitSlop={10} onPress={onPress} style={[styles.link, style]}>
    {children}
    <Text variant="fontT2" color={color} flexShrink={1}>
      {text}
    </Text>
    <Glyph name="right" size={12} color={color} />
  </TouchableOpacity>
)

/** "Security Guaranteed", across the top of a card. */
export function SecurityStrip({ onPress, style }: LinkProps) {
  const { colors } = useTheme()
  return (
    <TouchableOpacity
      accessibilityRole="link"
      activeOpacity={0.8}
      onPress={onPress}
      style={[styles.strip, style, { backgroundColor: colors.colorSuccessBackground }]}
    >
      <Glyph name="Security" size={16} color="colorSuccess" />
      <Text variant="fontT2" color="colorSuccess" lineHeight={px(16)} marginHorizontal="spacingX2">
        Security Guaranteed
      </Text>
      <Glyph name="right" size={14} color="colorSuccess" />
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: px(2) },
  strip: {
    height: px(32),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: px(12),
    borderTopRightRadius: px(12),
  },
})
