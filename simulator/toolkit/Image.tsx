import { type ImageProps, Image as PlainImage } from 'react-native'

/** A picture is asked for with its first drawing, as on a phone. The browser's toolkit would wait for a second one. */
const EagerImage = (props: ImageProps) => (
  <PlainImage {...props} defaultSource={props.defaultSource ?? (props.source as ImageProps['defaultSource'])} />
)

const { getSize, prefetch, queryCache, resolveAssetSource } = PlainImage

export const Image = Object.assign(EagerImage, { getSize, prefetch, queryCache, resolveAssetSource })
