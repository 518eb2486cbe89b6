import { type ImageProps, type ImageURISource, Image as PlainImage } from 'react-native'
import { facts } from '../host/facts'

/** One grey dot. */
const PLAIN = 'data:image/gif;base64,R0lGODlhAQABAIAAAMzMzAAAACwAAAAAAQABAAACAkQBADs='

function EagerImage(props: ImageProps) {
  const given = props.source as ImageURISource | undefined
  // With `onLoad` the caller may read the picture's size.
  const isPlain = !facts.drawsPictures && !props.onLoad && given?.uri?.startsWith('http')
  const source = isPlain ? { ...given, uri: PLAIN } : given
  // The picture loads with the first render, as on a phone. The browser's toolkit would wait for a second one.
  return <PlainImage {...props} source={source} defaultSource={props.defaultSource ?? source} />
}

const { getSize, prefetch, queryCache, resolveAssetSource } = PlainImage

export const Image = Object.assign(EagerImage, { getSize, prefetch, queryCache, resolveAssetSource })
