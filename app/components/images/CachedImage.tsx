import { useState } from 'react'
import { Image, type ImageProps, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native'

/**
 * Whether a picture that the phone has kept may be shown: always ("immutable", the default), as the server allows
 * ("web"), or instead of asking the server at all ("cacheOnly").
 */
type CachePolicy = 'immutable' | 'web' | 'cacheOnly'
const POLICIES = { immutable: 'force-cache', web: 'default', cacheOnly: 'only-if-cached' } as const

type CachedImageProps = {
  /** The phone orders the loads itself, whatever `priority` says. */
  source: { uri?: string | null; cache?: CachePolicy; priority?: 'low' | 'normal' | 'high' }
  /** A picture of the layer, in the place of one that is missing, loading or failed. */
  defaultSource?: ImageSourcePropType
  style?: StyleProp<ImageStyle>
} & Pick<ImageProps, 'resizeMode' | 'onLoad' | 'onError' | 'testID' | 'accessibilityLabel'>

/** A remote picture that the phone keeps. */
export function CachedImageView({ source, defaultSource, onError, ...rest }: CachedImageProps) {
  const { uri, cache = 'immutable' } = source
  const [failedUri, setFailedUri] = useState<string>()
  // Without any picture the box still keeps its place.
  if (!uri || uri === failedUri) return <Image {...rest} source={defaultSource ?? {}} />
  return (
    <Image
      {...rest}
      source={{ uri, cache: POLICIES[cache] }}
      defaultSource={defaultSource as ImageProps['defaultSource']}
      onError={event => {
        setFailedUri(uri)
        onError?.(event)
      }}
    />
  )
}

/** The same view, by its other name. */
export { CachedImageView as CompatibleFastImage }
