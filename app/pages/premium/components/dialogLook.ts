/*
 * Holds the light look that premium dialogs share, with both buttons shaped by `dialogButton`.
 */
import { type ConfirmProps, theme } from 'design-kit'
import { COLORS } from '../constants'

/**
 * Read from the light theme directly, so these two stay the same when the app is in dark mode.
 */
export const { colorTextMain, colorTextAssist } = theme.lightTheme.colors

export const dialogButton = (backgroundColor: string, color: string) => ({
  style: { backgroundColor, borderWidth: 0 },
  textStyle: { color },
})

/** For `Modal.alert` and `Modal.confirm`. */
export const LIGHT_DIALOG = {
  animationType: 'fade',
  bodyContainerStyle: { backgroundColor: COLORS.panel },
  titleStyle: { color: COLORS.black },
  contentStyle: { color: COLORS.panelText },
  okButtonProps: dialogButton(COLORS.gold, COLORS.black),
  cancelButtonProps: dialogButton(COLORS.panelMuted, COLORS.panelText),
} satisfies ConfirmProps
