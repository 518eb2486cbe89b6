import { LoadWithDefaultImage } from 'app/components'
import { AdaptStyleSheet, getAmountWithCurrency, mediumFont, pxToDp } from 'app/utils'
import { Box, Flex, IconRight, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { TouchableOpacity } from 'react-native'
import type { CompensationRefundDetail } from '../service'

interface CardProps {
  title: string
  /** Whose safeguard label stands beside the title. */
  detail: CompensationRefundDetail
  children: ReactNode
}

export function Card({ title, detail, children }: CardProps) {
  const isDark = useTheme().theme === 'dark'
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

interface ItemViewProps {
  label: string
  value?: string
  valueTextColor?: string
  showArrowRight?: boolean
  subValue?: string
  onItemViewClick?: () => void
}

/** A row of a card. Only its right side can be pressed. */
export function ItemView({ label, value, valueTextColor, showArrowRight, subValue, onItemViewClick }: ItemViewProps) {
  const { colors } = useTheme()
  return (
    <Flex alignItems="flex-start" style={styles.row}>
      <Text variant="fontT3" color="colorTextAssist" style={styles.line}>
        {label}
      </Text>
      <TouchableOpacity
        accessibilityRole={onItemViewClick && 'button'}
        accessibilityLabel={onItemViewClick && label}
        disabled={!onItemViewClick}
        hitSlop={12}
        onPress={onItemViewClick}
        style={styles.value}
      >
        <Flex>
          <Text
            variant="fontT3"
            textAlign="right"
            numberOfLines={1}
            flexShrink={1}
            style={[styles.line, { color: valueTextColor || colors.colorTextMain }]}
          >
            {value}
          </Text>
          {showArrowRight && <IconRight size={pxToDp(16)} color={colors.colorTextAssist} />}
        </Flex>
        {!!subValue && (
          <Text variant="fontT2" color="colorTextAssist" textAlign="right">
            {subValue}
          </Text>
        )}
      </TouchableOpacity>
    </Flex>
  )
}

export const naira = (amount?: number) => getAmountWithCurrency(amount, true, 2)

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
  row: { marginVertical: 12 },
  line: { lineHeight: 20 },
  value: { flex: 1, alignItems: 'flex-end', marginLeft: 16 },
})
