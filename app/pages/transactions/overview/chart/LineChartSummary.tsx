import { AdaptStyleSheet, pxToDp } from 'app/utils'
import { useTheme } from 'design-kit'
import { useState } from 'react'
import { View } from 'react-native'
import { formatNaira } from '../model'
import { type Bubble, ChartCard } from './ChartCard'
import { SURFACE } from './colors'
import {
  buildMonthXPositions,
  buildSeriesPoints,
  estimateBubbleWidth,
  getBubbleTops,
  INSET,
  nearestIndex,
  type Point,
  toPathSegments,
} from './geometry'
import { MonthCard } from './MonthCard'
import {
  getDefaultSelectedIndex,
  getShownMonths,
  hasAnyValue,
  hasValidIncomeOrExpense,
  type MonthSummary,
  NO_MONTH,
  type ShownMonth,
} from './months'
import { SummaryCard } from './SummaryCard'

export interface MonthPick {
  /** The place among the shown months. */
  index: number
  /** The place in the chart's `data`, or -1. */
  sourceIndex: number
  item: MonthSummary | null
}

interface LineChartSummaryProps {
  /** Oldest first. Another list object takes the selection back to the last month. */
  data?: MonthSummary[]
  onMonthSelect?: (pick: MonthPick) => void
}

const NO_DATA: MonthSummary[] = []

const PADDING = 16
/** The smallest distance between the card's edge and an amount on the chart. */
const EDGE = 4

/**
 * Amounts are centred on their points. This extra margin on both sides keeps very large ones of the first and last
 * month inside the card.
 */
function getSideMargin(months: ShownMonth[]): number {
  const amounts = [months[0], months.at(-1)].flatMap(month => [month?.item.monthlyIncome, month?.item.monthlyExpense])
  const widest = Math.max(...amounts.map(amount => estimateBubbleWidth(formatNaira(amount))))
  return Math.max(0, widest / 2 + EDGE - INSET - pxToDp(PADDING))
}

/** Everything that stays while the user goes from month to month. */
function layOut(months: ShownMonth[], width: number) {
  const positions = buildMonthXPositions(months.length, width)
  const [income = [], expense = []] = buildSeriesPoints(
    positions,
    months.map(({ item }) => item.monthlyIncome),
    months.map(({ item }) => item.monthlyExpense),
  )
  const isSingle = months.length === 1 && months.every(({ item }) => hasAnyValue(item))
  const isAllZero = !months.some(({ item }) => hasValidIncomeOrExpense(item))
  return {
    positions,
    income,
    expense,
    incomePaths: isAllZero ? [] : toPathSegments(income),
    expensePaths: isAllZero ? [] : toPathSegments(expense),
    isSingle,
    hasBubbles: !isSingle && !isAllZero,
  }
}

const bubble = (point: Point | undefined, amount: number | null | undefined, top: number): Bubble | undefined => {
  if (!point || amount == null) return undefined
  const text = formatNaira(amount)
  return { point, text, top, width: estimateBubbleWidth(text) }
}

/** The totals of the last month, and the income and expenses of up to six, of which the user can pick one. */
export function LineChartSummary({ data = NO_DATA, onMonthSelect }: LineChartSummaryProps) {
  const { theme } = useTheme()
  const [width, setWidth] = useState(0)
  const [picked, setPicked] = useState<{ index: number; data: MonthSummary[] }>()

  const months = getShownMonths(data)
  const chart = layOut(months, width)
  const defaultIndex = getDefaultSelectedIndex(months)
  const selectedIndex = picked?.data === data ? picked.index : defaultIndex

  const setSelectedAndNotify = (index: number) => {
    setPicked({ index, data })
    onMonthSelect?.({ index, sourceIndex: months[index]?.sourceIndex ?? -1, item: months[index]?.item ?? null })
  }
  const handleChartPress = (x: number) => {
    if (chart.positions.length > 0) setSelectedAndNotify(nearestIndex(chart.positions, x))
  }

  const selected = months[selectedIndex]?.item
  const income = chart.hasBubbles ? chart.income[selectedIndex] : undefined
  const expense = chart.hasBubbles ? chart.expense[selectedIndex] : undefined
  const tops = getBubbleTops(income, expense)
  return (
    <View style={[styles.block, { backgroundColor: SURFACE[theme] }]}>
      <SummaryCard selected={months[defaultIndex]?.item ?? NO_MONTH} />
      <View
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={{ marginHorizontal: getSideMargin(months) }}
      >
        <ChartCard
          width={width}
          positions={chart.positions}
          selectedX={chart.positions[selectedIndex]}
          incomePaths={chart.incomePaths}
          expensePaths={chart.expensePaths}
          income={bubble(income, selected?.monthlyIncome, tops.income)}
          expense={bubble(expense, selected?.monthlyExpense, tops.expense)}
          isSingle={chart.isSingle}
          onPressX={handleChartPress}
        />
        <MonthCard
          months={months.map(({ item }) => item)}
          selectedIndex={selectedIndex}
          monthXPositions={chart.positions}
          onSelectIndex={setSelectedAndNotify}
        />
      </View>
    </View>
  )
}

const styles = AdaptStyleSheet.create({
  block: { padding: PADDING, borderRadius: pxToDp(16) },
})
