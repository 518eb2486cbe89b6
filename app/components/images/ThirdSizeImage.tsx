import { px } from 'design-kit'
import { useEffect, useState } from 'react'
import { Image, type ImageProps } from 'react-native'
import { askNaturalSize } from './pictureSize'

interface ThirdSizeImageProps extends Omit<ImageProps, 'source'> {
  uri?: string
  /** As wide as its parent, and stretched to that; only its height then follows the picture. */
  fillsWidth?: boolean
}

/** A remote picture that was drawn with three pixels to a design unit. It takes no room until its size is known. */
export function ThirdSizeImage({ uri, fillsWidth, style, ...image }: ThirdSizeImageProps) {
  const [size, setSize] = useState<{ uri: string; width: number; height: number }>()

  useEffect(() => {
    if (!uri) return
    return askNaturalSize(uri, ({ width, height }) => setSize({ uri, width: px(width / 3), height: px(height / 3) }))
  }, [uri])

  if (!size || size.uri !== uri) return null
  return (
    <Image
      resizeMode="stretch"
      {...image}
      source={{ uri }}
      style={[{ width: fillsWidth ? '100%' : size.width, height: size.height }, style]}
    />
  )
}
