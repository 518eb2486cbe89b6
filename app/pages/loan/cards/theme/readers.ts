import { getPlatformFontStyle, is_nil, nn_num, nn_str, ok_any } from 'app/utils'
import type { TextStyle, ViewStyle } from 'react-native'
import type { CardThemeToken } from '../../shared/homeModel'

// A reader takes a default and some keys, such as "card.bgColor", and returns the first value that it finds. Sizes in
// tokens are the phone's own units: on a wide screen cards grow only in width.

export type Font = { fontSize: number; fontWeight: number }
export type Size = { width: number; height: number }
export type Corners = { topLeft: number; topRight: number; bottomLeft: number; bottomRight: number }
export type Token = CardThemeToken | undefined

const valueAt = (token: Token, keys: string[]) => keys.map(key => ok_any(token, key)).find(value => !is_nil(value))

export const number =
  (fallback: number, ...keys: string[]) =>
  (token?: Token) =>
    nn_num(valueAt(token, keys), fallback)

/** A colour or a picture's address. If it is a list of colours, the first one. */
export const text =
  (fallback: string, ...keys: string[]) =>
  (token?: Token) =>
    nn_str([valueAt(token, keys)].flat()[0], fallback)

/** A record of numbers, each with its own default. */
const record =
  <Field extends string>(...fields: Field[]) =>
  <Fallback extends Partial<Record<Field, number>>>(fallback: Fallback, ...keys: string[]) =>
  (token?: Token) => {
    const value = valueAt(token, keys)
    const given = fields.map(field => [field, nn_num(ok_any(value, field), Number.NaN)] as const)
    const numbers = Object.fromEntries(given.filter(([, found]) => !Number.isNaN(found)))
    return { ...fallback, ...numbers } as Fallback & Partial<Record<Field, number>>
  }

export const size = record('width', 'height')
export const corners = record('topLeft', 'topRight', 'bottomLeft', 'bottomRight')
export const font = (fontSize: number, fontWeight: number, ...keys: string[]): ((token?: Token) => Font) =>
  record('fontSize', 'fontWeight')({ fontSize, fontWeight }, ...keys)

export const rounded = (top: number, bottom = top): Corners => ({
  topLeft: top,
  topRight: top,
  bottomLeft: bottom,
  bottomRight: bottom,
})

export function cornerStyle(given: Partial<Corners>, fallback = rounded(12)): ViewStyle {
  const { topLeft, topRight, bottomLeft, bottomRight } = { ...fallback, ...given }
  return {
    borderTopLeftRadius: topLeft,
    borderTopRightRadius: topRight,
    borderBottomLeftRadius: bottomLeft,
    borderBottomRightRadius: bottomRight,
  }
}

export const themeFontSize = (font?: Partial<Font>) => font?.fontSize

/** Phones know the weights 100 to 900, in steps of 100. */
export const fontWeightStyle = (weight = 400) =>
  String(Math.min(Math.max(Math.round(weight / 100), 1), 9) * 100) as TextStyle['fontWeight']

export const textStyleFromFont = (font: Partial<Font>, color: string): TextStyle => ({
  fontSize: themeFontSize(font),
  ...getPlatformFontStyle(fontWeightStyle(font.fontWeight)),
  color,
})

/** Added to the style of an amount. The font is already bold: with weight 700, Android would look for another file. */
export const AMOUNT_FACE: TextStyle = { fontFamily: 'KovaloNum-Bold', fontWeight: '400' }

/** The server's templates contain "image_url" where no picture has been set. */
export const pictureOrNone = (address: string) => (address === 'image_url' ? '' : address)

export const findThemeToken = (theme: readonly CardThemeToken[] | undefined, style: string | undefined) =>
  style ? theme?.find(token => token?.style === style) : undefined
