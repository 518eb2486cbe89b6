/*
 * Defines the design tables of form items and builds styles from them. Colors and spacings are
 * stored as theme keys and looked up in the theme passed to each function, so the tables stay the
 * same for every theme. In the style functions the base comes first, then the state or variant,
 * then `extra`, and later values win. `useFormItemTheme` binds the theme to these functions; it
 * calls no React hook itself and returns new functions each time.
 */
import { px, type Theme } from 'design-kit'
import type { TextStyle, ViewStyle } from 'react-native'

/**
 * The values are keys of `theme.colors`, not colors, so they must go through `color` before they
 * reach a style.
 */
export const FORM_ITEM_COLORS = {
  PRIMARY: 'colorPrimary',
  SECONDARY: 'colorSecondary',
  TEXT_MAIN: 'colorTextMain',
  TEXT_NORMAL: 'colorTextNormal',
  TEXT_DISABLED: 'colorTextDisabled',
  TEXT_ERROR: 'colorTextError',
  BACKGROUND: 'colorBackground',
  BACKGROUND_SECONDARY: 'colorBackgroundSecondary',
  BORDER: 'colorBorder',
  BORDER_FOCUS: 'colorBorderFocus',
  BORDER_ERROR: 'colorBorderError',
  SEPARATOR: 'colorSeparateLine',
} as const

/**
 * Keys of `theme.spacing`. Several names share one key, so a use such as ERROR_MARGIN can be
 * changed without touching SM.
 */
export const FORM_ITEM_SPACING = {
  XS: 'spacingX1',
  SM: 'spacingX2',
  MD: 'spacingX4',
  LG: 'spacingX6',
  XL: 'spacingX8',
  XXL: 'spacingX12',
  ITEM_PADDING: 'spacingX6',
  SECTION_MARGIN: 'spacingX8',
  ERROR_MARGIN: 'spacingX2',
} as const

/**
 * `font` builds these names from a part and the endings _SIZE, _WEIGHT and _LINE_HEIGHT, so a part
 * needs all three to be usable there. HELPER has only a size.
 */
export const FORM_ITEM_TYPOGRAPHY = {
  LABEL_SIZE: 14,
  INPUT_SIZE: 16,
  ERROR_SIZE: 12,
  HELPER_SIZE: 12,
  LABEL_WEIGHT: '400',
  INPUT_WEIGHT: '400',
  ERROR_WEIGHT: '400',
  LABEL_LINE_HEIGHT: 18,
  INPUT_LINE_HEIGHT: 20,
  ERROR_LINE_HEIGHT: 16,
} as const

/**
 * Plain numbers, used in the styles without theme lookup or `px`.
 */
export const FORM_ITEM_BORDER_RADIUS = { SM: 4, MD: 8, LG: 12, XL: 16 } as const

/**
 * One height drives the offset, blur and elevation: `shadow(2, 0.15)` gives an offset of 2, a
 * radius of 4 and an elevation of 2. Android draws from `elevation`, iOS from the shadow
 * properties.
 */
const shadow = (height: number, shadowOpacity: number) => ({
  shadowColor: '#000',
  shadowOffset: { width: 0, height },
  shadowOpacity,
  shadowRadius: 2 * height,
  elevation: height,
})

export const FORM_ITEM_SHADOWS = { LIGHT: shadow(1, 0.1), MEDIUM: shadow(2, 0.15), HEAVY: shadow(4, 0.2) }

const color = (theme: Theme, name: keyof typeof FORM_ITEM_COLORS) => theme.colors[FORM_ITEM_COLORS[name]]
const space = (theme: Theme, name: keyof typeof FORM_ITEM_SPACING) => theme.spacing[FORM_ITEM_SPACING[name]]

/**
 * `font('ERROR')` gives size 12, weight '400' and line height 16.
 */
const font = (part: 'LABEL' | 'INPUT' | 'ERROR'): TextStyle => ({
  fontSize: FORM_ITEM_TYPOGRAPHY[`${part}_SIZE`],
  fontWeight: FORM_ITEM_TYPOGRAPHY[`${part}_WEIGHT`],
  lineHeight: FORM_ITEM_TYPOGRAPHY[`${part}_LINE_HEIGHT`],
})

export const createFormItemLabelStyle = (theme: Theme, extra?: TextStyle): TextStyle => ({
  ...font('LABEL'),
  color: color(theme, 'TEXT_MAIN'),
  ...extra,
})

/**
 * "focused" looks the same as "normal" or no state; only "error" and "disabled" change the color.
 */
