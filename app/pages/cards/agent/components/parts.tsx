/*
 * Supplies the store's shared building blocks: text styles, a press target, pictures, label rows
 * and status labels. The larger parts are built from the smaller ones, so a change to Hint or Tap
 * reaches the rows, chips and cards that use them. Tap calls its handler without the press event,
 * so a handler with optional parameters does not receive it by accident. Nothing here holds state.
 */
import { CachedImageView } from 'app/components'
import { Box, type ColorToken, Flex, Glyph, px, Text, type TextProps } from 'design-kit'
import type { ReactNode } from 'react'
import { type ImageStyle, type StyleProp, TouchableOpacity, type TouchableOpacityProps } from 'react-native'
import { pictureOf } from '../constants'
import type { StatusLook } from '../statuses'

/**
 * In these three the props come after the defaults, so a caller can change the variant or colour,
 * as the commission banner does with its amount.
 */
export const Title = (props: TextProps) => <Text variant="fontT3_M" color="colorTextMain" {...props} />
export const Body = (props: TextProps) => <Text variant="fontT3" color="colorTextMain" {...props} />
export const Hint = (props: TextProps) => <Text variant="fontT2" color="colorTextNormal" {...props} />

/** A row that can be pressed. */
export const Tap = ({ style, onPress, ...props }: TouchableOpacityProps & { onPress: () => void }) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.6}
    onPress={() => onPress()}
    style={[{ flexDirection: 'row', alignItems: 'center', gap: px(4) }, style]}
    {...props}
  />
)

/** A picture from the store's folder, or from `uri`. Sizes are design units. Without a width it fills its column. */
export function StorePicture(props: {
  name?: string
  uri?: string
  /**
   * Leaving it out, or passing 0, gives the full width of the parent.
   */
  width?: number
  /**
   * Required, since it fixes the box into which the picture is fitted without cropping.
   */
  height: number
  style?: StyleProp<ImageStyle>
}) {
  // The default applies when uri is undefined, so a caller may pass an optional uri together with
  // a name to fall back on. DefaultEmptyView does this.
  const { name = '', uri = pictureOf(name), width, height, style } = props
  return (
    <CachedImageView
      source={{ uri }}
      resizeMode="contain"
      style={[{ width: width ? px(width) : '100%', height: px(height) }, style]}
    />
  )
}

/** A label on the left, and a text or any element on the right. */
export const Row = ({ label, children }: { label: ReactNode; children: ReactNode }) => (
  <Flex justifyContent="space-between" gap="spacingX6">
    {typeof label === 'string' ? <Body color="colorTextNormal">{label}</Body> : label}
    <Flex flexShrink={1} gap="spacingX2">
      {typeof children === 'string' ? (
        <Body textAlign="right" flexShrink={1}>
          {children}
        </Body>
      ) : (
        children
      )}
    </Flex>
  </Flex>
)

/**
 * The label has to be a string because it also names the button for screen readers. Copying itself
 * is left to onCopy. The value gets its own Body here, as Row wraps only children that are a plain
 * string.
 */
export const CopyRow = ({ label, value, onCopy }: { label: string; value: string; onCopy: () => void }) => (
  <Row label={label}>
    <Body textAlign="right" flexShrink={1}>
      {value}
    </Body>
    <Tap accessibilityLabel={`Copy ${label}`} hitSlop={12} onPress={onCopy}>
      <StorePicture name="copy" width={16} height={16} />
    </Tap>
  </Row>
)

/**
 * One colour serves both icon and text. Aligning to the top keeps the icon beside the first line
 * when the text wraps.
 */
export const Warning = ({ children, color = 'colorTextNormal' }: { children: ReactNode; color?: ColorToken }) => (
  <Flex alignItems="flex-start" gap="spacingX2">
    <Glyph name="waringCircle" size={14} color={color} />
    <Hint color={color} flexShrink={1}>
      {children}
    </Hint>
  </Flex>
)

/**
 * The colour fills the background and the text stays white, so a light colour would make it
 * unreadable.
 */
export const BonusPill = ({ text, color = 'colorSuccess' }: { text: string; color?: ColorToken }) => (
  <Box backgroundColor={color} borderRadius="borderRadiusX4" paddingHorizontal="spacingX3" paddingVertical="spacingX1">
    <Text variant="fontT1_M" color="whiteFont">
      {text}
    </Text>
  </Box>
)

/**
 * Both colours come from the look and go through style, which takes plain colour values instead of
 * the kit's tokens.
 */
export const StatusChip = ({ look }: { look: StatusLook }) => (
  <Box
    borderRadius="borderRadiusX2"
    paddingHorizontal="spacingX3"
    paddingVertical="spacingX1"
    style={{ backgroundColor: look.background }}
  >
    <Hint style={{ color: look.color }}>{look.name}</Hint>
  </Box>
)

/** The top of an order's detail. */
export const StatusHead = ({ look }: { look: StatusLook }) => (
  <Box gap="spacingX4" paddingVertical="spacingX2">
    <Flex gap="spacingX4">
      <StorePicture uri={look.picture} width={32} height={32} />
      <Title color="colorPrimary" fontSize={px(20)}>
        {look.name}
      </Title>
    </Flex>
    {!!look.description && <Hint>{look.description}</Hint>}
  </Box>
)

/**
 * Width and height must stay equal, with a radius of at least half of them, or the shape is no
 * longer a circle.
 */
export const NairaCircle = () => (
  <Box
    width={px(18)}
    height={px(18)}
    borderRadius="borderRadiusX5"
    backgroundColor="colorSuccess"
    alignItems="center"
    justifyContent="center"
  >
    <Hint color="whiteFont" fontFamily="KovaloNum-Regular">
      ₦
    </Hint>
  </Box>
)
