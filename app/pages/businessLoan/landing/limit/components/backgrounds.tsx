/*
 * Draws a gradient surface pinned to the top edge of its parent and as wide as the parent, 180
 * high unless the caller gives another height.
 */
import { StyleSheet } from 'react-native'
import { BaseGradientSurface } from '../../../shared/components'
import { BACKGROUND_GRADIENT } from '../../gradients'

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

/**
 * Absolute, so the band takes no room in the layout and the content is not pushed down.
 */
const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0 },
})
