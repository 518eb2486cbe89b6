import { useLoad } from 'app/request'
import { Image, type ImageProps, View } from 'react-native'
import { getCachedPublicImageUrl, needsConversion, type PrivateLinkRules, viewableAddressOf } from './privateLinks'

type Link = PrivateLinkRules & {
  /** The address under which the picture is stored. */
  privateUri?: string
}

type PrivateImageProps = Link & Pick<ImageProps, 'style' | 'resizeMode' | 'onLoad' | 'onLoadStart' | 'onError'>

/** The address under which a stored picture can be seen; empty while there is none. */
export function usePrivateLinks({ privateUri = '', ...rules }: Link) {
  const known = needsConversion(privateUri, rules) ? getCachedPublicImageUrl(privateUri) : privateUri
  const conversion = useLoad(() => viewableAddressOf(privateUri, rules), {
    key: privateUri,
    enabled: known === undefined,
    keepsPrevious: true,
  })
  return { publicUri: known ?? conversion.data ?? '' }
}

/** A picture from private storage. It takes its room also while its link is loading. */
export function PrivateImage({
  style,
  resizeMode = 'stretch',
  onLoad,
  onLoadStart,
  onError,
  ...link
}: PrivateImageProps) {
  const { publicUri } = usePrivateLinks(link)
  if (!publicUri) return <View style={style} />
  return <Image source={{ uri: publicUri }} {...{ style, resizeMode, onLoad, onLoadStart, onError }} />
}
