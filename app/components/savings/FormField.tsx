import { type BaseInputProps, IconRight, Input, px, useTheme } from 'design-kit'

/** A labelled line of a form. With `onPress` it opens a picker, and ends in an arrow. */
export function FormField(input: BaseInputProps) {
  const { colors } = useTheme()
  return (
    <Input.Base
      wingBlank={false}
      placeholderStyle={{ fontWeight: '400' }}
      addonInputAfter={input.onPress && <IconRight size={px(18)} color={colors.colorTextAssist} />}
      {...input}
    />
  )
}
