import { AdaptStyleSheet, formatLocalTime, mediumFont, numberFont, pxToDp } from 'app/utils'
import { Text } from 'design-kit'
import { View } from 'react-native'
import { formatNaira } from '../model'
import { EXPENSE, INCOME, INK } from './colors'
import type { MonthSummary } from './months'

const SIZE = 16
/** So many characters, in all three amounts, fill the row at full size. */
const FULL_ROW = 30

/** What a month took, brought and left. It names the month: the user may have picked another one on the chart below. */
export function SummaryCard({ selected }: { selected: MonthSummary }) {
  const columns = [
    { label: 'Expenses', amount: formatNaira(selected.monthlyExpense), color: EXPENSE, textAlign: 'left' },
    { label: 'Income', amount: formatNaira(selected.monthlyIncome), color: INCOME, textAlign: 'center' },
    { label: 'Net Savings', amount: formatNaira(selected.monthLyNetSavings), color: INK, textAlign: 'right' },
  ] as const
  const length = columns.reduce((sum, { amount }) => sum + amount.length, 0)
  // Very large amounts shrink together, so that they stay whole and alike.
  const fontSize = pxToDp(SIZE * Math.min(1, FULL_ROW / length))
  return (
    <View style={styles.card}>
      <Text style={styles.month}>{formatLocalTime(selected.yearMonth, 'MMMM YYYY')}</Text>
      <View style={styles.row}>
        {columns.map(({ label, amount, color, textAlign }) => (
          <View key={label} style={styles.column}>
            <Text style={[styles.label, { textAlign }]}>{label}</Text>
            <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.amount, { color, textAlign, fontSize }]}>
              {amount}
            </Text>
          </View>
        ))}
      </View>
    </View>
  )
}

const styles = AdaptStyleSheet.create({
  card: { marginBottom: 12 },
  /** Keeps its place while there is no month yet. */
  month: { ...mediumFont(14, INK), lineHeight: 20, marginBottom: 8 },
  row: { flexDirection: 'row', columnGap: 8 },
  /** Longer amounts take more of the row. */
  column: { flexGrow: 1, flexShrink: 1 },
  label: { fontSize: 12, lineHeight: 16, color: INK, opacity: 0.6 },
  amount: { ...numberFont(SIZE), lineHeight: 24 },
})
