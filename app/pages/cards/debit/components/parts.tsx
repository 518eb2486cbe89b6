import { Card } from 'app/components'
import { isFastClick } from 'app/utils'
import { Box, type BoxProps, Button, Flex, IconFont, palette, px, Text, type TextProps } from 'design-kit'
import type { ReactNode } from 'react'
import { Image, type ImageStyle, TouchableOpacity, type TouchableOpacityProps } from 'react-native'
import { cardPicture } from '../constants'

/** The parts of the card home's blocks. */

export const InsetCard = (props: BoxProps) => (
  <Card marginHorizontal="spacingX8" marginTop="spacingX6" padding="spacingX6" {...props} />
)

/** For a press that opens something: ignores a second tap right after the first one. */
export const Tap = ({ onPress, ...props }: Omit<TouchableOpacityProps, 'onPress'> & { onPress?: () => void }) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.6}
    hitSlop={8}
    {...props}
    onPress={() => isFastClick() || onPress?.()}
  />
)

interface ArrowLinkProps {
  /** A text, or an element with its own style. */
  children: ReactNode
  isPrimary?: boolean
  onPress?: () => void
}

export const ArrowLink = ({ children, isPrimary, onPress }: ArrowLinkProps) => (
  <Tap onPress={onPress} style={{ flexDirection: 'row', alignItems: 'center', gap: px(2) }}>
    <Text variant="fontT2" color={isPrimary ? 'colorPrimary' : 'colorTextNormal'}>
      {children}
    </Text>
    <IconFont name="right" size={px(12)} color={isPrimary ? palette.purple : palette.grey} />
  </Tap>
)

/** A picture of the static-file host; its size is in design units. */
export function StaticPicture(props: { uri?: string; width: number; height?: number; style?: ImageStyle }) {
  const { uri, width, height = width, style } = props
  return <Image source={{ uri }} resizeMode="contain" style={[{ width: px(width), height: px(height) }, style]} />
}

export const Title = (props: TextProps) => <Text variant="fontT3_M" color="colorTextMain" {...props} />
export const Note = (props: TextProps) => <Text variant="fontT2" color="colorTextNormal" {...props} />

export const Mark = ({ text, color = 'colorPrimary' }: { text: string; color?: 'colorPrimary' | 'colorError' }) => (
  <Box borderWidth={1} borderColor={color} borderRadius="borderRadiusX2" paddingHorizontal="spacingX2" flexShrink={1}>
    <Text variant="fontT1" color={color} numberOfLines={1}>
      {text}
    </Text>
  </Box>
)

export const Divider = ({ height = 12 }: { height?: number }) => (
  <Box width={1} height={px(height)} backgroundColor="colorSeparateLineDark" marginHorizontal="spacingX4" />
)

export const LicenceStrip = () => (
  <StaticPicture
    uri={cardPicture('licence')}
    width={328}
    height={20}
    style={{ alignSelf: 'center', marginTop: px(20) }}
  />
)

/** Replaces a block that could not load, on a page that works without it. */
export const RetryRow = ({ text, onRetry }: { text: string; onRetry: () => unknown }) => (
  <Flex justifyContent="center" gap="spacingX4" paddingVertical="spacingX4">
    <Note flexShrink={1}>{text}</Note>
    <Button type="text" title="Retry" onPress={() => void onRetry()} />
  </Flex>
)
