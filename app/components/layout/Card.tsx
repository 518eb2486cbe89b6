import { Box, Text } from 'design-kit'
import type { ComponentProps } from 'react'

/** A white card on a grey page. A `gap` also replaces the space under its title. */
export const Card = ({ title, children, ...box }: ComponentProps<typeof Box> & { title?: string }) => (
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
