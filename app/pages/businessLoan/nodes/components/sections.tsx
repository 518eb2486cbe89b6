import { Card } from 'app/components'
import { Box, type BoxProps, Text } from 'design-kit'
import type { ReactNode } from 'react'

/** A section's title, with a line of explanation. */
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

/** Has no padding at its sides: the fields have their own margins. */
export const NodeCard = (props: BoxProps) => (
  <Card
    marginHorizontal="spacingX8"
    marginBottom="spacingX8"
    paddingHorizontal="spacingNull"
    paddingBottom="spacingX2"
    {...props}
  />
)
