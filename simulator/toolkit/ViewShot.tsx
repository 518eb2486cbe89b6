import { staticFile } from 'app/constants'
import { type Ref, useImperativeHandle } from 'react'
import { View, type ViewProps } from 'react-native'

/** A browser cannot take a picture of its page: it gives one that stands for it. */
export const captureRef = async (_view?: unknown, { format = 'png' }: { format?: string } = {}) =>
  staticFile(`captures/receipt.${format}`)
export const captureScreen = (options?: { format?: string }) => captureRef(undefined, options)
export const releaseCapture = () => {}

export default function ViewShot({ ref, ...rest }: ViewProps & { ref?: Ref<{ capture: typeof captureRef }> }) {
  useImperativeHandle(ref, () => ({ capture: captureRef }))
  return <View {...rest} />
}
