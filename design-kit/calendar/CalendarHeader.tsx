/*
 * Draws what stands above the days of a month: the row of day names and, below it, the month's
 * title. The names are a component of their own, so that a list of months can show them once and
 * switch them off in each month. The title doubles as a button when the owner has given it an
 * action.
 */
import dayjs, { type Dayjs } from 'dayjs'
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native'
import { ONE_PIXEL, px } from '../helpers'
import { Flex, Text } from '../primitives'
import { WEEK_DAY_NAMES } from './constants'
import { dateFormat, rotateWeek } from './dates'

type WeekDaysProps = {
  /** 0 Sunday to 6 Saturday. */
  firstDay?: number
  dayNamesStyle?: StyleProp<ViewStyle>
}

/** The names of the days, each above its column. */
export function WeekDays({ firstDay, dayNamesStyle }: WeekDaysProps) {
  // The names are also the React keys, so no two may be equal. With `firstDay` 1 the row runs from
  // Monday to Sunday.
  return (
    <Flex borderColor="colorSeparateLine" style={[styles.week, dayNamesStyle]}>
      {rotateWeek(WEEK_DAY_NAMES, firstDay).map(name => (
        <Flex.Item key={name}>
          <Text variant="fontT2" color="colorTextDisable" textAlign="center" numberOfLines={1}>
            {name}
          </Text>
        </Flex.Item>
      ))}
    </Flex>
  )
}

export type CalendarHeaderProps = WeekDaysProps & {
  /** Any day of the shown month. */
  month?: Dayjs
  monthFormat?: string
  /** Which of the two actions the title runs. */
  showDown?: boolean
  showWeek?: boolean
  headerStyle?: StyleProp<ViewStyle>
  onPressArrowDown?: () => void
  onPressArrowUp?: () => void
}

export function CalendarHeader({
  month = dayjs(),
  monthFormat = 'MMMM YYYY',
  firstDay,
  showDown = true,
  showWeek = true,
  headerStyle,
  dayNamesStyle,
  onPressArrowDown,
  onPressArrowUp,
}: CalendarHeaderProps) {
  // Only the chosen action counts. With `showDown` true and just `onPressArrowUp` given, this is
  // undefined, and the title becomes a plain heading that cannot be pressed.
  const onPress = showDown ? onPressArrowDown : onPressArrowUp
  return (
    <>
      {showWeek && <WeekDays firstDay={firstDay} dayNamesStyle={dayNamesStyle} />}
      <TouchableOpacity
        accessibilityRole={onPress ? 'button' : 'header'}
        disabled={!onPress}
        activeOpacity={0.6}
        onPress={onPress}
      >
        <Flex justifyContent="center" paddingVertical="spacingX10" style={headerStyle}>
          <Text variant="fontT5" color="colorTextMain">
            {dateFormat(month, monthFormat)}
          </Text>
        </Flex>
      </TouchableOpacity>
    </>
  )
}

const styles = StyleSheet.create({
  week: { height: px(46), borderBottomWidth: ONE_PIXEL },
})
