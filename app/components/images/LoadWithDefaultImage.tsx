import { type ReactElement, useState } from 'react'
import { Image, type ImageProps, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native'

type LoadWithDefaultImageProps = {
  source?: { uri?: string | null } | null
  /** A picture of the layer. */
  defaultSource?: ImageSourcePropType
  /** A component to show instead of `defaultSource`. */
  fallback?: ReactElement
  style?: StyleProp<ImageStyle>
}

/**
 * A remote picture, or the default one when the address is missing or has failed once. After a failure it loads no other
 * address either: in recycled rows give the picture its address as `key`.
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
