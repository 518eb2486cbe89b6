import { CachedImageView } from 'app/components'
import { staticFile } from 'app/constants'
import { AdaptStyleSheet, pxToDp } from 'app/utils'
import { useTheme } from 'design-kit'

const APP_ICON = staticFile('logos/kovalo.png')

/** The round mark of a transaction; the app's own when it has none. */
export function LogoPicture({ url }: { url: string | undefined }) {
  const { colors } = useTheme()
  return (
    <CachedImageView
      source={{ uri: url || APP_ICON }}
      style={[styles.picture, { backgroundColor: colors.colorBackgroundWhite }]}
    />
  )
}

const styles = AdaptStyleSheet.create({
  picture: { width: 40, height: 40, borderRadius: pxToDp(20), alignSelf: 'center' },
})
