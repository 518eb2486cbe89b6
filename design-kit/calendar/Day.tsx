/*
 * Draws a day for calendars that select single days: a number in a square cell, filled when the
 * day is selected, with an optional dot. The press and the accessibility label come from the
 * shared cell; only the colours are decided here.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { px } from '../helpers'
import { Text } from '../primitives'
import { useTheme } from '../theme'
import { DAY_WIDTH } from './constants'
import { DayCell, type DayProps, isInert } from './DayCell'

function DayOfMonth(day: DayProps) {
  const { colors, borderRadii } = useTheme()
  const { state, marking } = day
  // The order matters: a disabled day or one of another month stays grey even when it is selected,
  // and selection goes before today.
  const numberColor = () => {
    if (isInert(day) || state === 'otherMonth') return 'colorTextDisable'
    if (marking?.selected) return 'white'
    return state === 'today' ? 'colorPrimary' : 'colorTextMain'
  }
  return (
    <DayCell
      day={day}
      style={[
        styles.cell,
        marking?.selected && {
          backgroundColor: marking.selectedColor ?? colors.colorPrimary,
          borderRadius: borderRadii.borderRadiusX4,
        },
      ]}
    >
      <Text variant="fontT5" color={numberColor()}>
        {day.children}
      </Text>
      {!!marking?.dotColor && <View style={[styles.dot, { backgroundColor: marking.dotColor }]} />}
    </DayCell>
  )
}

/** Memoised by hand: a press re-renders only the days that it marks. */
export const Day = memo(DayOfMonth)

const styles = StyleSheet.create({
  cell: { width: DAY_WIDTH, height: DAY_WIDTH, alignItems: 'center', justifyContent: 'center' },
  dot: { position: 'absolute', bottom: px(4), width: px(6), height: px(6), borderRadius: px(8) },
})
