/*
 * Draws a fixed grid of the numbers 1 to 31, tied to no month or weekday, and lets one of them be
 * chosen. The grid is built once and shared by all instances, while each instance keeps its own
 * choice in state. A press goes from the day's cell up to `press`, which stores the number and
 * then tells the owner.
 */
import { useState } from 'react'
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native'
import { px } from '../helpers'
import { Box, Flex, Text } from '../primitives'
import { useTheme } from '../theme'
import { DAY_WIDTH } from './constants'

export type SingleCalendarProps = {
  /** The day of the month chosen at first. */
  date?: number
  /** Of the chosen day; the theme's primary colour unless given. */
  color?: string
  style?: StyleProp<ViewStyle>
  onDayPress?: (day: number) => void
}

/** Five rows of seven, of which the first cell and the last three stay empty. */
const WEEKS = Array.from({ length: 5 }, (_, week) => Array.from({ length: 7 }, (_, place) => week * 7 + place))

/** A day of every month, from 1 to 31. */
export function SingleCalendar({ date, color, style, onDayPress }: SingleCalendarProps) {
  // `date` counts on the first render only: a later change of the prop does not move the choice.
  // Without it, no day is chosen until a press.
  const [chosen, setChosen] = useState(date)
  // Pressing the chosen day again keeps it chosen and still calls `onDayPress`.
  const press = (day: number) => {
    setChosen(day)
    onDayPress?.(day)
  }
  return (
    <Box backgroundColor="white" style={[styles.calendar, style]}>
      {WEEKS.map(week => (
        <Flex key={week[0]}>
          {week.map(day => (
            <Flex.Item key={day} alignItems="center">
              {day >= 1 && day <= 31 && <SingleDay day={day} chosen={day === chosen} color={color} onPress={press} />}
            </Flex.Item>
          ))}
        </Flex>
      ))}
    </Box>
  )
}

type DayProps = { day: number; chosen: boolean; color?: string; onPress: (day: number) => void }

function SingleDay({ day, chosen, color, onPress }: DayProps) {
  const { colors, borderRadii } = useTheme()
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityState={{ selected: chosen }}
      activeOpacity={0.6}
      onPress={() => onPress(day)}
      style={[
        styles.day,
        chosen && { backgroundColor: color ?? colors.colorPrimary, borderRadius: borderRadii.borderRadiusX4 },
      ]}
    >
      <Text variant="fontT5" color={chosen ? 'white' : 'colorTextMain'}>
        {day}
      </Text>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  calendar: { paddingHorizontal: px(16), paddingBottom: px(12) },
  day: { width: DAY_WIDTH, height: DAY_WIDTH, alignItems: 'center', justifyContent: 'center' },
})
