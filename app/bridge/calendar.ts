import { isIOS } from 'design-kit/platform'
import RNBridge from './index'

/** Reminders in the phone's calendar. The host asks for the permission, and does not report the outcome. */

interface CalendarRequest {
  title: string
  /** In ms. */
  beginTime: number
  endTime: number
  desc?: string
}

/** On Android the event has a place, and rings ten minutes ahead; iOS has defaults of its own. */
export function insertCalendarEvent({ title, beginTime, endTime, desc }: CalendarRequest) {
  const details = { title, description: desc || '', allDay: false }
  RNBridge.insertCalendarEvent(
    beginTime,
    endTime,
    isIOS() ? details : { eventLocation: 'Kovalo', ...details, minutes: 10 },
  )
}

/** Several events with one text. Android has no such thing. */
export function insertCalendarEventWithParamsArray(events: { title: string; desc: string; paramsArray: number[] }) {
  if (isIOS()) RNBridge.insertCalendarEventWithParamsArray(events.title, events.desc, events.paramsArray)
}
