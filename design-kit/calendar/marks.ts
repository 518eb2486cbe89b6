import dayjs, { type Dayjs } from 'dayjs'
import type { ReactNode } from 'react'
import { dateFormat, fromTo, isGTE } from './dates'

/** How one day is drawn. */
export type Marking = {
  selected?: boolean
  /** The day cannot be pressed. */
  disabled?: boolean
  /** A colour value: a small dot under the number (single days only). */
  dotColor?: string
  /** Fills the selected day in place of the brand colour (single days only). */
  selectedColor?: string
  startingDay?: boolean
  endingDay?: boolean
  /** Drawn under the day (periods only). */
  extra?: ReactNode
}

/** "YYYY-MM-DD" to how that day is drawn. */
export type Marks = Record<string, Marking>

const FIELDS = [
  'selected',
  'disabled',
  'dotColor',
  'selectedColor',
  'startingDay',
  'endingDay',
  'extra',
] as const satisfies (keyof Marking)[]

/** Field by field: an `extra` may be an element, which cannot be compared as text. */
export function sameMarks(a: Marks = {}, b: Marks = {}) {
  const days = Object.keys(a)
  return (
    days.length === Object.keys(b).length &&
    days.every(day => day in b && FIELDS.every(field => a[day]?.[field] === b[day]?.[field]))
  )
}

/** One day's marking over another, field by field. */
export const layOver = (under?: Marking, over?: Marking) => (under && over ? { ...under, ...over } : (over ?? under))

/** The marks after a press in a calendar that selects periods: a first press begins one, a second ends it. */
export function pressPeriod(marks: Marks, day: Dayjs): Marks {
  const days = Object.entries(marks)
  const start = days.find(([, marking]) => marking.startingDay)
  const end = days.find(([, marking]) => marking.endingDay)
  const anchor = start && end ? undefined : (start ?? end)
  if (!anchor) return { [dateFormat(day)]: { selected: true, startingDay: true } }

  const other = dayjs(anchor[0])
  const [first, last] = isGTE(other, day) ? [day, other] : [other, day]
  const period: Marks = Object.fromEntries(fromTo(first, last).map(date => [dateFormat(date), { selected: true }]))
  period[dateFormat(first)] = { selected: true, startingDay: true }
  period[dateFormat(last)] = { selected: true, endingDay: true }
  return period
}
