import { Card } from 'app/components'
import { Box, Flex, Text } from 'design-kit'
import type { ReactNode } from 'react'

/** A tinted line that explains a protection. The card with its settings overlaps its lower end. */
export const TipBox = ({ icon, tip, children }: { icon: ReactNode; tip: string; children: ReactNode }) => (
  <Box backgroundColor="colorPrimarySecondary" borderRadius="borderRadiusX6">
    <Flex gap="spacingX5" paddingVertical="spacingX6" paddingHorizontal="spacingX8">
      {icon}
      <Text variant="fontT2" color="colorTextMain" flex={1}>
        {tip}
      </Text>
    </Flex>
    <Card>{children}</Card>
  </Box>
)
