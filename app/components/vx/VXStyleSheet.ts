import { getHeight, getWidth, kOnePx, pxToDp, SIZE_KEYS } from 'app/utils'
import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'

/** The window as it was when the layer started. */
export const kAwid = getWidth() || 360
export const kAhei = getHeight() || 568

/** What the widgets of this set read from a style, beside the toolkit's own keys. */
export interface VXKeys {
  /** Added to the height and the width, half on each side. */
  extraHei?: number
  extraWid?: number
  /** Extra room between lines. */
  lineSpacing?: number
  /** The greatest number of lines. */
  lines?: number
  spacing?: number
}
type VXStyle = ViewStyle & TextStyle & ImageStyle & VXKeys

const VX_SIZE_KEYS = new Set([
  ...SIZE_KEYS,
  'borderRadius',
  'borderTopLeftRadius',
  'borderTopRightRadius',
  'borderBottomLeftRadius',
  'borderBottomRightRadius',
  'maxWidth',
  'minWidth',
  'maxHeight',
  'minHeight',
  'extraHei',
  'extraWid',
  'lineSpacing',
  'spacing',
])

/** A line of one physical pixel stays one. */
const scale = (value: number) => (Math.abs(value - kOnePx) < 0.01 ? value : pxToDp(value))

const scaleStyle = (style: VXStyle) =>
  Object.fromEntries(
    Object.entries(style).map(([key, value]) => [
      key,
      typeof value === 'number' && VX_SIZE_KEYS.has(key) ? scale(value) : value,
    ]),
  )

/** Style sheets in design units, corner radii and least and greatest sizes included. */
export const VXStyleSheet = {
  create: <Name extends string>(styles: Record<Name, VXStyle>) =>
    StyleSheet.create(
      Object.fromEntries(Object.entries<VXStyle>(styles).map(([name, style]) => [name, scaleStyle(style)])),
    ) as Record<Name, VXStyle>,
}
