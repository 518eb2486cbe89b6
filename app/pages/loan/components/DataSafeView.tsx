import { Flex, IconFont, palette, px, Text } from 'design-kit'

/** Shown above the button of a step that asks for personal data. */
export const DataSafeView = () => (
  <Flex justifyContent="center" gap="spacingX2" marginBottom="spacingX4">
    <IconFont name="Security" size={px(16)} color={palette.green} />
    <Text variant="fontT2" color="colorTextAssist">
      Kovalo prioritize the security of your data
    </Text>
  </Flex>
)
