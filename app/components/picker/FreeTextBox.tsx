/*
 * Draws a multi-line field on a grey panel with a character counter below it. It keeps no text of
 * its own: the caller passes `value` and has to store what `onChange` reports, or the typing is
 * lost.
 */
import { Box, px, Text, TextField, useTheme } from 'design-kit'
import { StyleSheet } from 'react-native'

interface FreeTextBoxProps {
  value: string
  placeholder?: string
  /**
   * Limits typing and is the counter's second number: "Hello" with 128 reads 5/128.
   */
  maxLength: number
  /** In design units. */
  marginBottom: number
  onChange: (text: string) => void
  /**
   * Runs once the box has its place in the layout; `PickerPopup` then scrolls the last option's
   * box into view.
   */
  onLayout?: () => void
}

/** The text box under an option such as "Other". */
export function FreeTextBox({ value, placeholder, maxLength, marginBottom, onChange, onLayout }: FreeTextBoxProps) {
  const { colors } = useTheme()
  return (
    <Box paddingVertical="spacingX4" style={{ marginBottom: px(marginBottom) }} onLayout={onLayout}>
      <Box backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX6" padding="spacingX8">
        <TextField
          multiline
          returnKeyType="done"
          submitBehavior="submit"
          value={value}
          maxLength={maxLength}
          placeholder={placeholder}
          placeholderTextColor={colors.colorTextDisable}
          selectionColor={colors.colorPrimary}
          onChangeText={onChange}
          style={[styles.text, { color: colors.colorTextMain }]}
        />
        <Text variant="fontT2" color="colorTextAssist" textAlign="right">
          {value.length}/{maxLength}
        </Text>
      </Box>
    </Box>
  )
}

/**
 * `minHeight` lets the field grow with its lines, and `textAlignVertical` keeps the first line at
 * the top on Android.
 */
const styles = StyleSheet.create({
  text: { minHeight: px(60), padding: 0, fontSize: px(16), textAlignVertical: 'top' },
})
