/*
 * Turns a list of messages into a box with one text for each, or into nothing if the list is empty
 * or `visible` is false. The display type decides the frame, the margins and the text size. The
 * severity only colours a framed box; the text keeps the error colour in each case. The caller's
 * styles come last, so they override the computed ones.
 */
import { Box, px, Text, type Theme, useTheme } from 'design-kit'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import type { ErrorDisplayType, ErrorSeverity } from './model'

export interface ErrorLook {
  /** The colour of a banner or a tooltip. */
  severity?: ErrorSeverity
  displayType?: ErrorDisplayType
  visible?: boolean
  /** The limit for each message. */
  maxLines?: number
  /**
   * Also the prefix for each text: 'x' gives 'x-message-0' for the first message.
   */
  testID?: string
  containerStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

function severityColors({ colors }: Theme, severity: ErrorSeverity): ViewStyle {
  if (severity === 'warning')
    return { backgroundColor: 'rgba(255, 165, 0, 0.1)', borderColor: colors.colorTextSecondary }
  if (severity === 'info') return { backgroundColor: 'rgba(0, 123, 255, 0.1)', borderColor: colors.colorTextSecondary }
  return { backgroundColor: colors.colorErrorBackground, borderColor: colors.colorError }
}

/**
 * Only a banner and a tooltip get a border and a background. Inline and modal errors are bare
 * text, so the severity changes nothing there, and of these two only inline is indented.
 */
function getErrorStyleConfig(theme: Theme, severity: ErrorSeverity, displayType: ErrorDisplayType): ViewStyle {
  const framed = { ...severityColors(theme, severity), borderWidth: px(1) }
  if (displayType === 'banner')
    return { ...framed, borderRadius: px(2), padding: px(6), marginTop: px(4), marginHorizontal: px(8) }
  if (displayType === 'tooltip') return { ...framed, borderRadius: px(4), padding: px(4), marginTop: px(2) }
  return { marginTop: px(2), marginStart: displayType === 'inline' ? px(16) : 0 }
}

/**
 * The line height is the size plus 4, added before scaling: a banner gets px(14) and px(18), an
 * inline error px(12) and px(16).
 */
function getTextStyle(displayType: ErrorDisplayType): TextStyle {
  const size = { inline: 12, modal: 12, tooltip: 13, banner: 14 }[displayType] ?? 12
  return { fontSize: px(size), lineHeight: px(size + 4) }
}

/** Renders all error displays. Even tooltips are part of the layout: nothing floats. */
export function ErrorLines({
  messages,
  severity = 'error',
  displayType = 'inline',
  visible = true,
  maxLines = 3,
  testID,
  boxTestID,
  containerStyle,
  style,
  textStyle,
}: ErrorLook & { messages: string[]; boxTestID?: string }) {
  const theme = useTheme()
  if (!visible || messages.length === 0) return null
  return (
    <Box
      accessibilityLiveRegion="polite"
      testID={boxTestID}
      style={[getErrorStyleConfig(theme, severity, displayType), containerStyle, style]}
    >
      {messages.map((message, index) => (
        <Text
          key={index}
          color="colorError"
          numberOfLines={maxLines}
          testID={`${testID}-message-${index}`}
          style={[getTextStyle(displayType), textStyle]}
        >
          {message}
        </Text>
      ))}
    </Box>
  )
}
