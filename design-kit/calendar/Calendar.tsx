import dayjs, { type ConfigType, type Dayjs } from 'dayjs'
import { memo, type RefObject, useMemo, useState } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { px } from '../helpers'
import { Box, Flex } from '../primitives'
import { useLatest } from '../useLatest'
import { CalendarHeader, type CalendarHeaderProps } from './CalendarHeader'
import { Day } from './Day'
import type { DayState } from './DayCell'
import { type DayData, dateFormat, isGTE, isLTE, page, sameDate, sameMonth, toDayData } from './dates'
import { layOver, type Marks, pressPeriod, sameMarks } from './marks'
import { Period } from './Period'

export type CalendarProps = Omit<CalendarHeaderProps, 'month'> & {
  /** Its month is shown at first. */
  current?: Dayjs
  /** The earliest day that can be pressed; today when missing. */
  minDate?: ConfigType
  /** Pass midnight: a time of day also admits the next day. */
  maxDate?: ConfigType
  /** The owner's marks. Those that the user's presses make are drawn over them. */
  markedDates?: Marks
  /** "dot" selects one day, any other value a period; "period" also draws periods. */
  markingType?: 'dot' | 'period' | (string & {})
  showSixWeeks?: boolean
  /** Leaves the days of the months beside it empty. */
  hideExtraDays?: boolean
  monthWrapperStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
  /** Gets the pressed day and the marks that the press has made. */
  onDayPress?: (day: DayData, marks: Marks) => void
  /** Ignored, and kept for older callers: there are no arrows, and no swipe changes the month. */
  showArrowLeft?: boolean
  showArrowRight?: boolean
  enableSwipeMonths?: boolean
  contentStyle?: StyleProp<ViewStyle>
}

/** One month, in which the user picks a day or a period. */
export function Calendar(props: CalendarProps) {
  const latest = useLatest(props)
  return <Month {...props} latest={latest} />
}

type MonthProps = CalendarProps & {
  /** The newest properties, for presses: a change does not always re-render the month. */
  latest: RefObject<CalendarProps>
}

const isAllowed = (day: Dayjs, { minDate, maxDate }: CalendarProps) =>
  isGTE(day, dayjs(minDate ?? undefined)) && (!maxDate || isLTE(day, dayjs(maxDate)))

function stateOf(day: Dayjs, shown: Dayjs, limits: CalendarProps): DayState {
  if (!isAllowed(day, limits)) return 'disabled'
  if (!sameMonth(day, shown)) return 'otherMonth'
  return sameDate(day, dayjs()) ? 'today' : ''
}

const weeksOf = (shown: Dayjs, firstDay?: number, sixWeeks?: boolean) => {
  const days = page(shown, firstDay, sixWeeks).map(day => ({ day, data: toDayData(day) }))
  return Array.from({ length: days.length / 7 }, (_, week) => days.slice(week * 7, week * 7 + 7))
}

/** The marks that presses make. They are reset by a new month, new `markedDates` or a new `markingType`. */
function useOwnMarks(shown: Dayjs, markingType: string, markedDates: Marks = {}) {
  const fresh = () => {
    const date = dateFormat(shown)
    const marks: Marks = markingType === 'dot' ? { [date]: { selected: false } } : markedDates
    return { shown, markingType, markedDates, marks }
  }
  const [own, setOwn] = useState(fresh)
  if (own.shown !== shown || own.markingType !== markingType || !sameMarks(own.markedDates, markedDates)) {
    setOwn(fresh())
  }
  return [own.marks, (marks: Marks) => setOwn(from => ({ ...from, marks }))] as const
}

function MonthGrid(props: MonthProps) {
  const { latest, current, markedDates, markingType = 'dot', firstDay, showSixWeeks, hideExtraDays, ...look } = props
  const [shown, setShown] = useState(() => current ?? dayjs())
  const [marks, setMarks] = useOwnMarks(shown, markingType, markedDates)
  // Memoised by hand: a day that gets the same record does not re-render.
  const weeks = useMemo(
    () => weeksOf(shown, firstDay, showSixWeeks && !hideExtraDays),
    [shown, firstDay, showSixWeeks, hideExtraDays],
  )
  const drawn = useLatest({ marks, shown })

  const press = (data: DayData) => {
    const day = dayjs(data.dateString)
    if (!isAllowed(day, latest.current)) return
    const next =
      markingType === 'dot' ? { [data.dateString]: { selected: true } } : pressPeriod(drawn.current.marks, day)
    setMarks(next)
    if (!sameMonth(day, drawn.current.shown)) setShown(day)
    latest.current.onDayPress?.(data, next)
  }

  const isPeriod = markingType === 'period'
  const Cell = isPeriod ? Period : Day
  return (
    <Box backgroundColor="white" style={[styles.calendar, look.style]}>
      <CalendarHeader
        month={shown}
        monthFormat={look.monthFormat}
        firstDay={firstDay}
        showDown={look.showDown}
        showWeek={look.showWeek}
        headerStyle={look.headerStyle}
        dayNamesStyle={look.dayNamesStyle ?? (isPeriod && styles.periodNames)}
        onPressArrowDown={look.onPressArrowDown}
        onPressArrowUp={look.onPressArrowUp}
      />
      <Box style={look.monthWrapperStyle}>
        {weeks.map(week => (
          <Flex key={week[0].data.dateString}>
            {week.map(({ day, data }) => (
              <Flex.Item key={data.dateString} alignItems="center">
                {(!hideExtraDays || sameMonth(day, shown)) && (
                  <Cell
                    state={stateOf(day, shown, look)}
                    date={data}
                    marking={layOver(markedDates?.[data.dateString], marks[data.dateString])}
                    onPress={press}
                  >
                    {data.day}
                  </Cell>
                )}
              </Flex.Item>
            ))}
          </Flex>
        ))}
      </Box>
    </Box>
  )
}

const SAME_VALUE = [
  'hideExtraDays',
  'showSixWeeks',
  'showArrowLeft',
  'showArrowRight',
  'firstDay',
  'enableSwipeMonths',
  'contentStyle',
  'monthWrapperStyle',
] as const satisfies (keyof CalendarProps)[]

const inSameMonth = (a?: ConfigType, b?: ConfigType) => (!a && !b) || (!!a && !!b && sameMonth(dayjs(a), dayjs(b)))

/** Memoised by hand, because this is a rule: any other change only shows with the next render of the month. */
const Month = memo(
  MonthGrid,
  (a, b) =>
    inSameMonth(a.current, b.current) &&
    inSameMonth(a.minDate, b.minDate) &&
    inSameMonth(a.maxDate, b.maxDate) &&
    sameMarks(a.markedDates, b.markedDates) &&
    SAME_VALUE.every(name => a[name] === b[name]),
)

const styles = StyleSheet.create({
  calendar: { paddingHorizontal: px(12) },
  periodNames: { marginBottom: px(6) },
})
