import { Text } from 'design-kit'
import type { StyleProp, TextStyle } from 'react-native'

/** The kit's `required` would show a second error message, so the fields only use its star. */
export function FieldLabel({
  text,
  required,
  style,
}: {
  text: string
  required?: boolean
  style?: StyleProp<TextStyle>
}) {
  return (
    <Text variant="fontT2" color="colorTextMain" style={style}>
      {required && <Text color="colorError">*</Text>}
      {text}
    </Text>
  )
}
