/*
 * Draws one commission as a row that can be tapped: logo, title, time and amount. The history page
 * and the home share it; each passes its own callback, which gets the whole record and picks the
 * order number from it.
 */
import { AdaptStyleSheet, amountFormat, numberFont, useToday } from 'app/utils'
import { Box, px, Text } from 'design-kit'
import { Image, TouchableOpacity } from 'react-native'
import { light } from '../../look'
import { createTimeString } from '../../times'
import { commissionLogo } from '../constants'
import type { BucketDataCommissionRecord } from '../service'

interface BucketDataHistoryItemProps {
  item: BucketDataCommissionRecord
  callback: (record: BucketDataCommissionRecord) => void
}

/** One commission. */
export function BucketDataHistoryItem({ item, callback }: BucketDataHistoryItemProps) {
  // useToday is a hook, so its call inside the JSX must stay unconditional. The plus sign is fixed
  // text and does not depend on payAmount.
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={() => callback(item)} style={styles.row}>
      <Image source={{ uri: commissionLogo() }} style={styles.logo} />
      <Box flex={1} marginHorizontal="spacingX5">
        <Text variant="fontT3" color="colorTextMain" numberOfLines={1}>
          {item.orderTitle}
        </Text>
        <Text variant="fontT2" color="colorTextAssist" marginTop="spacingX2">
          {createTimeString(item.completeTime, useToday())}
        </Text>
      </Box>
      <Text color="colorTextMain" style={styles.amount}>
        +{amountFormat(item.payAmount)}
      </Text>
    </TouchableOpacity>
  )
}

/**
 * The fixed height keeps the rows equal; a long title is cut to one line instead of making its row
 * taller.
 */
const styles = AdaptStyleSheet.create({
  row: {
    height: 84,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: light.colorSeparateLine,
  },
  logo: { width: 48, height: 48, borderRadius: px(12) },
  amount: numberFont(16),
})
