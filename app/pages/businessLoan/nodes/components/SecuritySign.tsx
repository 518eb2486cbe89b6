/*
 * Shows a centred security icon and a fixed sentence about data protection, coloured from the
 * theme and without props or state.
 */
import { Flex, IconFont, px, Text, useTheme } from 'design-kit'

export function SecuritySign() {
  const { colors } = useTheme()
  return (
    <Flex justifyContent="center" gap="spacingX2" marginVertical="spacingX4">
      <IconFont name="Security" size={px(16)} color={colors.colorPrimary} />
      <Text variant="fontT2" color="colorTextNormal">
        Kovalo prioritize the security of your data
      </Text>
    </Flex>
  )
}
