import {
  type BaseInputHandle,
  type BaseInputProps,
  IconRight,
  Input,
  px,
  useDelayedErrorSetter,
  useTheme,
} from 'design-kit'
import { useRef } from 'react'

export interface FormFieldProps extends Omit<BaseInputProps, 'ref'> {
  /** Shows for as long as it is given. */
  error?: string
}

/** A labelled line of a form. With `onPress` it opens a picker, and ends in an arrow. */
export function FormField({ error, ...input }: FormFieldProps) {
  const { colors } = useTheme()
  const field = useRef<BaseInputHandle>(null)
  useDelayedErrorSetter({ inputRef: field, errorText: error, value: input.value })
  return (
    <Input.Base
      wingBlank={false}
      placeholderStyle={{ fontWeight: '400' }}
      addonInputAfter={input.onPress && <IconRight size={px(18)} color={colors.colorTextAssist} />}
      {...input}
      ref={field}
    />
  )
}
