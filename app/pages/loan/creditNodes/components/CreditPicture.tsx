import { CachedImageView } from 'app/components'
import { px } from 'design-kit'
import type { ImageStyle } from 'react-native'
import { creditPicture } from '../pictures'

/** Sizes are design units; it is square unless `height` is given. */
export const CreditPicture = ({
  name,
  width,
  height = width,
  style,
}: {
  name: string
  width: number
  height?: number
  style?: ImageStyle
}) => (
  <CachedImageView
    source={creditPicture(name)}
    resizeMode="contain"
    style={[{ width: px(width), height: px(height) }, style]}
  />
)
