/*
 * Shows a code as a row of cells and takes the input through a single text field laid over them.
 * The parent owns the code: typed text leaves through onChange and returns as `code`, which fills
 * both the cells and the field.
 */
import { AdaptStyleSheet, numberFont } from 'app/utils'
import { Box, digits, Text, TextField } from 'design-kit'
import type { Ref } from 'react'
import { StyleSheet, type TextInputInstance, View } from 'react-native'
import { useTileStyle } from '../../../components/tiles'

interface CodeCellsProps {
  /**
   * Goes to the text field, so the parent can focus it after sending a code.
   */
  ref?: Ref<TextInputInstance>
  length: number
  code: string
  onChange: (code: string) => void
}

/** One cell for each digit. An invisible text field covers them all, so that pasting, autofill and backspace work. */
export function CodeCells({ ref, length, code, onChange }: CodeCellsProps) {
  // Marks the cell that is filled next: for "12" the one at index 2. A complete code marks none.
  const tileStyle = useTileStyle()
  return (
    <Box flexDirection="row" justifyContent="center" gap="spacingX8">
      {Array.from({ length }, (_, at) => at).map(at => (
        <View key={at} style={[styles.cell, tileStyle(at === code.length)]}>
          <Text color="colorTextMain" style={styles.digit}>
            {code[at]}
          </Text>
        </View>
      ))}
      <TextField
        ref={ref}
        aria-label="Verification code"
        caretHidden
        autoComplete="one-time-code"
        keyboardType="number-pad"
        value={code}
        style={[StyleSheet.absoluteFill, styles.unseen]}
        accept={digits(length)}
        onChangeText={onChange}
      />
    </Box>
  )
}

const styles = AdaptStyleSheet.create({
  cell: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  digit: { ...numberFont(24), lineHeight: 32 },
  // iOS sends no touches to a fully transparent view.
  unseen: { opacity: 0.011, color: 'transparent' },
})
