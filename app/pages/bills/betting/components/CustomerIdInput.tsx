/*
 * Presets `Field` for the account on a site: it adds a filter for blanks and turns one optional
 * error into both the marking and the text.
 */
import { withoutBlanks } from 'design-kit'
import { Field } from './Field'

interface CustomerIdInputProps {
  value: string
  onChangeText: (text: string) => void
  placeholder?: string
  error?: string
  label?: string
}

/** The user's name or number on a betting site. */
export const CustomerIdInput = ({
  placeholder = 'Enter User ID',
  error,
  label = 'User ID',
  ...field
}: CustomerIdInputProps) => (
  <Field
    accept={withoutBlanks()}
    {...field}
    label={label}
    placeholder={placeholder}
    isInvalid={!!error}
    errors={[error]}
  />
)
