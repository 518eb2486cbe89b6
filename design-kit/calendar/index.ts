/*
 * Gathers the calendars under one name for users of the kit.
 */
import { Calendar as SingleMonth } from './Calendar'
import { CalendarList } from './CalendarList'
import { CalendarPopup } from './CalendarPopup'

/**
 * `Object.assign` adds `List` and `Popup` to the month component itself and returns it, so no
 * wrapper is drawn.
 */
export const Calendar = Object.assign(SingleMonth, { List: CalendarList, Popup: CalendarPopup })
export type { CalendarProps } from './Calendar'
export type { CalendarListProps } from './CalendarList'
export type { CalendarPopupProps } from './CalendarPopup'
export type { DayData } from './dates'
export type { Marking, Marks } from './marks'
export { SingleCalendar, type SingleCalendarProps } from './SingleCalendar'
