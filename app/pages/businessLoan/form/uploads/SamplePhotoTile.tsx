import { useState } from 'react'
import { SampleTile, type SampleTileProps } from '../../../loan/components/SampleTile'

/** A picture that fails to load stays covered. */
export function SamplePhotoTile(props: SampleTileProps) {
  const [isLoading, setIsLoading] = useState(false)
  return (
    <SampleTile
      {...props}
      isCovered={isLoading}
      onLoadStart={() => setIsLoading(true)}
      onLoad={() => setIsLoading(false)}
    />
  )
}
