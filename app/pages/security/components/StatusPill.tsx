/*
 * Draws a small rounded label with an optional icon before the text. One colour token serves both:
 * the text takes its name directly, while the icon needs the value looked up in the theme.
 */
import { type ColorToken, Flex, type GlyphName, IconFont, px, Text, useTheme } from 'design-kit'

export type PillLook = { color: ColorToken; ground: ColorToken }
type StatusPillProps = PillLook & { text: string; glyph?: GlyphName; glyphSize?: number }

/** Shows a status. */
export function StatusPill({ text, color, ground, glyph, glyphSize = 12 }: StatusPillProps) {
  const { colors } = useTheme()
  return (
    <Flex
      height={px(20)}
      gap="spacingX1"
      paddingHorizontal="spacingX4"
      borderRadius="borderRadiusX5"
      backgroundColor={ground}
    >
      {glyph && <IconFont name={glyph} size={px(glyphSize)} color={colors[color]} />}
      <Text variant="fontT1" color={color}>
        {text}
      </Text>
    </Flex>
  )
}
