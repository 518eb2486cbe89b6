/*
 * Lays out a white, rounded card; an empty title leaves out the heading and with it the gap above
 * the children.
 */
import { mediumFont } from 'app/utils'
import { Box, px, Text } from 'design-kit'
import type { ReactNode } from 'react'

export const Card = ({ title, children }: { title?: string; children: ReactNode }) => (
  <Box backgroundColor="colorBackgroundWhite" borderRadius="borderRadiusX6" padding="spacingX8" gap="spacingX8">
    {!!title && (
      <Text accessibilityRole="header" color="colorTextMain" style={mediumFont(px(16))}>
        {title}
      </Text>
    )}
    {children}
  </Box>
)
