/*
 * Fills a square with a picture, and lays either a cover with an icon or a label over it. The
 * image's own load events switch between the two through `isLoading`, so the label only appears
 * when no load is under way.
 */
import { Box, palette, px, type Theme, useTheme } from 'design-kit'
import ImageIcon from 'lucide-react-native/icons/image'
import { useState } from 'react'
import { Image, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { type RadiusToken, TileLabel } from './tiles'

interface SamplePhotoTileProps {
  /**
   * Without an address the image gets no source, and the tile shows just its label.
   */
  url?: string
  /** The user's own photo, not a sample. */
  isReal?: boolean
  /** In design units. */
  size: number
  /**
   * An empty text counts as none: the label is then "Retake" for the user's own photo and "Sample"
   * otherwise.
   */
  labelText?: string
  labelContainerStyle?: StyleProp<ViewStyle>
  labelTextStyle?: StyleProp<TextStyle>
  borderRadius?: RadiusToken
  marginLeft?: keyof Theme['spacing']
}

/** A square picture with a label. To make it pressable, wrap it. Stays covered if the picture fails to load. */
export function SamplePhotoTile({
  url,
  isReal,
  size,
  labelText,
  labelContainerStyle,
  labelTextStyle,
  borderRadius = 'borderRadiusX6',
  marginLeft = 'spacingX4',
}: SamplePhotoTileProps) {
  const isDark = useTheme().theme === 'dark'
  // Starts as false, so that a tile without a picture shows its label at once. When a load begins,
  // the cover returns until it completes.
  const [isLoading, setIsLoading] = useState(false)
  return (
    <Box width={px(size)} height={px(size)} borderRadius={borderRadius} marginLeft={marginLeft} overflow="hidden">
      <Image
        source={url ? { uri: url } : undefined}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
        onLoadStart={() => setIsLoading(true)}
        onLoad={() => setIsLoading(false)}
      />
      {isLoading ? (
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
 * The image is positioned absolutely and takes no space, so `flex: 1` lets the cover fill the
 * whole square. It is drawn on top because it comes after the image.
 */
const styles = StyleSheet.create({ cover: { flex: 1, alignItems: 'center', justifyContent: 'center' } })
