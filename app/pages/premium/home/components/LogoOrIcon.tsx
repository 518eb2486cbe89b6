import { LoadWithDefaultImage } from 'app/components'
import { IconFont, px } from 'design-kit'
import { COLORS } from '../../constants'

/** A square picture of the back-end, or the app's logo if there is none. `size` is in design units. */
export const LogoOrIcon = ({ uri, size }: { uri?: string; size: number }) => (
  <LoadWithDefaultImage
    key={uri}
    source={{ uri }}
    fallback={<IconFont name="Logo" size={px(size)} color={COLORS.border} />}
    style={{ width: px(size), height: px(size) }}
  />
)
