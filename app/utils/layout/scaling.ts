import { px } from 'design-kit/helpers'
import { Dimensions, PixelRatio, StyleSheet } from 'react-native'
import { isIOS } from './platform'

/** Design units (of a screen 360 wide) in the device's own, not rounded. */
export const pxToDp = px

export const devicePxScale = PixelRatio.get()

/** The width of one physical pixel. */
export const kOnePx = 1 / Math.max(devicePxScale, 1)

/** The style keys that hold sizes in every style sheet of this kind. */
export const SIZE_KEYS: ReadonlySet<string> = new Set([
  'width',
  'height',
  'margin',
  'marginHorizontal',
  'marginVertical',
  'marginTop',
  'marginBottom',
  'marginLeft',
  'marginRight',
  'padding',
  'paddingHorizontal',
  'paddingVertical',
  'paddingTop',
  'paddingRight',
  'paddingBottom',
  'paddingLeft',
  'top',
  'right',
  'bottom',
  'left',
  'fontSize',
  'lineHeight',
])

function adapt(key: string, value: unknown) {
  if (key === 'fontFamily') return value === 'sans-serif-medium' && isIOS() ? 'Roboto-Medium' : value
  return typeof value === 'number' && SIZE_KEYS.has(key) ? pxToDp(value) : value
}

const adaptStyle = (style: object) =>
  Object.fromEntries(Object.entries(style).map(([key, value]) => [key, adapt(key, value)]))

/** Style sheets in design units. Corner radii, border widths, gaps and least and greatest sizes are not scaled. */
export const AdaptStyleSheet = {
  create: (styles =>
    StyleSheet.create(
      Object.fromEntries(Object.entries(styles).map(([name, style]) => [name, adaptStyle(style)])),
    )) as typeof StyleSheet.create,
}

export const getWidth = () => Dimensions.get('window').width
export const getHeight = () => Dimensions.get('window').height

/** Design units for the window as it is now, rounded. */
export const adjustRatio = (units: number) => Math.round((units * getWidth()) / 360)

/** Font sizes are designed for a screen 375 wide; rounded. */
export const fontRatio = (size: number) => Math.round((size * getWidth()) / 375)

export const getPixelRatio = () => PixelRatio.get()
export const getOnePixel = () => 1 / (getPixelRatio() || 1)
