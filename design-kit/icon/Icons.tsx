/*
 * Shows a small square image whose address comes from a web address, a key of the map or a ready
 * image source.
 */
import { Image, type ImageStyle, type ImageURISource, type StyleProp } from 'react-native'
import { staticFile } from '../staticFiles'

/**
 * `arrowdown` becomes `icons/rn/outline/arrowdown.png` before `staticFile` gets it.
 */
const outline = (file: string) => staticFile(`icons/rn/outline/${file}.png`)

export const IconsMap = {
  user: outline('add-circle-outline'),
  customerservice: outline('customerservice'),
  'close-outline': outline('close-outline'),
  'close-circle-outline': outline('close-circle-outline'),
  'add-circle-outline': outline('add-circle-outline'),
  'arrow-down': outline('arrowdown'),
  'arrow-up': outline('arrowup'),
  'arrow-left': outline('arrowleft'),
  'arrow-right': outline('arrowright'),
  'notifications-outline': outline('ic-notice'),
  'check-outline': outline('check'),
  'close-filled': staticFile('icons/rn/filled/close-filled.png'),
} as const

export type IconsProps = {
  name?: keyof typeof IconsMap | (string & {})
  /** A web address; it goes before `name`. */
  url?: string
  source?: ImageURISource
  size?: number
  styles?: StyleProp<ImageStyle>
}

const addressOf = ({ name, url }: IconsProps) => {
  if (url && /^https?:\/\//i.test(url)) return url
  return name && Object.hasOwn(IconsMap, name) ? IconsMap[name as keyof typeof IconsMap] : ''
}

/** A small picture from the static-file host. */
export function Icons({ name, url, source, size = 16, styles }: IconsProps) {
  const uri = addressOf({ name, url })
  if (!uri && !source?.uri) return null
  // `source` is spread last, so its own `uri` replaces the one found above, while its other
  // fields, such as headers, are added to it.
  return <Image source={{ uri, ...source }} style={[{ width: size, height: size }, styles]} />
}
