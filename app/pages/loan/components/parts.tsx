import { Box, type BoxProps, IconFont, px, Text, type TextProps, useTheme } from 'design-kit'

/** A white card on a grey page. A `gap` also takes the place of the room under its title. */
export const Card = ({ title, children, ...box }: BoxProps & { title?: string }) => (
  <Box backgroundColor="colorBackgroundWhite" borderRadius="borderRadiusX6" padding="spacingX8" {...box}>
    {!!title && (
      <Text
        accessibilityRole="header"
        variant="fontT4_M"
        color="colorTextMain"
        marginBottom={box.gap ? undefined : 'spacingX4'}
      >
        {title}
      </Text>
    )}
    {children}
  </Box>
)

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
