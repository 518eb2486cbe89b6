import { type ReactElement, useState } from 'react'
import { Image, type ImageProps, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native'

type LoadWithDefaultImageProps = {
  source?: { uri?: string | null } | null
  /** A picture of the layer. */
  defaultSource?: ImageSourcePropType
  /** Drawn in the place of `defaultSource`, for a picture that is drawn by code. */
  fallback?: ReactElement
  style?: StyleProp<ImageStyle>
}

/**
 * A remote picture, or the default one when the address is missing or has failed once. A failure holds for good: in
 * recycled rows give the picture its address as `key`.
 */
export function LoadWithDefaultImage({ source, defaultSource, fallback, style }: LoadWithDefaultImageProps) {
  const [hasFailed, setHasFailed] = useState(false)
  if (!source?.uri || hasFailed)
    return defaultSource ? <Image source={defaultSource} style={style} /> : (fallback ?? null)
  return (
    <Image
      source={{ uri: source.uri }}
      defaultSource={defaultSource as ImageProps['defaultSource']}
      onError={() => setHasFailed(true)}
      style={style}
    />
  )
}
