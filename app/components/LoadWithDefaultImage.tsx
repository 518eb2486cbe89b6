import { useState } from 'react'
import { Image, type ImageProps, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native'

export type LoadWithDefaultImageProps = {
  source?: { uri?: string | null } | null
  /** A picture of the layer. */
  defaultSource?: ImageSourcePropType
  style?: StyleProp<ImageStyle>
}

/**
 * A remote picture, or the default one when the address is missing or has failed once. A failure holds for good: in
 * recycled rows give the picture its address as `key`.
 */
export function LoadWithDefaultImage({ source, defaultSource, style }: LoadWithDefaultImageProps) {
  const [hasFailed, setHasFailed] = useState(false)
  if (!source?.uri || hasFailed) return defaultSource ? <Image source={defaultSource} style={style} /> : null
  return (
    <Image
      source={{ uri: source.uri }}
      defaultSource={defaultSource as ImageProps['defaultSource']}
      onError={() => setHasFailed(true)}
      style={style}
    />
  )
}
