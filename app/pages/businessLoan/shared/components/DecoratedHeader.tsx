/*
 * Renders a title over a decorative shape that hangs from the top edge of its container. A given
 * picture wins over the drawn tab, the tab over the theme's picture, and if all of them are ruled
 * out only the title remains. The shape is positioned absolutely and hidden from accessibility, so
 * it neither takes up space nor is read out.
 */
import { palette, Text, useTheme } from 'design-kit'
import { Image, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { BusinessLoanPreUI } from '../landingConstants'

const HEADER_WIDTH = 226
const HEADER_HEIGHT = 28
/**
 * Keeps half a unit from the top and bottom of the 226 by 28 view box, which leaves room for a
 * stroke that is one unit wide. Path and view box must change together.
 */
const TAB = 'M.665.5H225.335L219.5 20.64Q217.5 27.5 210.375 27.5H15.625Q8.5 27.5 6.5 20.64Z'

/** A tab that hangs from a straight edge. */
export function DecoratedHeaderBackground({
  width = HEADER_WIDTH,
  height = HEADER_HEIGHT,
  fillColor = palette.mist,
  strokeColor = 'white',
}) {
  // With `none` the tab is stretched to the given size instead of keeping its proportions: at a
  // width of 339 it is 1.5 times as wide and just as high.
  return (
    <Svg width={width} height={height} viewBox="0 0 226 28" preserveAspectRatio="none" fill="none">
      <Path d={TAB} fill={fillColor} stroke={strokeColor} />
    </Svg>
  )
}

interface DecoratedHeaderProps {
  title: string
  /** Replaces the tab. */
  backgroundImageUrl?: string
  /** Uses the theme's picture if there is neither a tab nor a picture. */
  autoBackgroundByTheme?: boolean
  useSvgBackground?: boolean
  lightModeFillColor?: string
  lightModeStrokeColor?: string
  darkModeFillColor?: string
  darkModeStrokeColor?: string
  backgroundSvgWidth?: number
  containerStyle?: StyleProp<ViewStyle>
  backgroundStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  accessibleLabel?: string
}

/** A card's title, on a tab at its top edge. */
export function DecoratedHeader(props: DecoratedHeaderProps) {
  const { title, backgroundImageUrl, autoBackgroundByTheme = true, useSvgBackground = true } = props
  const { backgroundSvgWidth: width = HEADER_WIDTH, darkModeFillColor = '#121212' } = props
  const isDark = useTheme().theme === 'dark'
  const themePicture = BusinessLoanPreUI.BACKGROUND_IMAGE_URL[isDark ? 'DARK' : 'LIGHT']
  // `||` makes an empty URL count as none.
  const uri = backgroundImageUrl || (!useSvgBackground && autoBackgroundByTheme && themePicture)
  // In the dark theme the outline takes the colour of the fill unless it has its own. In the light
  // theme undefined colours are passed on, and the default values of `DecoratedHeaderBackground`
  // replace them.
  const inks = isDark
    ? { fillColor: darkModeFillColor, strokeColor: props.darkModeStrokeColor ?? darkModeFillColor }
    : { fillColor: props.lightModeFillColor, strokeColor: props.lightModeStrokeColor }

  return (
    <View style={props.containerStyle}>
      <View aria-hidden style={[styles.ground, { width, marginLeft: -width / 2 }, props.backgroundStyle]}>
        {uri ? (
          <Image source={{ uri }} resizeMode="cover" style={StyleSheet.absoluteFill} />
        ) : (
          useSvgBackground && <DecoratedHeaderBackground width={width} {...inks} />
        )}
      </View>
      <Text
        accessibilityRole="header"
        accessibilityLabel={props.accessibleLabel || title}
        maxFontSizeMultiplier={1.1}
        style={props.textStyle}
      >
        {title}
      </Text>
    </View>
  )
}

/**
 * `left` puts the left edge of the shape at the middle of the container, and the negative margin
 * set above pulls it back by half the width, which is 113 for the default 226. A `backgroundStyle`
 * that changes the width must therefore change the margin too.
 */
const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, left: '50%', height: HEADER_HEIGHT, flexShrink: 0 },
})
