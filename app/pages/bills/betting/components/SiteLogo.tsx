import { LoadWithDefaultImage } from 'app/components'
import { pxToDp } from 'app/utils'
import { IconFont, useTheme } from 'design-kit'

/** A site's logo, or the app's own if it is missing. `size` is in design units. */
export function SiteLogo({ uri, size = 38 }: { uri?: string; size?: number }) {
  const { colors } = useTheme()
  const side = pxToDp(size)
  return (
    <LoadWithDefaultImage
      key={uri}
      source={{ uri }}
      fallback={<IconFont name="Logo" size={side} color={colors.colorPrimaryDisabled} />}
      style={{ width: side, height: side, borderRadius: side / 2 }}
    />
  )
}
