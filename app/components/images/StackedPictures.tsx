import { useState } from 'react'
import { View } from 'react-native'
import WrapImageView from './WrapImageView'

/** Remote pictures from the top down: each as wide as the parent, and as high as its own proportions make it. */
export function StackedPictures({ list }: { list?: readonly string[] }) {
  const [width, setWidth] = useState(0)
  // The list may come from a link, and then be anything.
  const pictures: readonly string[] = Array.isArray(list) ? list : []
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {pictures.map((src, place) => (
        <WrapImageView key={place} src={src} width={width} isPx />
      ))}
    </View>
  )
}
