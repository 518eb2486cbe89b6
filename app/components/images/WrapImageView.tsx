import { pxToDp } from 'app/utils'
import { useEffect, useEffectEvent, useState } from 'react'
import { Image, type ImageProps, type StyleProp, View, type ViewStyle } from 'react-native'
import { askNaturalSize, fitted, type Size } from './pictureSize'

export type WrapImageViewProps = {
  /** The address; without one no picture is drawn. */
  src?: string | null
  /** In design units. A side that is left out follows the picture's own proportions. */
  width?: number | null
  height?: number | null
  /** The sides are in layout units. */
  isPx?: boolean
  style?: StyleProp<ViewStyle>
  onLoadSuccess?: ImageProps['onLoad']
  /** The picture, or its size, could not be loaded. */
  onLoadError?: () => void
}

const isSet = (side: number | null | undefined): side is number => side != null && side > 0
const isAlmost = (a: Size, b: Size) => Math.abs(a.width - b.width) < 0.5 && Math.abs(a.height - b.height) < 0.5

/** A remote picture that takes the missing side, or both, from its natural size. */
export default function WrapImageView(props: WrapImageViewProps) {
  const { src, width, height, isPx = false, style, onLoadSuccess, onLoadError } = props
  const scale = (side: number) => (isPx ? side : pxToDp(side))
  const given = isSet(width) && isSet(height) ? { width: scale(width), height: scale(height) } : undefined
  const [size, setSize] = useState(given)
  const reportError = useEffectEvent(() => onLoadError?.())

  useEffect(() => {
    /** Sizes that differ by less than half a unit would only make the picture load again. */
    const resize = (next: Size | undefined) =>
      setSize(current => (current && next && isAlmost(current, next) ? current : next))
    const isNothing = [width, height].some(side => side != null && !isSet(side))
    if (given || isNothing || !src) return resize(given)

    const sides = { width: scale(width ?? 0), height: scale(height ?? 0) }
    const fit = (natural: Size) =>
      resize(fitted(natural, sides) ?? { width: pxToDp(natural.width), height: pxToDp(natural.height) })
    return askNaturalSize(src, fit, () => reportError())
  }, [src, width, height, isPx])

  return (
    <View style={[size, style]}>
      {!!src && size && (
        <Image
          key={`${src}|${Math.round(size.width)}x${Math.round(size.height)}`}
          source={{ uri: src }}
          resizeMode="contain"
          onLoad={onLoadSuccess}
          onError={() => onLoadError?.()}
          style={size}
        />
      )}
    </View>
  )
}
