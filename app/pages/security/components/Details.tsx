import { Flex, Text } from 'design-kit'

/** Labels on the left, values on the right. */
export const Details = ({ values }: { values: Record<string, string | undefined> }) =>
  Object.entries(values).map(([label, value]) => (
    <Flex key={label} alignItems="flex-start" gap="spacingX8">
      <Text variant="fontT3" color="colorTextNormal">
        {label}
      </Text>
      <Text variant="fontT3" color="colorTextMain" textAlign="right" flex={1}>
        {value}
      </Text>
    </Flex>
  ))
