/*
 * Draws the parts of a form that asks for a period: a section title, a radio row and a row with
 * two days. The chosen values belong to the caller: they come in as props, and changes go out
 * through callbacks. The day row itself only remembers which side is being picked. A tap on a side
 * opens the host's date picker, and the answer becomes the start or the end of that local day.
 */
import RNBridge from 'app/bridge'
import { openDatePicker } from 'app/bridge/commands'
import { formatLocalTime } from 'app/utils'
import dayjs from 'dayjs'
import { Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Keyboard, StyleSheet, TouchableOpacity } from 'react-native'

export const SectionTitle = ({ children }: { children: string }) => (
  <Text variant="fontT4_M" color="colorTextMain" lineHeight={px(21)}>
    {children}
  </Text>
)

interface RadioRowProps {
  label: string
  selected: boolean
  onPress: () => void
  primaryColor?: string
  /**
   * The colour of the circle while the row is not selected. It does not disable the row, which can
   * still be pressed.
   */
  disabledColor?: string
  textColor?: string
}

export function RadioRow({ label, selected, onPress, primaryColor, disabledColor, textColor }: RadioRowProps) {
  const { colors } = useTheme()
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={selected}
      activeOpacity={0.7}
      onPress={onPress}
      style={styles.radio}
    >
      <Text variant="fontT3" flex={1} style={{ color: textColor ?? colors.colorTextMain }}>
        {label}
      </Text>
      <IconFont
        name={selected ? 'CircleFill' : 'CircleOutline'}
        size={px(20)}
        color={selected ? (primaryColor ?? colors.colorPrimary) : (disabledColor ?? colors.colorTextDisable)}
      />
    </TouchableOpacity>
  )
}

/** In ms: the first instant of the first day, and the last one of the last day. */
export interface DayRange {
  startTime?: number
  endTime?: number
}

interface DayRangeRowProps {
  range: DayRange
  /**
   * The earliest day for both sides, in ms, as long as no first day limits the last one.
   */
  firstTime: number
  onChange: (range: DayRange) => void
}

/** Two days from the host's picker; the last one never lies before the first. */
export function DayRangeRow({ range, firstTime, onChange }: DayRangeRowProps) {
  const { colors } = useTheme()
  // The side whose picker is open, or undefined. It colours the line under that side, and makes
  // `pick` ignore taps until the picker has answered.
  const [picking, setPicking] = useState<keyof DayRange>()

  async function pick(side: keyof DayRange) {
    if (picking) return
    Keyboard.dismiss()
    setPicking(side)
    // The last day cannot be picked before the first. The first day is not limited by the last
    // one; that case is settled after the pick.
    const min = (side === 'endTime' && range.startTime) || firstTime
    const time = await RNBridge.nativeBridge(openDatePicker({ min, max: Date.now() })).then(
      ({ entry }) => Number(entry),
      () => 0,
    )
    setPicking(undefined)
    // A rejected call gives 0, and an entry that is no number gives NaN. Both leave the range as
    // it was.
    if (!time) return
    // The end of the day, so that the whole last day counts. For today this lies after the present
    // moment, although the picker's `max` is now.
    if (side === 'endTime') return onChange({ ...range, endTime: dayjs(time).endOf('day').valueOf() })
    const startTime = dayjs(time).startOf('day').valueOf()
    // A last day before the new first day is dropped. With 10 March as the last day, a new first
    // day of 12 March clears it, while 10 March keeps it as a range of one day, since its end lies
    // after its start.
    onChange({ startTime, endTime: (range.endTime ?? 0) > startTime ? range.endTime : undefined })
  }

  const half = (side: keyof DayRange, placeholder: string) => (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => pick(side)}
      style={[styles.half, { borderColor: picking === side ? colors.colorPrimary : colors.colorSeparateLine }]}
    >
      <Text variant={range[side] ? 'fontT4_M' : 'fontT4'} color={range[side] ? 'colorPrimary' : 'colorTextDisable'}>
        {formatLocalTime(range[side], 'DD/MM/YYYY') || placeholder}
      </Text>
    </TouchableOpacity>
  )

  return (
    <Flex
      height={px(44)}
      backgroundColor="colorBackgroundGray"
      borderRadius="borderRadiusX4"
      paddingHorizontal="spacingX6"
      marginBottom="spacingX4"
    >
      {half('startTime', 'Start Date')}
      <Text variant="fontT3" color="colorTextNormal" marginHorizontal="spacingX4">
        -
      </Text>
      {half('endTime', 'End Date')}
    </Flex>
  )
}

const styles = StyleSheet.create({
  radio: { flexDirection: 'row', alignItems: 'center', paddingVertical: px(13) },
  half: { flex: 1, alignItems: 'center', marginHorizontal: px(10), paddingVertical: px(4), borderBottomWidth: 1 },
})
