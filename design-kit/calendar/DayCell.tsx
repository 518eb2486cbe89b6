import dayjs from 'dayjs'
import type { ReactNode } from 'react'
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native'
import type { DayData } from './dates'
import type { Marking } from './marks'

/** "": another day of the shown month. */
export type DayState = 'disabled' | 'today' | 'otherMonth' | ''

export type DayProps = {
  state: DayState
  date: DayData
  marking?: Marking
  onPress: (date: DayData) => void
  /** The day's number. */
  children: ReactNode
}

export const isInert = ({ state, marking }: Pick<DayProps, 'state' | 'marking'>) =>
  state === 'disabled' || !!marking?.disabled

/** What all day cells share: the press, and how a screen reader names them. */
export function DayCell({ day, style, children }: { day: DayProps; style: StyleProp<ViewStyle>; children: ReactNode }) {
  const disabled = isInert(day)
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={dayjs(day.date.dateString).format('D MMMM YYYY')}
      accessibilityState={{ disabled, selected: !!day.marking?.selected }}
      activeOpacity={0.6}
      disabled={disabled}
      onPress={() => day.onPress(day.date)}
      style={style}
    >
      {children}
    </TouchableOpacity>
  )
}