export const createFormItemInputStyle = (
  theme: Theme,
  state?: 'normal' | 'focused' | 'error' | 'disabled',
  extra?: TextStyle,
): TextStyle => ({
  ...font('INPUT'),
  color: color(theme, state === 'error' ? 'TEXT_ERROR' : state === 'disabled' ? 'TEXT_DISABLED' : 'TEXT_MAIN'),
  ...extra,
})

export const createFormItemErrorStyle = (theme: Theme, extra?: TextStyle): TextStyle => ({
  ...font('ERROR'),
  color: color(theme, 'TEXT_ERROR'),
  marginTop: space(theme, 'ERROR_MARGIN'),
  ...extra,
})

export const createFormItemContainerStyle = (theme: Theme, extra?: ViewStyle): ViewStyle => ({
  marginBottom: space(theme, 'SECTION_MARGIN'),
  ...extra,
})

/**
 * The shadow is spread before `extra`, so a caller can replace single shadow properties.
 */
export const createFormItemPopupStyle = (theme: Theme, extra?: ViewStyle): ViewStyle => ({
  borderRadius: FORM_ITEM_BORDER_RADIUS.MD,
  backgroundColor: color(theme, 'BACKGROUND'),
  ...FORM_ITEM_SHADOWS.MEDIUM,
  ...extra,
})

/**
 * A state adds to the row rather than replacing it: "selected" sets a background, "disabled" an
 * opacity. When the test is false, spreading false adds nothing.
 */
export const createFormItemOptionStyle = (
  theme: Theme,
  state?: 'normal' | 'selected' | 'disabled',
  extra?: ViewStyle,
): ViewStyle => ({
  flexDirection: 'row',
  justifyContent: 'space-between',
  alignItems: 'center',
  paddingVertical: space(theme, 'ITEM_PADDING'),
  paddingHorizontal: space(theme, 'LG'),
  borderBottomWidth: px(1),
  borderBottomColor: color(theme, 'SEPARATOR'),
  ...(state === 'selected' && { backgroundColor: color(theme, 'BACKGROUND_SECONDARY') }),
  ...(state === 'disabled' && { opacity: 0.5 }),
  ...extra,
})

/**
 * The styles of all three variants are built and `variant` picks one. Only "outline" has a border,
 * which comes on top of the shared padding.
 */
export const createFormItemButtonStyle = (
  theme: Theme,
  variant: 'primary' | 'secondary' | 'outline' = 'primary',
  extra?: ViewStyle,
): ViewStyle => ({
  borderRadius: FORM_ITEM_BORDER_RADIUS.SM,
  paddingVertical: space(theme, 'MD'),
  paddingHorizontal: space(theme, 'LG'),
  ...{
    primary: { backgroundColor: color(theme, 'PRIMARY') },
    secondary: { backgroundColor: color(theme, 'SECONDARY') },
    outline: { backgroundColor: 'transparent', borderWidth: px(1), borderColor: color(theme, 'BORDER') },
  }[variant],
  ...extra,
})

/**
 * Used twice: with booleans for what the screen is, and with styles for what to change in that
 * case.
 */
type ByScreen<Value> = { isSmallScreen?: Value; isLandscape?: Value }

/**
 * On a small screen in landscape both overrides apply, and the landscape one wins where they set
 * the same property.
 */
export const createResponsiveStyle = (
  base: TextStyle,
  screen: ByScreen<boolean>,
  overrides?: ByScreen<TextStyle>,
): TextStyle => ({
  ...base,
  ...(screen.isSmallScreen && overrides?.isSmallScreen),
  ...(screen.isLandscape && overrides?.isLandscape),
})

/** The tables, and the style functions for a theme. */
export const useFormItemTheme = (theme: Theme) => ({
  FORM_ITEM_COLORS,
  FORM_ITEM_SPACING,
  FORM_ITEM_TYPOGRAPHY,
  FORM_ITEM_BORDER_RADIUS,
  FORM_ITEM_SHADOWS,
  createLabelStyle: createFormItemLabelStyle.bind(null, theme),
  createInputStyle: createFormItemInputStyle.bind(null, theme),
  createErrorStyle: createFormItemErrorStyle.bind(null, theme),
  createContainerStyle: createFormItemContainerStyle.bind(null, theme),
  createPopupStyle: createFormItemPopupStyle.bind(null, theme),
  createOptionStyle: createFormItemOptionStyle.bind(null, theme),
  createButtonStyle: createFormItemButtonStyle.bind(null, theme),
})
