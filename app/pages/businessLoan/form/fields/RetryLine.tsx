import { Box, type BoxProps, Flex, Text, TextLink } from 'design-kit'

/** Says that a part of a form could not be loaded, with a button to try again. */
export const RetryLine = ({ text, onRetry, ...place }: BoxProps & { text: string; onRetry: () => unknown }) => (
  <Flex
    gap="spacingX6"
    paddingHorizontal="spacingX6"
    paddingVertical="spacingX4"
    borderRadius="borderRadiusX4"
    backgroundColor="colorAssistBannerBg"
    {...place}
  >
    <Box flex={1}>
      <Text variant="fontT2" color="colorTargetStatus3">
        {text}
      </Text>
    </Box>
    <TextLink accessibilityRole="button" variant="fontT2_M" color="colorPrimary" onPress={() => void onRetry()}>
      Retry
    </TextLink>
  </Flex>
)
