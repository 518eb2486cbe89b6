/*
 * Draws a landing background from an image address, absolutely positioned and moved up by the
 * scaled status bar height.
 */
import { px } from 'design-kit'
import { Image, type ImageStyle, type StyleProp, StyleSheet } from 'react-native'

const STATUS_BAR_HEIGHT = 36
const BACKGROUND_HEIGHT = 242

/** A background picture that continues under the status bar. */
export const BackgroundImage = ({ imageUrl, style }: { imageUrl: string; style?: StyleProp<ImageStyle> }) => (
  <Image source={{ uri: imageUrl }} resizeMode="cover" style={[styles.picture, style]} />
)

/**
 * The caller's `style` follows `styles.picture` in the array, so it can override these values.
 */
const styles = StyleSheet.create({
  picture: { position: 'absolute', top: -px(STATUS_BAR_HEIGHT), left: 0, width: '100%', height: BACKGROUND_HEIGHT },
})
