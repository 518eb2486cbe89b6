/*
 * Shows an optional title, numbered rich texts and then free children in one card, each part left
 * out if it is not given.
 */
import { Card, RichTextRenderer } from 'app/components'
import { Box, Flex, px, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'

type NoticeCardProps = {
  title?: string
  /** Rich texts, shown with numbers. */
  lines?: string[]
  children?: ReactNode
}

export function NoticeCard({ title, lines = [], children }: NoticeCardProps) {
  const { colors } = useTheme()
  // Number and text share this font, so that the number lines up with the first line of its text.
  const font = { fontSize: px(12), lineHeight: px(18), color: colors.colorTextNormal }
  return (
    <Card gap="spacingX4">
      {!!title && (
        <Text variant="fontT3_M" color="colorTextMain">
          {title}
        </Text>
      )}
      {lines.map((line, index) => (
        <Flex key={`${index}${line}`} alignItems="flex-start" gap="spacingX2">
          <Text style={font}>{index + 1}.</Text>
          <Box flex={1}>
            <RichTextRenderer htmlContent={line} textStyle={font} />
          </Box>
        </Flex>
      ))}
      {children}
    </Card>
  )
}
