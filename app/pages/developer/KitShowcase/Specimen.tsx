import { Box, Flex, Text } from 'design-kit'
import type { ReactNode } from 'react'

interface SpecimenProps {
  title: string
  /** Side by side, on as many lines as needed. */
  inRow?: boolean
  /** For components with their own side margins. */
  isWide?: boolean
  children: ReactNode
}

/** A component in its states, below a caption. */
export function Specimen({ title, inRow, isWide, children }: SpecimenProps) {
  const Frame = inRow ? Flex : Box
  return (
    <Box paddingVertical="spacingX6">
      <Text variant="fontT2" color="colorTextAssist" paddingHorizontal="spacingX8" marginBottom="spacingX4">
        {title}
      </Text>
      <Frame
        gap="spacingX5"
        flexWrap={inRow ? 'wrap' : undefined}
        paddingHorizontal={isWide ? 'spacingNull' : 'spacingX8'}
      >
        {children}
      </Frame>
    </Box>
  )
}
