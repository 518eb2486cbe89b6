import { daysFromToday, ok_arr, ok_str, type Today } from 'app/utils'
import dayjs from 'dayjs'
import type { PageData } from '../../route'

export interface VisitDay {
  /** A date text; sent as the `date` of the appointment. */
  day: string
  /** The two lines of its tile. */
  week?: string
  dayName?: string
  time?: string[]
}

export interface Appointment {
  date: string
  time: string
}

const payloadOf = (data: PageData) => data.nodePayload ?? data

export const readDays = (data: PageData) => (ok_arr(payloadOf(data), 'setting') as VisitDay[]).filter(day => !!day?.day)

/** An appointment without a date is ignored. */
export function readAppointment(data: PageData): { appointment?: Appointment } {
  const date = ok_str(payloadOf(data), 'appointmentTime.date')
  return date ? { appointment: { date, time: ok_str(payloadOf(data), 'appointmentTime.time') } } : {}
}

/** A day before today cannot be selected. */
export const hasPassed = (date: string, today: Today) => (daysFromToday(date, today) ?? 0) < 0

export const slotsOf = (day?: VisitDay) => (Array.isArray(day?.time) ? day.time : [])

export function describeAppointment({ date, time }: Appointment) {
  const day = dayjs(date)
  return `${day.isValid() ? day.format('MMM D, YYYY') : date} ${time}`
}
