import { AdaptStyleSheet, formatLocalTime, mediumFont, numberFont } from 'app/utils'
import { Text } from 'design-kit'
import { View } from 'react-native'
import { formatNaira } from '../model'
import { EXPENSE, INCOME, INK } from './colors'
import type { MonthSummary } from './months'

/** What a month took, brought and left. It names the month: the user may have picked another one on the chart below. */
export function SummaryCard({ selected }: { selected: MonthSummary }) {
  const columns = [
    { label: 'Expenses', amount: selected.monthlyExpense, color: EXPENSE, textAlign: 'left' },
    { label: 'Income', amount: selected.monthlyIncome, color: INCOME, textAlign: 'center' },
    { label: 'Net Savings', amount: selected.monthLyNetSavings, color: INK, textAlign: 'right' },
  ] as const
  return (
    <View style={styles.card}>
      <Text style={styles.month}>{formatLocalTime(selected.yearMonth, 'MMMM YYYY')}</Text>
      <View style={styles.row}>
        {columns.map(({ label, amount, color, textAlign }) => (
          <View key={label} style={styles.column}>
            <Text style={[styles.label, { textAlign }]}>{label}</Text>
            <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.amount, { color, textAlign }]}>
              {formatNaira(amount)}
            </Text>
          </View>
        ))}
      </View>
    </View>
  )
}

const styles = AdaptStyleSheet.create({
  card: { marginBottom: 12 },
  month: { ...mediumFont(14, INK), lineHeight: 20, marginBottom: 8 },
  row: { flexDirection: 'row', columnGap: 8 },
  /** Longer amounts take more of the row. */
  column: { flexGrow: 1, flexShrink: 1 },
  label: { fontSize: 12, lineHeight: 16, color: INK, opacity: 0.6 },
  amount: { ...numberFont(16), lineHeight: 24 },
})
