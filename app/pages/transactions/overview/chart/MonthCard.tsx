/*
 * Places a pressable name below the chart for each horizontal position and marks the selected one.
 * It shares the chart's positions, so names and points stay in line, and it reports presses by
 * index while the parent holds the selection.
 */
import { Text } from 'design-kit'
import { Pressable, StyleSheet, View } from 'react-native'
import { INK, ON_COLOR, SELECTED } from './colors'
import { formatMonthLabel, type MonthSummary } from './months'

/**
 * Twice the chart's INSET, so the first name starts exactly at the left edge: 20 - 40 / 2 = 0.
 */
const WIDTH = 40

interface MonthCardProps {
  /**
   * Must match monthXPositions index by index, since the names are looked up by the position's
   * index.
   */
  months: MonthSummary[]
  selectedIndex: number
  /**
   * Empty until the width is known; then no names show.
   */
  monthXPositions: number[]
  onSelectIndex: (index: number) => void
}

/** The months' names, each under its points. */
export function MonthCard({ months, selectedIndex, monthXPositions, onSelectIndex }: MonthCardProps) {
  return (
    <View style={styles.row}>
      {monthXPositions.map((x, index) => {
        const isSelected = index === selectedIndex
        return (
          <Pressable
            key={x}
            accessibilityRole="button"
            accessibilityState={{ selected: isSelected }}
            hitSlop={{ top: 4, bottom: 12 }}
            onPress={() => onSelectIndex(index)}
            style={({ pressed }) => [
              styles.month,
              { left: x - WIDTH / 2, opacity: pressed ? 0.75 : 1 },
              isSelected && { backgroundColor: SELECTED },
            ]}
          >
            <Text style={[styles.label, isSelected && { color: ON_COLOR }]}>
              {formatMonthLabel(months[index] as MonthSummary)}
            </Text>
          </Pressable>
        )
      })}
    </View>
  )
}

/**
 * The names are positioned absolutely and give the row no height, so it has its own.
 */
const styles = StyleSheet.create({
  row: { height: 20, marginTop: 4 },
  month: {
    position: 'absolute',
    width: WIDTH,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { fontSize: 12, lineHeight: 16, color: INK },
})
