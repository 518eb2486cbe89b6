import { ErrorText, Input, useTheme } from 'design-kit'
import type { ComponentProps } from 'react'

interface FieldProps extends ComponentProps<typeof Input.Base> {
  isInvalid?: boolean
  /** The errors of the text; empty ones are left out. */
  errors: (string | undefined)[]
}

/** The kit's text field, for a text that the page validates. */
export function Field({ isInvalid, errors, ...field }: FieldProps) {
  const { colors } = useTheme()
  const shown = errors.filter(error => !!error)
  return (
    <Input.Base
      wingBlank={false}
      autoCapitalize="none"
      autoCorrect={false}
      {...field}
      inputWrapStyle={isInvalid && { borderBottomColor: colors.colorError }}
      description={shown.length > 0 && <ErrorText>{shown.join('\n')}</ErrorText>}
    />
  )
}
