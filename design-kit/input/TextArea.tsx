/*
 * Draws a multi-line field in a box of fixed height, with an optional label, counter and brief.
 * The text lives in local state from `useShownText`, which starts from `value`; each edit updates
 * that state first and then tells the owner.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { ONE_PIXEL, px } from '../helpers'
import { isText, Label } from '../Label'
import { Box, Flex, Text } from '../primitives'
import { useTheme } from '../theme'
import { Brief } from './parts'
import { TextField, type TextFieldProps } from './TextField'
import { useShownText } from './useShownText'

export type TextAreaProps = {
  label?: ReactNode
  /**
   * Passed through `px`; it covers the whole box, counter included. A height in `style` overrides
   * it.
   */
  height?: number
  /** The greatest length; a counter then stands under the text. */
  limit?: number
  /**
   * The counter measures the shown text by `length`, in UTF-16 units, so an emoji such as 😀 counts
   * as 2.
   */
  value?: string
  border?: boolean
  onChange?: (text: string) => void
  /** On the bordered box. */
  style?: StyleProp<ViewStyle>
  brief?: ReactNode
  /** Only marks the label. */
  required?: boolean
} & Omit<TextFieldProps, 'ref' | 'value' | 'onChange' | 'style'>

export function TextArea({
  label,
  height = 150,
  limit,
  value = '',
  border = true,
  onChange,
  style,
  brief,
  required = false,
  placeholderTextColor,
  ...rest
}: TextAreaProps) {
  const { colors, spacing } = useTheme()
  // The field and its counter both read this state, so they agree with each other.
  const [text, setText] = useShownText(value)
  return (
    <Box>
      {label != null && (
        <Flex style={{ height: px(40) }}>
          {required && <Text color="colorError">*</Text>}
          <Label variant="fontT3" color="colorTextMain">
            {label}
          </Label>
        </Flex>
      )}
      <Box
        borderRadius="borderRadiusX2"
        style={[{ height: px(height), borderWidth: border ? ONE_PIXEL : 0, borderColor: colors.gray }, style]}
      >
        <TextField
          accessibilityLabel={isText(label) ? String(label) : undefined}
          {...rest}
          multiline
          maxLength={limit ?? rest.maxLength}
          value={text}
          onChangeText={next => {
            setText(next)
            onChange?.(next)
            // The handler here replaces the one spread in from `rest`, so the caller's
            // `onChangeText` has to be called by hand.
            rest.onChangeText?.(next)
          }}
          placeholderTextColor={placeholderTextColor ?? colors.gray300}
          selectionColor={colors.colorPrimary}
          style={[styles.text, { padding: spacing.spacingX2, color: colors.colorTextMain }]}
        />
        {limit !== undefined && (
          <Text variant="fontT3" color="gray300" textAlign="right" padding="spacingX2">
            {`${text.length} / ${limit}`}
          </Text>
        )}
      </Box>
      <Brief brief={brief} style={{ marginTop: spacing.spacingX2 }} />
    </Box>
  )
}

/**
 * `flex` with no minimum height lets the text fill what the counter leaves of the box.
 */
const styles = StyleSheet.create({
  text: {
    flex: 1,
    minHeight: 0,
    fontFamily: '',
    fontSize: px(14),
    textAlignVertical: 'top',
  },
})
