/*
 * Puts a title and the safeguard label above its children, on the shared card of the app. Both
 * states of the page, the transfer before an application and the refund after it, are built on it,
 * so they keep the same head and margins.
 */
import { Card, LoadWithDefaultImage } from 'app/components'
import { AdaptStyleSheet, mediumFont } from 'app/utils'
import { Flex, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import type { CompensationRefundDetail } from '../service'

interface SafeguardCardProps {
  title: string
  /** Its safeguard label is shown beside the title. */
  detail: CompensationRefundDetail
  children: ReactNode
}

export function SafeguardCard({ title, detail, children }: SafeguardCardProps) {
  const isDark = useTheme().theme === 'dark'
  // Picks the image for the current theme. As the image's key it also forces a fresh mount when
  // the theme changes, so a load state of the previous label cannot linger.
  const label = isDark ? detail.darkCompensationIcon : detail.compensationIcon
  return (
    <Card marginTop="spacingX6" marginHorizontal="spacingX8" paddingBottom="spacingX4">
      <Flex style={styles.header}>
        <Text accessibilityRole="header" color="colorTextMain" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <LoadWithDefaultImage key={label} source={{ uri: label }} style={styles.label} />
      </Flex>
      {children}
    </Card>
  )
}

const styles = AdaptStyleSheet.create({
  header: { justifyContent: 'space-between', marginBottom: 8 },
  title: { ...mediumFont(16), flexShrink: 1 },
  label: { width: 147, height: 16 },
})
