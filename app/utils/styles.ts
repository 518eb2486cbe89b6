import type { TextStyle, ViewStyle } from 'react-native'
import { isIOS } from './platform'

type FontStyle = (size: number, color?: string, textAlign?: TextStyle['textAlign']) => TextStyle

/** Sizes are taken as given: a style sheet scales them, or the caller does. */
const font =
  (fontWeight: '400' | '500' | '700', ios: string, android: string): FontStyle =>
  (fontSize, color, textAlign) => ({
    fontSize,
    fontWeight,
    fontFamily: isIOS() ? ios : android,
    ...(color && { color }),
    ...(textAlign && { textAlign }),
  })

export const regularFont = font('400', 'Roboto-Regular', 'sans-serif')
export const mediumFont = font('500', 'Roboto-Medium', 'sans-serif-medium')
export const boldFont = font('700', 'Roboto-Bold', 'sans-serif-black')

/** The app's own face for amounts and rates. */
export const numberFont = font('700', 'KovaloNum-Bold', 'KovaloNum-Bold')

export const size = (width: ViewStyle['width'], height: ViewStyle['height']) => ({ width, height })

/** Rounded corners, and an outline when a colour is given. */
export const border = (borderRadius: number, borderColor?: string, borderWidth = 1): ViewStyle =>
  borderColor ? { borderRadius, borderColor, borderWidth } : { borderRadius }

type Corner = 'TopLeft' | 'TopRight' | 'BottomLeft' | 'BottomRight'

/** Rounds the named corners alone. */
export const borderCorner = (corners: Corner[], radius: number): ViewStyle =>
  Object.fromEntries(corners.map(corner => [`border${corner}Radius`, radius]))

/** The picture that a screen's own table holds under that name. */
export const imageResource = <T>(name: string, pictures: Record<string, T>): T | undefined => pictures[name]
