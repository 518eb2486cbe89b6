import { Card } from 'app/components'
import { Box, type BoxProps, Text } from 'design-kit'
import type { ReactNode } from 'react'

/** A section's title, and a line about it. */
export const Heading = ({ title, children }: { title: string; children?: ReactNode }) => (
  <Box marginHorizontal="spacingX8" marginBottom="spacingX6">
    <Text role="heading" variant="fontT4_M" color="colorTextMain">
      {title}
    </Text>
    {!!children && (
      <Text variant="fontT2" color="colorTextNormal" marginTop="spacingX2">
        {children}
      </Text>
    )}
  </Box>
)

/** Without padding at its sides: fields bring their own. */
export const NodeCard = (props: BoxProps) => (
  <Card
    marginHorizontal="spacingX8"
    marginBottom="spacingX8"
    paddingHorizontal="spacingNull"
    paddingBottom="spacingX2"
    {...props}
  />
)
