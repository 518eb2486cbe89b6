/*
 * Draws the square tiles of an upload form: a spinner, an empty slot with a plus sign, and an
 * uploaded file as a photo or a PDF icon. They share one square base, whose side and corner radius
 * come from the caller, so tiles given the same values match. The file tile draws its children
 * over the picture; the label bar and the remove mark position themselves absolutely, so they fit
 * there. No state is kept here: presses go out through the callbacks.
 */
import { AnimatedIconLoading } from 'app/components'
import { Box, type BoxProps, IconFont, isIOS, palette, px, Text, type Theme, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { Image, Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import Svg, { Path } from 'react-native-svg'

export type RadiusToken = keyof Theme['borderRadii']

interface Look {
  /** In design units. */
  size: number
  borderRadius: RadiusToken
}

/**
 * The caller's properties are spread last, so they override the defaults, such as the grey
 * background. Hidden overflow cuts a photo or a bar at the rounded corners.
 */
const Square = ({ size, ...box }: Look & BoxProps & { children?: ReactNode }) => (
  <Box
    width={px(size)}
    height={px(size)}
    alignItems="center"
    justifyContent="center"
    overflow="hidden"
    backgroundColor="colorBackgroundGray"
    {...box}
  />
)

export function SpinnerTile(look: Look) {
  const { colors } = useTheme()
  return (
    <Square {...look}>
      <AnimatedIconLoading size={px(40)} color={colors.colorPrimary} />
    </Square>
  )
}

/**
 * The label and the handler go to the Pressable, and the rest of the properties to the square
 * inside it, so the whole slot can be pressed.
 */
export function EmptySlot({ label, onPress, ...look }: Look & { label: string; onPress: () => void }) {
  const { colors } = useTheme()
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={label} onPress={onPress}>
      <Square {...look} borderWidth={px(1)} borderColor="colorSeparateLine" borderStyle={isIOS() ? 'solid' : 'dashed'}>
        <IconFont name="add" size={px(40)} color={colors.colorTextMain} />
      </Square>
    </Pressable>
  )
}

const PdfIcon = () => (
  <Box accessibilityLabel="PDF file" alignItems="center" justifyContent="flex-end">
    <Svg width={px(32)} height={px(40)} viewBox="0 0 32 40">
      <Path d="M4 0h17l11 11v25a4 4 0 0 1-4 4H4a4 4 0 0 1-4-4V4a4 4 0 0 1 4-4z" fill={palette.red} />
      <Path d="M21 0l11 11h-8a3 3 0 0 1-3-3z" fill="#FFB3B3" />
    </Svg>
    <Text color="iconWhite" allowFontScaling={false} style={styles.pdf}>
      PDF
    </Text>
  </Box>
)

/** An uploaded photo; without a `picture`, a PDF. */
export function FileTile({
  picture,
  onPreview,
  children,
  ...look
}: Look & { picture?: string; onPreview: () => void; children: ReactNode }) {
  // The children come after the picture and are therefore drawn above it. An empty `picture`
  // counts as none: the PDF icon then shows, and `onPreview` has no use.
  return (
    <Square {...look}>
      {picture ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Uploaded photo"
          onPress={onPreview}
          style={StyleSheet.absoluteFill}
        >
          <Image source={{ uri: picture }} resizeMode="cover" style={StyleSheet.absoluteFill} />
        </Pressable>
      ) : (
        <PdfIcon />
      )}
      {children}
    </Square>
  )
}

interface TileLabelProps {
  text: string
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  onPress?: () => void
}

/** The dark bar at the bottom of a tile. */
export function TileLabel({ text, style, textStyle, onPress }: TileLabelProps) {
  // Without `onPress` the bar is a plain View, and the spread below adds nothing, so it is not
  // announced as a button.
  const Bar = onPress ? Pressable : View
  return (
    <Bar {...(onPress && { accessibilityRole: 'button' as const, hitSlop: 6, onPress })} style={[styles.bar, style]}>
      <Text color="iconWhite" style={[styles.label, textStyle]}>
        {text}
      </Text>
    </Bar>
  )
}

export function RemoveMark({ onPress }: { onPress: () => void }) {
  const { colors } = useTheme()
  return (
    <IconFont
      name="CloseFill"
      size={px(18)}
      color={colors.colorTextNormal}
      accessibilityLabel="Remove file"
      onPress={onPress}
      style={styles.remove}
    />
  )
}

/**
 * The bar is pinned to three edges, so it is as wide as its tile at any `size`.
 */
const styles = StyleSheet.create({
  pdf: { position: 'absolute', bottom: px(7), fontSize: px(10), lineHeight: px(12), fontWeight: '700' },
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: px(24),
    height: px(24),
    alignItems: 'center',
    justifyContent: 'center',
  },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: px(34),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  label: { fontSize: px(14), lineHeight: px(18) },
})
