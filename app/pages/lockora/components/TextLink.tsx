/*
 * Renders a short text and a right arrow as one pressable link.
 */
import { type ColorToken, IconFont, px, Text, useTheme } from 'design-kit'
import { StyleSheet, TouchableOpacity } from 'react-native'

interface TextLinkProps {
  text: string
  /**
   * A theme token, not a raw color: the text takes it as it is, while the arrow's color is looked
   * up under it in the theme.
   */
  color?: ColorToken
  onPress: () => void
}

/** A small text with an arrow. */
export function TextLink({ text, color = 'colorPrimary', onPress }: TextLinkProps) {
  const { colors } = useTheme()
  return (
    <TouchableOpacity accessibilityRole="link" hitSlop={10} onPress={onPress} style={styles.link}>
      <Text variant="fontT2" color={color}>
        {text}
      </Text>
      <IconFont name="right" size={px(12)} color={colors[color]} />
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({ link: { flexDirection: 'row', alignItems: 'center', gap: px(2) } })
