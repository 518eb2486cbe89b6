/*
 * Draws a day for calendars that select periods, so that neighbouring cells join into one band.
 * The hook turns a day's state and marks into styles, and the component stacks them: the two
 * halves of the band at the back, then the square with the number, then the optional element
 * underneath. Each cell works from its own marks alone and never looks at its neighbours.
 */
import { memo } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { px } from '../helpers'
import { Label } from '../Label'
import { Box, Flex, Text } from '../primitives'
import { type ColorToken, useTheme } from '../theme'
import { DAY_WIDTH } from './constants'
import { DayCell, type DayProps, isInert } from './DayCell'

/** The look of a day in a period: its number, its square, and the two halves of the band behind them. */
export function usePeriod({ state, marking = {} }: Pick<DayProps, 'state' | 'marking'>) {
  const { colors, borderRadii } = useTheme()
  const { selected, startingDay, endingDay } = marking
  // The start and end flags count only on a selected day; without selection there is neither a
  // filled square nor a band.
  const isEdge = selected && (startingDay || endingDay)

  const numberColor = (): ColorToken => {
    // Being disabled goes first, so a disabled day at the edge of a period keeps its grey number.
    if (isInert({ state, marking })) return 'gray200'
    if (isEdge) return 'white'
    return state === 'today' ? 'primary200' : 'gray500'
  }
  const corner = borderRadii.borderRadiusX2
  const band = { backgroundColor: colors.primary50 }
  const bare = { backgroundColor: colors.background }
  // For a period from the 10th to the 12th, the 10th opens and has a bare left half, the 11th has
  // the band on both sides, and the 12th closes with a bare right half. A day that is both start
  // and end does neither, so both its halves show the band.
  const opens = startingDay && !endingDay
  const closes = endingDay && !startingDay
  const left: ViewStyle = opens ? { ...bare, borderTopLeftRadius: corner, borderBottomLeftRadius: corner } : band
  const right: ViewStyle = closes ? { ...bare, borderTopRightRadius: corner, borderBottomRightRadius: corner } : band
  const square: ViewStyle = {
    borderRadius: selected ? corner : 0,
    backgroundColor: isEdge ? colors.primary200 : undefined,
  }
  return { numberColor: numberColor(), square, halves: selected ? { left, right } : undefined }
}

function DayOfPeriod(day: DayProps) {
  const { numberColor, square, halves } = usePeriod(day)
  return (
    <DayCell day={day} style={styles.cell}>
      {halves && (
        <Flex style={styles.band}>
          <View style={[styles.half, halves.left]} />
          <View style={[styles.half, halves.right]} />
        </Flex>
      )}
      <View style={[styles.square, square]}>
        <Text variant="fontT3" color={numberColor}>
          {day.children}
        </Text>
      </View>
      {!!day.marking?.extra && (
        <Box style={styles.extra}>
          <Label variant="fontT3" color="primary200" numberOfLines={1}>
            {day.marking.extra}
          </Label>
        </Box>
      )}
    </DayCell>
  )
}

/** Memoised by hand: a press re-renders only the days that it marks. */
export const Period = memo(DayOfPeriod)

/**
 * The cell stretches over its whole column, so that the bands of adjacent days touch. Its height
 * beyond the square leaves room for the extra element, which is placed absolutely and so cannot
 * move the number.
 */
const styles = StyleSheet.create({
  cell: { alignSelf: 'stretch', alignItems: 'center', height: DAY_WIDTH + px(20) },
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: DAY_WIDTH },
  half: { flex: 1, height: '100%' },
  square: { width: DAY_WIDTH, height: DAY_WIDTH, alignItems: 'center', justifyContent: 'center' },
  extra: { position: 'absolute', top: DAY_WIDTH + px(2), left: 0, right: 0, alignItems: 'center' },
})
