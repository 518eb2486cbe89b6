import { type Ref, useImperativeHandle } from 'react'
import { View, type ViewProps } from 'react-native'

/** A browser cannot take a picture of its page: it gives one that stands for it. */
export const captureRef = async () => 'https://static.kovalo.example/captures/receipt.png'
export const captureScreen = captureRef
export const releaseCapture = () => {}

export default function ViewShot({ ref, ...rest }: ViewProps & { ref?: Ref<{ capture: typeof captureRef }> }) {
  useImperativeHandle(ref, () => ({ capture: captureRef }))
  return <View {...rest} />
}
