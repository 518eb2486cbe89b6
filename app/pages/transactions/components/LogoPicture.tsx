/*
 * Draws a round picture in which the app's icon fills in until the remote image has loaded. The
 * image lies on top of the icon and reports through `onLoad`, which takes the icon away.
 */
import { CachedImageView } from 'app/components'
import { pxToDp } from 'app/utils'
import { Box, IconFont, useTheme } from 'design-kit'
import { useState } from 'react'
import { StyleSheet } from 'react-native'

/** The round logo of a transaction. Shows the app's own while it loads, and if there is none. */
export function LogoPicture({ url, size = 40 }: { url: string | undefined; size?: number }) {
  const { colors } = useTheme()
  // Keeps the address and not a mere flag: when `url` changes from A to B, B differs from the
  // stored A, and the icon returns until B has loaded.
  const [shownUrl, setShownUrl] = useState<string>()
  const side = pxToDp(size)
  return (
    <Box
      backgroundColor="colorBackgroundWhite"
      style={[styles.picture, { width: side, height: side, borderRadius: side / 2 }]}
    >
      {(!url || url !== shownUrl) && <IconFont name="Logo" size={side} color={colors.colorPrimary} />}
      {!!url && (
        <CachedImageView source={{ uri: url }} onLoad={() => setShownUrl(url)} style={StyleSheet.absoluteFill} />
      )}
    </Box>
  )
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', overflow: 'hidden' },
})
