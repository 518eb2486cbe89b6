import { useRef } from 'react'
import { Pressable } from 'react-native'
import { type ImagePreviewHandle, ImagePreviewModal, SamplePhotoTile } from '../../../form/uploads'

/** A tile with a sample picture. A tap opens it in full size. */
export function Sample({ url, size }: { url: string; size: number }) {
  const viewer = useRef<ImagePreviewHandle>(null)
  return (
    <>
      <Pressable accessibilityRole="button" onPress={() => viewer.current?.show(url)}>
        <SamplePhotoTile url={url} size={size} />
      </Pressable>
      <ImagePreviewModal ref={viewer} />
    </>
  )
}
