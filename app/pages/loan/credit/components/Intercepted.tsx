import { Box, Flex, px, Text, useTheme } from 'design-kit'

/** Why an application is held back, and whom the user can call. */
export function Intercepted({ content, phoneNumbers }: { content?: string; phoneNumbers: string[] }) {
  const { colors } = useTheme()
  return (
    <Box>
      {!!content && (
        <Text variant="fontT3" color="colorTextNormal" textAlign="center">
          {content}
        </Text>
      )}
      <Flex gap="spacingX6" marginTop="spacingX8">
        {phoneNumbers.map(number => (
          <Flex.Item
            key={number}
            alignItems="center"
            justifyContent="center"
            borderRadius="borderRadiusX6"
            backgroundColor="colorBackgroundGray"
            style={{ height: px(48) }}
          >
            <Text selectable variant="fontT4" style={{ color: colors.colorVeltoCashPrimary }}>
              {number}
            </Text>
          </Flex.Item>
        ))}
      </Flex>
    </Box>
  )
}
