/*
 * Holds the colours of the two tabs and builds the style of a product's card. `LIGHT` and `DARK`
 * are complete sets of defaults. `parseProductTheme` picks one by appearance, flattens the
 * server's font entries into plain fields and lays the result over the defaults with `overlay`. A
 * missing or unusable server value therefore costs only its own field, never the whole style.
 */
import { is_obj, is_str } from 'app/utils'
import { palette } from 'design-kit'
import type { Corners } from '../cards/theme/readers'
import type { LoanHomeAppearance } from '../shared/homeModel'
import type { DueKind } from './model'
import type { LoanTabProduct } from './service'

/** The colours of the two tabs. Sizes are the phone's own units: on a wide screen cards grow only in width. */

export const ACCENT = palette.teal

export const dueMainText = (isDark: boolean) => (isDark ? '#FFFFFF' : palette.navy)
export const dueMutedText = (isDark: boolean) => (isDark ? palette.grey : palette.slate)
export const surfaceOf = (isDark: boolean) => (isDark ? '#1E1E1E' : '#FFFFFF')
export const groundOf = (isDark: boolean) => (isDark ? '#121212' : palette.mist)

export function dueAccent(kind: DueKind, isDark: boolean) {
  if (kind === 'overdue') return isDark ? '#F93636' : palette.red
  if (kind === 'dueSoon') return isDark ? '#E69500' : palette.orange
  return ACCENT
}

const corners = (topLeft: number, topRight: number, bottomLeft: number, bottomRight: number): Corners => ({
  topLeft,
  topRight,
  bottomLeft,
  bottomRight,
})

/**
 * The keys and value types here are also the schema for `overlay`: a server field without a key
 * here is ignored, and a number here makes the server's value be read as a number.
 */
const LIGHT = {
  cardHeight: 202,
  cardRadius: 12,
  cardBg: '#FFFFFF',
  titleColor: palette.navy,
  titleSize: 16,
  amountTitleColor: palette.slate,
  amountTitleSize: 14,
  amountColor: palette.navy,
  amountFontSize: 32,
  unitColor: ACCENT,
  unitFontSize: 18,
  iconSize: 20,
  extraTitleColor: ACCENT,
  extraTitleSize: 16,
  extraSubColor: palette.orange,
  extraTagBg: palette.orange,
  extraTagColor: '#FFFFFF',
  extraTagSize: 10,
  extraTagHeight: 16,
  extraTagRadius: corners(7, 7, 0, 7),
  statusTagHeight: 16,
  statusTagSize: 10,
  statusTagBg: palette.silver,
  statusTagBgFrozen: '#FFF0F0',
  statusTagColor: '#FFFFFF',
  statusTagColorFrozen: palette.red,
  statusTagBorderColor: palette.red,
  statusTagBorderColorFrozen: palette.red,
  statusTagBorderWidth: 1,
  statusTagRadius: corners(12, 0, 0, 12),
  buttonWidth: 62,
  buttonHeight: 24,
  buttonRadius: 12,
  buttonTitleColor: '#FFFFFF',
  buttonTitleSize: 12,
  buttonBgEnabled: ACCENT,
  buttonBgDisabled: '#AFDBD4',
  couponHeight: 36,
  couponRadius: 8,
  couponBg: '#FFF4E5',
  couponIconUrl: '',
  couponIconSize: 20,
  couponTitleColor: palette.orange,
  couponTitleSize: 14,
  couponBtnWidth: 40,
  couponBtnHeight: 20,
  couponBtnRadius: 10,
  couponBtnBg: palette.orange,
  couponBtnTitleColor: '#FFFFFF',
  couponBtnTitleSize: 10,
}
export type ProductTheme = typeof LIGHT

/**
 * Fields not named below keep their light value, so a new colour in `LIGHT` also shows in dark
 * mode until it gets an entry here.
 */
const DARK: ProductTheme = {
  ...LIGHT,
  cardBg: '#1E1E1E',
  titleColor: '#FFFFFF',
  amountTitleColor: palette.grey,
  amountColor: '#FFFFFF',
  unitColor: '#FFFFFF',
  extraSubColor: '#E69500',
  couponBg: '#383531',
  couponTitleColor: '#E69500',
  couponBtnBg: '#E69500',
}

/**
 * An array, null or plain text counts as an empty record, so reading a field of it gives undefined
 * and the default stays.
 */
const recordOf = (value: unknown) => (is_obj(value) && !Array.isArray(value) ? value : {})

/** Uses a given value if it has the type of the default. A size also has to be above 0. */
function overlay<T extends object>(defaults: T, given: unknown): T {
  const read = (fallback: unknown, value: unknown) => {
    // Numeric text is accepted: '24' becomes 24. With a default of 12, the values 'abc', null, 0
    // and -3 all give 12.
    if (typeof fallback === 'number')
      return Number.isFinite(Number(value)) && Number(value) > 0 ? Number(value) : fallback
    // Nested records merge field by field: `{ topLeft: 9 }` over the corners 7, 7, 0, 7 gives 9,
    // 7, 0, 7.
    if (is_obj(fallback)) return overlay(fallback, value)
    return is_str(value) && value.trim() ? value : fallback
  }
  // Walks the defaults and not the given value, so the result has exactly the keys of the
  // defaults.
  const fields = Object.entries(defaults).map(([field, fallback]) => [field, read(fallback, recordOf(given)[field])])
  return Object.fromEntries(fields)
}

/** A font entry of the server, `{ fontSize, fontColor }`, sets two fields. */
const FONTS = {
  titleFont: ['titleSize', 'titleColor'],
  amountTitleFont: ['amountTitleSize', 'amountTitleColor'],
  amountFont: ['amountFontSize', 'amountColor'],
  unitFont: ['unitFontSize', 'unitColor'],
} as const

/** The style of a product's card. The server uses the same field names. */
export function parseProductTheme(product: LoanTabProduct, appearance?: LoanHomeAppearance): ProductTheme {
  // A missing appearance counts as light.
  const isDark = appearance === 'dark'
  const config = recordOf(isDark ? product.themeConfigDark : product.themeConfig)
  // An absent font entry gives two undefined fields, which `overlay` replaces with the defaults.
  const fonts = Object.entries(FONTS).map(([entry, [size, color]]) => {
    const { fontSize, fontColor } = recordOf(config[entry])
    return { [size]: fontSize, [color]: fontColor }
  })
  // `config` comes last, so a flat field beats a font entry: `titleSize: 20` wins over a
  // `titleFont` with `fontSize: 18`.
  return overlay(isDark ? DARK : LIGHT, Object.assign({}, ...fonts, config))
}
