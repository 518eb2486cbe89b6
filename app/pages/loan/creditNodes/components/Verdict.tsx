import { Box, Text } from 'design-kit'
import type { ReactNode } from 'react'

interface VerdictProps {
  picture: ReactNode
  title?: string
  text?: string
  /** The maximum number of lines of the text. */
  textLines?: number
  /** Under the text, as wide as the page. */
  children?: ReactNode
}

/** The status of an application, as a picture and two lines. */
export const Verdict = ({ picture, title, text, textLines, children }: VerdictProps) => (
  <Box paddingTop="spacingX16" paddingBottom="spacingX8">
    <Box alignItems="center" paddingHorizontal="spacingX4" marginBottom="spacingX12">
      {picture}
      <Text
        accessibilityRole="header"
        variant="fontT6"
        fontWeight="500"
        color="colorTextMain"
        textAlign="center"
        marginTop="spacingX8"
      >
        {title}
      </Text>
      <Text numberOfLines={textLines} variant="fontT3" color="colorTextNormal" textAlign="center" marginTop="spacingX4">
        {text}
      </Text>
    </Box>
    {children}
  </Box>
)
