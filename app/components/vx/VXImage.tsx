import { type ReactNode, useState } from 'react'
import {
  ActivityIndicator,
  Image,
  type ImageLoadEvent,
  type ImageProps,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'

interface VXImageProps {
  url?: string
  /** Its width and height size the pictures as well. */
  style?: StyleProp<ViewStyle>
  /** Shown until the remote picture has loaded, or if there is no `url`. */
  hold?: ImageSourcePropType
  resizeMode?: ImageProps['resizeMode']
  /** Show a spinner while the picture loads; only without `hold`. */
  isHasIndicator?: boolean
  /** With the picture's natural size, or with zeros when it failed. */
  loadCb?: (isLoaded: boolean, size: { width: number; height: number }) => void
  children?: ReactNode
}

/** A remote picture over a placeholder. It keeps its loaded mark: in recycled lists give it its address as `key`. */
export function VXImage({ url, style, hold, resizeMode = 'stretch', isHasIndicator, loadCb, children }: VXImageProps) {
  const [isSettled, setIsSettled] = useState(false)
  const { width, height } = StyleSheet.flatten(style) ?? {}
  const picture = { resizeMode, style: [styles.picture, { width, height }] }

  const reports = {
    onLoad: ({ nativeEvent: { source } }: ImageLoadEvent) =>
      loadCb?.(true, { width: source.width, height: source.height }),
    onError: () => loadCb?.(false, { width: 0, height: 0 }),
  }
  const settling = {
    onLoad: (event: ImageLoadEvent) => {
      setIsSettled(true)
      reports.onLoad(event)
    },
    onError: () => {
      setIsSettled(true)
      reports.onError()
    },
  }

  const isWaiting = !url || !isSettled
  return (
    <View style={style}>
      {isWaiting && hold && <Image {...picture} {...(!url && reports)} source={hold} />}
      {isWaiting && !hold && url && isHasIndicator && (
        <ActivityIndicator size="small" color="#C8C8C8" style={[styles.picture, { width, height }]} />
      )}
      {url ? <Image {...picture} {...settling} source={{ uri: url }} /> : null}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ picture: { position: 'absolute' } })
