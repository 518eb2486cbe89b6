import { Box, type BoxProps, Text } from 'design-kit'

/** A card of the pages that take the theme's colours. */
export const PlainCard = ({ title, children, ...box }: BoxProps & { title?: string }) => (
  <Box
    backgroundColor="colorBackgroundWhite"
    borderRadius="borderRadiusX6"
    padding="spacingX8"
    marginTop="spacingX6"
    {...box}
  >
    {!!title && (
      <Text accessibilityRole="header" variant="fontT4_M" color="colorTextMain" marginBottom="spacingX4">
        {title}
      </Text>
    )}
    {children}
  </Box>
)
