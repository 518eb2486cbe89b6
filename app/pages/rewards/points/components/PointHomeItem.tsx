/*
 * Draws one statement row: channel, signed amount, time and balance. A tap opens the host's detail
 * page, except on the time of a claimed item, where it unfolds a second line. The row keeps only
 * which item is unfolded, and it compares that with the item it is given now.
 */
import { CoinPicture } from 'app/assets/point/pictures'
import RNBridge from 'app/bridge'
import { AdaptStyleSheet, amountFormat, formatLocalTime, isFastClick, isIOS } from 'app/utils'
import { Box, Flex, IconFont, ONE_PIXEL, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Pressable } from 'react-native'
import type { StatementRow } from '../service'

const timeText = (time: number | undefined) => formatLocalTime(time, 'MMM DD, YYYY, HH:mm')

/**
 * The two platforms have different page names and also different parameter names for the same id,
 * so a change to one has to be made in the other as well. The fast-click check keeps a double tap
 * from opening the page twice.
 */
function openDetail({ loyaltyOrderId }: StatementRow) {
  if (isFastClick()) return
  if (isIOS()) RNBridge.navigateToPage('points/detail', { loyaltyOrderId })
  else RNBridge.navigateToPage('/main/points_billdetail', { LOYALTY_ORDER_ID: loyaltyOrderId })
}

/** One movement of points. */
export function PointHomeItem({ item }: { item: StatementRow }) {
  const { colors } = useTheme()
  // Rows are recycled, so this stores which item is expanded.
  const [unfolded, setUnfolded] = useState<StatementRow>()
  // Compared by object, so a recycled row that receives another item starts folded without a
  // reset. Rows loaded again are new objects and therefore fold too.
  const isUnfolded = unfolded === item
  // A missing time becomes 0, which the checks below treat as "no such time".
  const { claimTime = 0, obtainTime = 0 } = item
  // Any type other than "C", a missing one included, is drawn as a debit with a minus sign.
  const isCredit = item.dcType === 'C'

  // The outer area is not accessible as one element, so that a screen reader can reach the two
  // buttons inside it. Taps between them still open the detail. The innermost Pressable takes a
  // touch, so unfolding the times does not open the page as well.
  return (
    <Pressable
      accessible={false}
      onPress={() => openDetail(item)}
      style={[styles.row, { borderColor: colors.colorSeparateLine }]}
    >
      <CoinPicture size={px(28)} sign="naira" />
      <Box flex={1} gap="spacingX2">
        <Pressable accessibilityRole="button" onPress={() => openDetail(item)}>
          <Flex gap="spacingX4">
            <Text variant="fontT3" color="colorTextMain" numberOfLines={1} flex={1}>
              {item.cashbackBusinessChannel}
            </Text>
            <Text variant="fontT3_M" color={isCredit ? 'colorPrimary' : 'colorTextMain'}>
              {isCredit ? '+₦' : '-₦'}
              {amountFormat(item.drCrAmount)}
            </Text>
          </Flex>
        </Pressable>
        <Flex gap="spacingX2" alignItems="flex-start" justifyContent="space-between">
          <Pressable
            accessibilityRole="button"
            hitSlop={8}
            onPress={() => (claimTime > 0 ? setUnfolded(isUnfolded ? undefined : item) : openDetail(item))}
            style={styles.times}
          >
            <Flex gap="spacingX1">
              <Text variant="fontT1" color="colorTextAssist" flexShrink={1}>
                {claimTime > 0 ? `Earned Time: ${timeText(claimTime)}` : timeText(item.createTime)}
              </Text>
              {obtainTime > 0 && (
                <IconFont name={isUnfolded ? 'up' : 'down'} size={px(12)} color={colors.colorTextAssist} />
              )}
            </Flex>
            {isUnfolded && obtainTime > 0 && (
              <Text variant="fontT1" color="colorTextAssist">
                Issued Time: {timeText(obtainTime)}
              </Text>
            )}
          </Pressable>
          <Text variant="fontT1" color="colorTextAssist">
            Total: ₦{amountFormat(item.accountAmount)}
          </Text>
        </Flex>
      </Box>
    </Pressable>
  )
}

/**
 * The times may shrink, so a long date wraps instead of pushing the total out of the row.
 */
const styles = AdaptStyleSheet.create({
  row: { flexDirection: 'row', gap: px(8), marginHorizontal: 16, paddingVertical: 14, borderBottomWidth: ONE_PIXEL },
  times: { flexShrink: 1, gap: px(4) },
})
