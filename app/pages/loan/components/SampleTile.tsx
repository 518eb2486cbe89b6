/*
 * Draws a square picture with a label bar along its bottom, or with a placeholder icon over it
 * while it is covered. `SampleTile` keeps no loading state: the image events go to the owner,
 * which decides through `isCovered` when the cover goes. The bar is a button only if it has a
 * press handler, and the tile gives it none.
 */
import { Box, palette, px, Text, type Theme, useTheme } from 'design-kit'
import ImageIcon from 'lucide-react-native/icons/image'
import {
  Image,
  type ImageProps,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'

export type RadiusToken = keyof Theme['borderRadii']

interface TileLabelProps {
  text: string
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  onPress?: () => void
}

/** The dark bar along the bottom of a tile, which clips it. */
export function TileLabel({ text, style, textStyle, onPress }: TileLabelProps) {
  // Without a handler the bar is a plain `View`, so a press on it is left to whatever pressable
  // wraps the tile.
  const Bar = onPress ? Pressable : View
  return (
    <Bar {...(onPress && { role: 'button' as const, onPress })} style={[styles.bar, style]}>
      <Text color="iconWhite" style={[styles.label, textStyle]}>
        {text}
      </Text>
    </Bar>
  )
}

export interface SampleTileProps {
  url?: string
  /** The user's own photo, not a sample. */
  isReal?: boolean
  /** In design units. */
  size: number
  /**
   * An empty text counts as none: the label is then 'Retake' for the user's own photo and 'Sample'
   * otherwise.
   */
  labelText?: string
  labelContainerStyle?: StyleProp<ViewStyle>
  labelTextStyle?: StyleProp<TextStyle>
  borderRadius?: RadiusToken
  marginLeft?: keyof Theme['spacing']
}

/** The owner hears how the picture loads, and says for how long it is covered. */
type Loading = Pick<ImageProps, 'onLoadStart' | 'onLoad' | 'onLoadEnd'> & { isCovered: boolean }

/** A square picture with a label. Who wants it pressed wraps it. */
export function SampleTile({
  url,
  isReal,
  size,
  labelText,
  labelContainerStyle,
  labelTextStyle,
  borderRadius = 'borderRadiusX6',
  marginLeft = 'spacingX4',
  isCovered,
  ...listeners
}: SampleTileProps & Loading) {
  const isDark = useTheme().theme === 'dark'
  // The image stays mounted under the cover, because it has to load and send its events while it
  // is hidden. If the cover took its place, the load that the owner waits for would not start. The
  // clipping gives the picture and the bar the tile's rounded corners.
  return (
    <Box width={px(size)} height={px(size)} borderRadius={borderRadius} marginLeft={marginLeft} overflow="hidden">
      <Image
        source={url ? { uri: url } : undefined}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
        {...listeners}
      />
      {isCovered ? (
        <View style={[styles.cover, { backgroundColor: isDark ? '#121212' : palette.mist }]}>
          <ImageIcon size={px(40)} strokeWidth={1.25} color={isDark ? palette.mist : '#9F9FA2'} />
        </View>
      ) : (
        <TileLabel
          text={labelText || (isReal ? 'Retake' : 'Sample')}
          style={labelContainerStyle}
          textStyle={labelTextStyle}
        />
      )}
    </Box>
  )
}

/**
 * The image is positioned absolutely and takes no room in the layout, so `flex: 1` lets the cover
 * fill the whole tile.
 */
const styles = StyleSheet.create({
  cover: { flex: 1, alignItems: 'center', justifyContent: 'center' },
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
