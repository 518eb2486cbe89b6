/*
 * Frames its children in a rounded box on the page background, under a header with the title on
 * the left and the safeguard label on the right. The label is an image that the server names
 * separately for the light and the dark theme.
 */
import { LoadWithDefaultImage } from 'app/components'
import { AdaptStyleSheet, mediumFont } from 'app/utils'
import { Box, Flex, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import type { CompensationRefundDetail } from '../service'

interface CardProps {
  title: string
  /** Whose safeguard label stands beside the title. */
  detail: CompensationRefundDetail
  children: ReactNode
}

export function Card({ title, detail, children }: CardProps) {
  const isDark = useTheme().theme === 'dark'
  // There is no fall back from one theme's label to the other's. The address is also the image's
  // key, so a change of theme mounts a new image and keeps no state of the old one.
  const label = isDark ? detail.darkCompensationIcon : detail.compensationIcon
  return (
    <Box backgroundColor="colorBackgroundWhite" style={styles.card}>
      <Flex style={styles.header}>
        <Text accessibilityRole="header" color="colorTextMain" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <LoadWithDefaultImage key={label} source={{ uri: label }} style={styles.label} />
      </Flex>
      {children}
    </Box>
  )
}

const styles = AdaptStyleSheet.create({
  card: {
    marginTop: 12,
    marginHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 8,
    paddingHorizontal: 16,
    borderRadius: 12,
  },
  header: { justifyContent: 'space-between', marginBottom: 8 },
  title: { ...mediumFont(16), flexShrink: 1 },
  label: { width: 147, height: 16 },
})
