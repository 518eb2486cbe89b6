/*
 * Holds two small buttons that the earnings screens share: one opens the web page for sharing, the
 * other is a row with an arrow at its end. Both wrap VXButton with fixed press settings, so
 * callers choose the content and the action but not the feel of the press.
 */
import { pageToWebView } from 'app/bridge/links'
import { VXButton } from 'app/components'
import { type ColorToken, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/**
 * The colour goes straight to the icon, so it must be a colour value and not the name of a theme
 * colour.
 */
export const ShareButton = ({ color }: { color: string }) => (
  <VXButton
    accessibilityLabel="Share"
    pressedAlpha={0.9}
    waitInterval={800}
    hitExpand={8}
    style={{ marginRight: px(16) }}
    onAction={() => pageToWebView('/tillora/core/share-my-earnings')}
  >
    <IconFont name="share" size={px(20)} color={color} />
  </VXButton>
)

interface LinkRowProps {
  children?: ReactNode
  /** A text before the arrow. */
  hint?: string
  /** The colour of the hint and the arrow. */
  ink?: ColorToken
  /**
   * The name of an IconFont icon, for a row that needs something other than the arrow.
   */
  glyph?: string
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  onPress: () => void
}

/** A row that opens something, with an arrow at its end. */
export function LinkRow({
  children,
  hint,
  ink = 'colorTextAssist',
  glyph = 'right',
  onPress,
  ...button
}: LinkRowProps) {
  // The remaining props, disabled and style, are spread before the fixed ones, so the fixed ones
  // win. A row with a hint gets a wider touch margin, 12 instead of 4.
  const { colors } = useTheme()
  return (
    <VXButton {...button} pressedAlpha={0.6} hitExpand={hint ? 12 : 4} waitInterval={800} onAction={onPress}>
      <Flex>
        {children}
        {!!hint && (
          <Text variant="fontT2" color={ink}>
            {hint}
          </Text>
        )}
        <IconFont name={glyph} size={px(16)} color={colors[ink]} />
      </Flex>
    </VXButton>
  )
}
