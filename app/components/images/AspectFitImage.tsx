import { useEffect, useState } from 'react'
import { Image, type ImageRequireSource, type ImageStyle, type StyleProp } from 'react-native'
import { askNaturalSize, fitted, type Size } from './pictureSize'

interface AspectFitImageProps {
  /** A remote picture, or one of the layer's own files. */
  source?: { uri?: string } | ImageRequireSource
  /** In the phone's units. With both, `height` is only used until the picture's size is known. */
  width?: number
  height?: number
  style?: StyleProp<ImageStyle>
}

/** A picture in its own proportions, of which one side is given. */
export function AspectFitImage({ source = {}, width = 0, height = 0, style }: AspectFitImageProps) {
  const isLocal = typeof source === 'number'
  const uri = isLocal ? undefined : source.uri
  const [remote, setRemote] = useState<{ uri: string; natural: Size }>()
  useEffect(() => {
    if (uri) return askNaturalSize(uri, natural => setRemote({ uri, natural }))
  }, [uri])
  if (!isLocal && !uri) return null

  const natural = isLocal
    ? (Image.resolveAssetSource(source) as Size | undefined)
    : remote?.uri === uri && remote?.natural
  const box = (natural && fitted(natural, { width, height })) || { width, height }
  return <Image source={isLocal ? source : { uri }} resizeMode="contain" style={[style, box]} />
}
