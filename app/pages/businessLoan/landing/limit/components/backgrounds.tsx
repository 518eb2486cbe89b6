import { px } from 'design-kit'
import { Image, type ImageStyle, type StyleProp, StyleSheet } from 'react-native'
import { BaseGradientSurface } from '../../../shared/components'
import { BACKGROUND_GRADIENT } from '../../gradients'

const STATUS_BAR_HEIGHT = 36
const BACKGROUND_HEIGHT = 242
const DOWN = { x: 0, y: 1 }

/** The tinted band behind the top of the page. */
export const BackgroundGradient = ({ isDarkMode, height = 180 }: { isDarkMode?: boolean; height?: number }) => (
  <BaseGradientSurface
    isDarkMode={isDarkMode}
    lightColors={BACKGROUND_GRADIENT.light}
    darkColors={BACKGROUND_GRADIENT.dark}
    end={DOWN}
    style={[styles.band, { height }]}
  />
)

/** A picture in its place, which reaches under the status bar. */
export const BackgroundImage = ({ imageUrl, style }: { imageUrl: string; style?: StyleProp<ImageStyle> }) => (
  <Image source={{ uri: imageUrl }} resizeMode="cover" style={[styles.picture, style]} />
)

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0 },
  picture: { position: 'absolute', top: -px(STATUS_BAR_HEIGHT), left: 0, width: '100%', height: BACKGROUND_HEIGHT },
})
