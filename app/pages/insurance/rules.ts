import {
  containsNonAlphabetic,
  type ErrorField,
  emailValidator,
  formatLocalTime,
  hasConsecutiveThree,
  type Time,
} from 'app/utils'
import dayjs from 'dayjs'
import { NEM_CX_TYPE } from './constants'
import type { Area, Named } from './types'

/** A record that goes back as the server sent it may have null for a name. */
export const fullName = ({ firstName, lastName }: Named = {}) => `${firstName ?? ''} ${lastName ?? ''}`

export const dayText = (time: Time) => formatLocalTime(time, 'MMM DD, YYYY')

/** Whether a person with this date of birth is between these ages, both included. */
export function birthDayBetween(birthTime: number, lowest: number, highest: number) {
  const age = dayjs().diff(dayjs(birthTime).startOf('day'), 'year')
  return age >= lowest && age <= highest
}

/** The start of today's date, `yearsBack` years ago. */
export const convertToMidnight = (yearsBack = 100) => dayjs().subtract(yearsBack, 'year').startOf('day').valueOf()

const DURATIONS: Record<number, string> = { 1: '1 Month', 2: '1 Quarter', 4: 'Half Year' }

export const getDurationTextByType = (durationType?: number) => DURATIONS[durationType ?? 0] ?? '1 Year'

export function insuranceCodeType(insuranceCode: unknown) {
  const code = typeof insuranceCode === 'string' ? insuranceCode : ''
  if (code.startsWith('nem_cx_020')) return NEM_CX_TYPE.CX_ENHANCED_3RD
  return code.startsWith('nem_cx_019') ? NEM_CX_TYPE.CX_3RD : NEM_CX_TYPE.CX_LW
}

/** A product that is bought like life cover, whatever its type. */
export const isLifeCode = (insuranceCode = '') => insuranceCode.includes('mb_ywx')

export const namesOf = (areas: Area[] = []) => areas.flatMap(({ areaName }) => areaName ?? [])

/** The cities, or local government areas, of a state. */
export const namesIn = (areas: Area[] | undefined, stateName: string) =>
  namesOf(areas?.find(({ areaName }) => areaName === stateName)?.children)

// The checks return an error text, or undefined.

export function nameError(name: string, whenEmpty: string) {
  if (!name.trim()) return whenEmpty
  if (name.trim().length < 2) return 'Name should not be less than 2 characters'
  let error: string | undefined
  const field: ErrorField = {
    setErrors: ([message]) => {
      error = message
    },
  }
  if (!hasConsecutiveThree(name, field)) containsNonAlphabetic(name, field)
  return error
}

export const nameErrors = ({ firstName, lastName }: Required<Named>) => ({
  firstName: nameError(firstName, 'Please enter first name'),
  lastName: nameError(lastName, 'Please enter last name'),
})

export function phoneError(typed: string, whenEmpty = 'Please enter phone number', whenWrong = 'Invalid phone number') {
  const phone = typed.trim()
  if (!phone) return whenEmpty
  return phone.length < 10 || (phone.length === 11 && !phone.startsWith('0')) ? whenWrong : undefined
}

export const withLeadingZero = (phone: string) => (phone.length > 10 ? phone : `0${phone}`)

/** Without `whenEmpty` the address is optional. */
export function emailError(email: string, whenEmpty?: string) {
  if (!email) return whenEmpty
  return emailValidator(email) ? undefined : 'Email Enter is not correct'
}
