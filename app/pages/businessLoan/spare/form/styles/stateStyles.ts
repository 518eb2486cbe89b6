/*
 * Builds style sheets from the theme for containers, labels, inputs, errors and pickers, and picks
 * the styles for a state. Sheet entries are named by a base and a state suffix, and
 * `getStylesByState` relies on this naming. It returns the base style with the state's style after
 * it, since React Native lets later list items win. The shared pieces `frame`, `padding` and
 * `text` give inputs and pickers the same look.
 */
import type { Theme } from 'design-kit'
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'

/**
 * The error and focused entries are empty, so these states leave the container as it is.
 */
export const getContainerStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    container: { marginBottom: spacing.spacingX6 },
    containerDisabled: { opacity: 0.6 },
    containerError: {},
    containerFocused: {},
  })

export function getLabelStyles({ colors, spacing }: Theme) {
  // Each label variant copies this whole style, so it can be used alone as well as on top of
  // `label`.
  const label = { fontSize: 14, lineHeight: 16, color: colors.colorTextMain, marginBottom: spacing.spacingX2 }
  return StyleSheet.create({
    label,
    labelRequired: { ...label },
    labelDisabled: { ...label, color: colors.colorTextNormal },
    labelError: { ...label, color: colors.colorError },
  })
}

/**
 * Shared by the text input and the picker's container, so a change here affects both.
 */
const frame = ({ colors, borderRadii }: Theme) => ({
  borderWidth: 1,
  borderColor: colors.colorBorder,
  borderRadius: borderRadii.borderRadiusX3,
  backgroundColor: colors.colorBackgroundWhite,
})
const padding = ({ spacing }: Theme) => ({ paddingHorizontal: spacing.spacingX4, paddingVertical: spacing.spacingX3 })
const text = ({ colors }: Theme) => ({ fontSize: 16, lineHeight: 20, color: colors.colorTextMain })

/**
 * Unlike the label variants, the focused, error and disabled entries hold only what differs. They
 * must be laid over `input`, or the padding and the border width are lost.
 */
export function getInputStyles(theme: Theme) {
  const { colors } = theme
  return StyleSheet.create({
    input: { ...frame(theme), ...padding(theme), ...text(theme) },
    inputFocused: { borderColor: colors.colorPrimary, backgroundColor: colors.colorBackgroundWhite },
    inputError: { borderColor: colors.colorError, backgroundColor: colors.colorBackgroundWhite },
    inputDisabled: {
      borderColor: colors.colorBorder,
      backgroundColor: colors.colorBackgroundGray,
      color: colors.colorTextNormal,
    },
    inputPlaceholder: { color: colors.colorTextNormal },
  })
}

export const getErrorStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    errorContainer: { marginTop: spacing.spacingX2 },
    errorText: { fontSize: 12, lineHeight: 16, color: colors.colorError },
  })

export function getPickerStyles(theme: Theme) {
  const { colors, spacing, borderRadii } = theme
  // `as const` keeps the literal types that React Native's style types demand; plain strings would
  // not compile.
  const row = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' } as const
  // The line below the header and below each option. Entries that spread `row` and `rule` must put
  // their own values afterwards, as the header does to replace 'space-between' with 'center'.
  const rule = { borderBottomWidth: 1, borderBottomColor: colors.colorSeparateLine }
  return StyleSheet.create({
    pickerContainer: frame(theme),
    pickerInput: { ...row, ...padding(theme), minHeight: 48 },
    pickerText: { ...text(theme), flex: 1 },
    pickerPlaceholder: { ...text(theme), flex: 1, color: colors.colorTextNormal },
    pickerIcon: { marginLeft: spacing.spacingX2 },
    pickerModal: {
      backgroundColor: colors.colorBackgroundWhite,
      borderTopLeftRadius: borderRadii.borderRadiusX4,
      borderTopRightRadius: borderRadii.borderRadiusX4,
    },
    pickerHeader: { ...row, ...rule, justifyContent: 'center', height: 48, paddingHorizontal: spacing.spacingX4 },
    pickerTitle: { fontSize: 16, fontWeight: '600', color: colors.colorTextMain },
    pickerBody: { maxHeight: 300, paddingHorizontal: spacing.spacingX4 },
    pickerOption: { ...row, ...rule, paddingVertical: spacing.spacingX4 },
    pickerOptionText: { fontSize: 14, lineHeight: 16, color: colors.colorTextMain, flex: 1 },
    pickerOptionSelected: { backgroundColor: colors.colorBackgroundGray },
  })
}

/** Returns a list with the extra style at the end. */
export function mergeStyles(style: StyleProp<TextStyle>, extra?: StyleProp<TextStyle>): StyleProp<TextStyle> {
  // Without an extra style the given value is returned as it is, not wrapped in a list.
  if (!extra) return style
  // An existing list is copied, so the caller's list is not changed.
  return Array.isArray(style) ? [...style, extra] : [style, extra]
}

/**
 * A state not listed here, such as "normal", gets the base style alone.
 */
const SUFFIXES: Record<string, string | undefined> = { focused: 'Focused', error: 'Error', disabled: 'Disabled' }

/**
 * For "error" and "input" this gives [sheet.input, sheet.inputError]. If the sheet has no entry
 * for the state, the base style is returned alone.
 */
export const getStylesByState = (sheet: Record<string, TextStyle>, state: string, baseName: string) =>
  mergeStyles(sheet[baseName], SUFFIXES[state] ? sheet[baseName + SUFFIXES[state]] : undefined)
