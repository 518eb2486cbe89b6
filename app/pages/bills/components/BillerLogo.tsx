import { BillPicture } from 'app/assets/order/pictures'
import { px } from 'design-kit'
import { useState } from 'react'
import { Image } from 'react-native'

/** A logo or a flag, or the default biller picture. `size` is in design units. */
export function BillerLogo({ uri, size }: { uri?: string; size: number }) {
  const [failedUri, setFailedUri] = useState<string>()
  if (!uri || uri === failedUri) return <BillPicture size={px(size)} />
  return (
    <Image
      source={{ uri }}
      resizeMode="contain"
      onError={() => setFailedUri(uri)}
      style={{ width: px(size), height: px(size), borderRadius: px(4) }}
    />
  )
}
