import { Text } from 'design-kit'
import type { StyleProp, TextStyle } from 'react-native'

/** The kit's `required` would add a message of its own to the form's: the fields take only its star. */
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
