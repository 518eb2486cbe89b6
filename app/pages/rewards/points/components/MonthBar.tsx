/*
 * Shows the chosen month as a button, with that month's credited and debited totals beside it. It
 * keeps no state: a tap only calls onPress, and the parent passes in the new month and totals.
 */
import { CoinPicture } from 'app/assets/point/pictures'
import { amountFormat, formatLocalTime } from 'app/utils'
import { Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { TouchableOpacity } from 'react-native'
import type { MonthTotals } from '../service'

/** `totals` is undefined until the month has loaded. */
export function MonthBar({ month, totals, onPress }: { month: number; totals?: MonthTotals; onPress: () => void }) {
  const { colors } = useTheme()
  // The month stays tappable while totals is undefined, so another one can be picked before the
  // first has loaded. The label has no year: March 2023 and March 2024 both read "Mar".
  return (
    <Flex
      backgroundColor="colorBackgroundGray"
      paddingHorizontal="spacingX8"
      height={px(40)}
      justifyContent="space-between"
    >
      <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={onPress}>
        <Flex gap="spacingX1">
          <Text variant="fontT4_M" color="colorTextMain">
            {formatLocalTime(month, 'MMM')}
          </Text>
          <IconFont name="ArrowFill" size={px(14)} color={colors.colorTextMain} />
        </Flex>
      </TouchableOpacity>
      {totals && (
        <Flex gap="spacingX2">
          <CoinPicture size={px(14)} tone="purple" sign="in" />
          <Text variant="fontT2" color="colorPrimary" marginRight="spacingX4">
            ₦{amountFormat(totals.C)}
          </Text>
          <CoinPicture size={px(14)} tone="grey" sign="out" />
          <Text variant="fontT2" color="colorTextMain">
            ₦{amountFormat(totals.D)}
          </Text>
        </Flex>
      )}
    </Flex>
  )
}
