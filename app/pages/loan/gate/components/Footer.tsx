import { VeltoWordmark } from 'app/assets/loan/logos'
import { Flex, px, Text, useTheme } from 'design-kit'

/** The foot of the pages about the partner bank. */
export function Footer() {
  const { theme } = useTheme()
  return (
    <Flex justifyContent="center" paddingVertical="spacingX6">
      <VeltoWordmark width={px(59)} height={px(13)} color={theme === 'dark' ? '#FFFFFF' : '#000000'} />
      <Text variant="fontT1" color="colorTextNormal" marginLeft="spacingX2">
        prioritize the security of your data
      </Text>
    </Flex>
  )
}
