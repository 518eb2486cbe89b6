import { IconFont, px, Text, type TextProps, useTheme } from 'design-kit'

export { Card } from 'app/components'

/** At the end of a row that leads on, or of a field that opens a sheet. */
export function Arrow({ name = 'right', color }: { name?: 'right' | 'down' | 'up'; color?: string }) {
  const { colors } = useTheme()
  return <IconFont name={name} size={px(16)} color={color ?? colors.colorTextAssist} />
}

/** What is wrong with the field above it, if anything. */
export const ErrorLine = ({ text, ...look }: TextProps & { text?: string | false }) =>
  !!text && (
    <Text variant="fontT2" color="colorError" marginTop="spacingX2" {...look}>
      {text}
    </Text>
  )
