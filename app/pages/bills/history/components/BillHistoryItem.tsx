/*
 * Draws a row of the bill history: logo, title and time on the left, the amount and either a
 * status or a "Buy Again" button on the right. The rules for texts, colours and months come from
 * `../model`, and taps are handed to the two callbacks of the page. The row keeps no state of its
 * own.
 */
import { AdaptStyleSheet, formatLocalTime, getAmountWithCurrency, useToday } from 'app/utils'
import { Box, px, Text } from 'design-kit'
import { Pressable, TouchableOpacity, View } from 'react-native'
import { BillerLogo } from '../../components/BillerLogo'
import { FIGURES, light } from '../../look'
import { getTimeText, getTitle, isDataBundle, isGiftCard, isSuccess, opensMonth, statusOf } from '../model'
import type { BillHistoryRecord } from '../service'

interface BillHistoryItemProps {
  item: BillHistoryRecord
  index: number
  /**
   * All loaded rows, because a row needs the one before it to know whether it opens a month. For
   * index 0 that is undefined, which counts as a new month.
   */
  list: BillHistoryRecord[]
  callback: (record: BillHistoryRecord) => void
  buyAgain: (record: BillHistoryRecord) => void
}

/** One purchase. The first one of a month has the month's name above it. */
export function BillHistoryItem({ item, index, list, callback, buyAgain }: BillHistoryItemProps) {
  const status = statusOf(item.orderStatus)
  const isPaid = isSuccess(item.orderStatus)
  // The button takes the place of the status text. A gift card with status 5 shows "Buy Again", a
  // trip with status 5 shows "Successful", and a gift card with status 2 shows "Failed".
  const canBuyAgain = isPaid && (isDataBundle(item) || isGiftCard(item))
  // The outer touchable is not accessible, as it would otherwise hide the two buttons inside it
  // from a screen reader. The title therefore repeats its `onPress`. The innermost touchable takes
  // a tap, so "Buy Again" does not open the detail as well. `useToday` is a hook: keep its call
  // outside the conditional parts.
  return (
    <View>
      {opensMonth(item, list[index - 1]) && (
        <View style={styles.month}>
          <Text variant="fontT3" color="colorTextAssist" fontWeight="700">
            {formatLocalTime(item.createTime, 'MMMM')}
          </Text>
        </View>
      )}
      <TouchableOpacity accessible={false} activeOpacity={0.9} onPress={() => callback(item)} style={styles.row}>
        <BillerLogo uri={isGiftCard(item) ? item.billerLogo : item.icon} size={32} />
        <Pressable accessibilityRole="button" onPress={() => callback(item)} style={[styles.column, styles.title]}>
          <Text variant="fontT3" color="colorTextMain" numberOfLines={1}>
            {getTitle(item)}
          </Text>
          <Text variant="fontT2" color="colorTextAssist">
            {getTimeText(item, useToday())}
          </Text>
        </Pressable>
        <Box alignItems="flex-end" style={styles.column}>
          <Text variant="fontT3" color={isPaid ? 'black' : 'gray'} style={FIGURES}>
            -{getAmountWithCurrency(item.payAmount)}
          </Text>
          {canBuyAgain ? (
            <TouchableOpacity
              accessibilityRole="button"
              hitSlop={10}
              onPress={() => buyAgain(item)}
              style={styles.pill}
            >
              <Text variant="fontT2" color="colorPrimary" fontWeight="700">
                Buy Again
              </Text>
            </TouchableOpacity>
          ) : (
            <Text variant={status.variant} color={status.color}>
              {status.text}
            </Text>
          )}
        </Box>
      </TouchableOpacity>
    </View>
  )
}

/**
 * Both text columns share the fixed height of `column`, so their upper and lower lines stay level
 * across the row.
 */
const styles = AdaptStyleSheet.create({
  month: { height: 30, marginTop: 10, paddingLeft: 12, justifyContent: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 12,
    backgroundColor: light.white,
    borderBottomWidth: 1,
    borderBottomColor: light.colorSeparateLine,
  },
  title: { flex: 1 },
  column: { height: 44, marginLeft: 10, justifyContent: 'space-between' },
  pill: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: px(16),
    backgroundColor: light.colorPrimarySecondary,
  },
})
