import { amountFmt, formatLocalTime, numberFont, ok_num, ok_str, VXModel } from 'app/utils'
import { Flex, px, Text } from 'design-kit'
import { colorForNum, type DisplayPair } from './figures'

/** What one day has earned. */
export class MFHoldDayIncomeModel extends VXModel {
  date = ok_str(this.data, 'date')
  /** In minor units. */
  amount = ok_num(this.data, 'dailyIncome')
  value_kv: DisplayPair = { text: amountFmt(this.amount, true), color: colorForNum(this.amount, true) }
  /** The length of its bar, from 0 to 1. */
  value_rate = 0

  calRate(scale: number) {
    this.value_rate = Math.abs(this.amount) / scale
  }
}

/** The days of a list, with bars that are measured against the largest of them. */
export function dayIncomesOf(records: readonly unknown[]) {
  const days = records.map(record => MFHoldDayIncomeModel.init(record))
  const largest = days.reduce((most, { amount }) => Math.max(most, Math.abs(amount)), 1)
  for (const day of days) day.calRate(1.06 * largest)
  return days
}

/** A bar on a grey track, for a white ground. */
export const DayIncomeRow = ({ day: { date, value_kv, value_rate } }: { day: MFHoldDayIncomeModel }) => (
  <Flex backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX2" marginBottom="spacingX4">
    <Flex
      justifyContent="space-between"
      height={px(28)}
      paddingHorizontal="spacingX3"
      gap="spacingX3"
      borderRadius="borderRadiusX2"
      style={{ minWidth: `${51 + 49 * value_rate}%`, backgroundColor: value_kv.color }}
    >
      <Text variant="fontT1" color="colorTextWhite">
        {formatLocalTime(date, 'MMM.DD,YYYY')}
      </Text>
      <Text color="colorTextWhite" style={numberFont(px(12))}>
        {value_kv.text}
      </Text>
    </Flex>
  </Flex>
)
