/*
 * Holds fixed sizes for form parts and small functions that turn them, with the theme's colors and
 * spacing, into React Native styles. The functions keep no state and return their results
 * directly. Most sizes are scaled with `px` where a style is built.
 */
import { px, type Theme } from 'design-kit'
import type { TextStyle, ViewStyle } from 'react-native'

/** In design units, except the duration, which is in ms. */
export const BASE_STYLES = {
  LABEL: { fontSize: 14, fontWeight: '400' },
  INPUT: { fontSize: 16, lineHeight: 20 },
  POPUP: { MAX_HEIGHT: 300, ITEM_HEIGHT: 50, MARGIN_BOTTOM: 16, BORDER_RADIUS: 8 },
  SPACING: { BUTTON_MARGIN: 8, ERROR_MARGIN_TOP: 8, ITEM_PADDING_VERTICAL: 12, ITEM_PADDING_HORIZONTAL: 16 },
  BORDER: { WIDTH: 1, RADIUS: 4 },
  ANIMATION: { DURATION: 200 },
} as const

const { LABEL, POPUP, SPACING, BORDER } = BASE_STYLES

/**
 * `extra` is spread last, so it can replace the color and the font values.
 */
export const createLabelStyle = ({ colors }: Theme, extra?: TextStyle): TextStyle => ({
  ...LABEL,
  color: colors.colorTextNormal,
  ...extra,
})

export const createInputTextColor = ({ colors }: Theme) => colors.colorTextMain

export const createIconColor = ({ colors }: Theme, disabled?: boolean) =>
  disabled ? colors.colorTextDisabled : colors.colorTextNormal

export const createErrorStyle = ({ spacing }: Theme): ViewStyle => ({ marginTop: spacing.spacingX2 })

export const createPopupScrollStyle = (maxHeight: number = POPUP.MAX_HEIGHT): ViewStyle => ({
  marginBottom: px(POPUP.MARGIN_BOTTOM),
  maxHeight,
})

/**
 * `disabled` only dims the row; the caller has to block presses.
 */
export const createPopupItemStyle = (disabled?: boolean): ViewStyle => ({
  flexDirection: 'row',
  justifyContent: 'space-between',
  alignItems: 'center',
  height: px(POPUP.ITEM_HEIGHT),
  paddingVertical: px(SPACING.ITEM_PADDING_VERTICAL),
  paddingHorizontal: px(SPACING.ITEM_PADDING_HORIZONTAL),
  borderBottomWidth: px(BORDER.WIDTH),
  opacity: disabled ? 0.5 : 1,
})

/**
 * A plain number rather than a style object, to be assigned to a margin property.
 */
export const createButtonMarginStyle = () => px(SPACING.BUTTON_MARGIN)

/**
 * Landscape wins over a small screen: 300 * 0.6 = 180 even if both are set, 300 * 0.8 = 240 for a
 * small screen alone, and 300 with no argument.
 */
export const createResponsivePopupHeight = ({ isSmallScreen = false, isLandscape = false } = {}) =>
  POPUP.MAX_HEIGHT * (isLandscape ? 0.6 : isSmallScreen ? 0.8 : 1)

export const mergeStyles = (first?: TextStyle, second?: TextStyle): TextStyle => ({ ...first, ...second })

export const createConditionalStyle = <Style>(condition: boolean, first: Style, second: Style) =>
  condition ? first : second

/**
 * A state without an entry gets `normal`. The chosen style is returned alone, not merged over
 * `normal`.
 */
export const createStateStyle = <Style>(state: string, styles: { normal: Style } & Record<string, Style>) =>
  styles[state] ?? styles.normal
