/*
 * Centres a spinner in a masked box, on a layer placed absolutely over the content around it.
 */
import { getHeight, isIOS, pxToDp } from 'app/utils'
import { Box, Loading, useTheme } from 'design-kit'
import { StyleSheet } from 'react-native'

/** Covers the window while a claim loads. On Android with `translucent`, covers its parent. */
export function PageLoading({ translucent = false }: { translucent?: boolean }) {
  const { colors } = useTheme()
  return (
    <Box
      accessibilityLabel="Loading"
      style={[StyleSheet.absoluteFill, styles.layer, { height: translucent && !isIOS() ? '100%' : getHeight() }]}
    >
      <Box backgroundColor="colorMask" style={styles.box}>
        <Loading color={colors.iconWhite} />
      </Box>
    </Box>
  )
}

/**
 * `absoluteFill` pins all four edges. `bottom: undefined` comes later in the style array and
 * releases the lower one, so the layer hangs from the top and the explicit `height` alone sets how
 * far it reaches.
 */
const styles = StyleSheet.create({
  layer: { bottom: undefined, alignItems: 'center', justifyContent: 'center' },
  box: {
    width: pxToDp(64),
    height: pxToDp(64),
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
