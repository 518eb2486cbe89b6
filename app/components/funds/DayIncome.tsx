import { amountFmt, formatLocalTime, numberFont } from 'app/utils'
import { Flex, px, Text } from 'design-kit'
import { colorForNum } from './figures'

/** What one day has earned. */
export interface DayIncome {
  date?: string
  /** In minor units. */
  dailyIncome?: number
}

/** Adds the length of each day's bar, from 0 to 1, measured against the largest gain or loss. */
export function dayIncomesOf(days: DayIncome[]) {
  const largest = Math.max(1, ...days.map(({ dailyIncome = 0 }) => Math.abs(dailyIncome)))
  return days.map(day => ({ ...day, share: Math.abs(day.dailyIncome ?? 0) / (1.06 * largest) }))
}

/** A bar on a grey track, for a white background. */
export const DayIncomeRow = ({ day: { date, dailyIncome = 0, share } }: { day: DayIncome & { share: number } }) => (
  <Flex backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX2" marginBottom="spacingX4">
    <Flex
      justifyContent="space-between"
      height={px(28)}
      paddingHorizontal="spacingX3"
      gap="spacingX3"
      borderRadius="borderRadiusX2"
      style={{ minWidth: `${51 + 49 * share}%`, backgroundColor: colorForNum(dailyIncome, true) }}
    >
      <Text variant="fontT1" color="colorTextWhite">
        {formatLocalTime(date, 'MMM.DD,YYYY')}
      </Text>
      <Text color="colorTextWhite" style={numberFont(px(12))}>
        {amountFmt(dailyIncome, true)}
      </Text>
    </Flex>
  </Flex>
)
