import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { isIOS } from './platform'

/** The phones ship another font file for each weight. */
const FAMILIES = new Map<unknown, { ios: string; android: string }>([
  ['500', { ios: 'Roboto-Medium', android: 'sans-serif-medium' }],
  ['600', { ios: 'Roboto-SemiBold', android: 'sans-serif-medium' }],
  ['700', { ios: 'Roboto-Bold', android: 'sans-serif-black' }],
  ['800', { ios: 'Roboto-Black', android: 'sans-serif-black' }],
])
const REGULAR = { ios: 'Roboto-Regular', android: 'sans-serif' }

/** The family that draws a weight on this platform, with the weight itself. Weights are texts, such as "500". */
export function getPlatformFontStyle(fontWeight: TextStyle['fontWeight']) {
  const { ios, android } = FAMILIES.get(fontWeight) ?? REGULAR
  return { fontFamily: isIOS() ? ios : android, fontWeight }
}

/** The regular and the medium family on Android; iOS keeps its default font. */
export const fontFamilyStyle = StyleSheet.create<{ fontFamily: TextStyle; fontMediumFamily: TextStyle }>({
  fontFamily: isIOS() ? {} : { fontFamily: 'sans-serif' },
  fontMediumFamily: isIOS() ? {} : { fontFamily: 'sans-serif-medium' },
})

type Font = Pick<TextStyle, 'fontSize' | 'fontFamily' | 'fontWeight' | 'color' | 'textAlign'>
type FontStyle = (size: number, color?: string, textAlign?: TextStyle['textAlign']) => Font

/** Sizes are taken as given: a style sheet scales them, or the caller does. */
const font =
  (face: () => Font): FontStyle =>
  (fontSize, color, textAlign) => ({
    fontSize,
    ...face(),
    ...(color && { color }),
    ...(textAlign && { textAlign }),
  })

export const regularFont = font(() => getPlatformFontStyle('400'))
export const mediumFont = font(() => getPlatformFontStyle('500'))
export const boldFont = font(() => getPlatformFontStyle('700'))

/** The app's own face for amounts and rates. It is bold by itself: at 700, Android would look for another file. */
export const numberFont = font(() => ({ fontFamily: 'KovaloNum-Bold', fontWeight: '400' }))

export const size = (width: ViewStyle['width'], height: ViewStyle['height']) => ({ width, height })

/** Rounded corners, and an outline when a colour is given. */
export const border = (borderRadius: number, borderColor?: string, borderWidth = 1): ViewStyle =>
  borderColor ? { borderRadius, borderColor, borderWidth } : { borderRadius }

type Corner = 'TopLeft' | 'TopRight' | 'BottomLeft' | 'BottomRight'

/** Rounds the named corners alone. */
export const borderCorner = (corners: Corner[], radius: number): ViewStyle =>
  Object.fromEntries(corners.map(corner => [`border${corner}Radius`, radius]))
