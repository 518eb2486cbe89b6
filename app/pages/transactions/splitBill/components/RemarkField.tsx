/*
 * A text field for the remark whose text belongs to the caller, while its height is kept here and
 * follows the measured content.
 */
import { Card } from 'app/components'
import { AdaptStyleSheet, pxToDp } from 'app/utils'
import { TextField, useTheme } from 'design-kit'
import { useState } from 'react'

/**
 * Matches the `lineHeight` of 20 in the styles, so an empty field is one line high.
 */
const LINE = pxToDp(20)
const MAX_LENGTH = 100

interface RemarkFieldProps {
  value: string
  onChange: (value: string) => void
}

/** The purpose of the bill. Grows with its text. */
export function RemarkField({ value, onChange }: RemarkFieldProps) {
  const { colors } = useTheme()
  // Set from the reported content height but never below `LINE`, so deleting all text cannot
  // collapse the field.
  const [height, setHeight] = useState(LINE)
  return (
    <Card>
      <TextField
        multiline
        accessibilityLabel="Remark"
        maxLength={MAX_LENGTH}
        value={value}
        onChangeText={onChange}
        onContentSizeChange={({ nativeEvent }) => setHeight(Math.max(LINE, nativeEvent.contentSize.height))}
        placeholder="What is it for?"
        placeholderTextColor={colors.colorTextAssist}
        selectionColor={colors.colorPrimary}
        style={[styles.input, { height, color: colors.colorTextMain }]}
      />
    </Card>
  )
}

const styles = AdaptStyleSheet.create({
  input: { padding: 0, fontSize: 14, lineHeight: 20, textAlignVertical: 'top' },
})
