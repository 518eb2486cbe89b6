/*
 * Draws a short text with an arrow icon after it, as one pressable link; the caller decides in
 * `onPress` where it leads.
 */
import { type ColorToken, IconRight, px, Text, useTheme } from 'design-kit'
import { StyleSheet, TouchableOpacity } from 'react-native'

interface ArrowLinkProps {
  text: string
  /**
   * A token, not a raw colour: the text takes it directly, while the icon needs the value looked
   * up in the theme's `colors`.
   */
  color?: ColorToken
  onPress: () => void
}

export function ArrowLink({ text, color = 'colorTextNormal', onPress }: ArrowLinkProps) {
  const { colors } = useTheme()
  return (
    <TouchableOpacity accessibilityRole="link" hitSlop={12} onPress={onPress} style={styles.link}>
      <Text variant="fontT2" color={color} flexShrink={1}>
        {text}
      </Text>
      <IconRight size={px(14)} color={colors[color]} />
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({ link: { flexDirection: 'row', alignItems: 'center', gap: px(2) } })
