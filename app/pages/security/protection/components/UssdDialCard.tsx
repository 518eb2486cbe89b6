/*
 * Draws a card that shows a USSD code over a picture and calls `onPress` when any part of it is
 * pressed; dialling is left to the caller.
 */
import { numberFont } from 'app/utils'
import { Box, Flex, px, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

type UssdDialCardProps = {
  title: string
  ussd: string
  /** A picture that fills the card. */
  itemBg: ReactNode
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

export const UssdDialCard = ({ title, ussd, itemBg, onPress, style }: UssdDialCardProps) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={[styles.card, style]}>
    <Box style={StyleSheet.absoluteFill}>{itemBg}</Box>
    <Flex gap="spacingX4">
      <Text variant="fontT3" color="iconWhite" flex={1}>
        {title}
      </Text>
      <Box backgroundColor="colorSuccess" style={styles.tag}>
        <Text variant="fontT1" color="iconWhite">
          Quickly Dial
        </Text>
      </Box>
    </Flex>
    <Text color="iconWhite" marginTop="spacingX4" style={numberFont(px(28))}>
      {ussd}
    </Text>
  </Pressable>
)

/**
 * `overflow: 'hidden'` cuts the picture to the rounded corners. The card has no right padding, so
 * the tag touches the right edge, which is why only its left corners are rounded.
 */
const styles = StyleSheet.create({
  card: {
    marginBottom: px(12),
    paddingVertical: px(12),
    paddingLeft: px(16),
    borderRadius: px(12),
    overflow: 'hidden',
  },
  tag: {
    paddingVertical: px(3),
    paddingHorizontal: px(8),
    borderTopLeftRadius: px(10),
    borderBottomLeftRadius: px(10),
  },
})
