import { decimalToCents } from 'app/utils'
import type { Accept } from 'design-kit'
import { VALUE_TOO_HIGH, VEHICLE_VALUE } from '../constants'
import type { PickerEntry } from '../form'
import type { Area, Coded, Insured, ProductParams, Vehicle } from '../types'

/** The parameters that the steps of a motor purchase pass on. Each step adds its own. */
export interface MotorParams extends ProductParams {
  registrationNo?: string
  /** The vehicle is being added to the list of saved ones. */
  isAdd?: boolean
  data?: Vehicle
  motorInfo?: object
  userAddress?: Area[]
  channelsAreaList?: Area[]
  insured?: Insured
  inspection?: object
}

export const entriesOf = (list: Coded[] = []): PickerEntry[] =>
  list.flatMap(({ name, code, id }) => (name?.trim() ? { stateName: name, stateCode: code ?? id ?? '' } : []))

export const areaEntries = (areas: Area[] = []) =>
  entriesOf(areas.map(({ areaName: name, areaCode: code }) => ({ name, code: code ?? name })))

export const sortedByName = (entries: PickerEntry[], nameOf = (name: string) => name) =>
  [...entries].sort((one, other) => nameOf(one.stateName).localeCompare(nameOf(other.stateName)))

/**
 * Accepts a number as the vehicle's papers print it, with its hyphens and blanks. Trim it before you use it: while the
 * member types, the last character may be a blank.
 */
export const acceptPrinted =
  (length: number): Accept =>
  text =>
    text.trim().length > length ? undefined : text.trimStart()

export function vehicleValueError(typed: string) {
  if (!typed) return 'Please enter Vehicle Value'
  if (decimalToCents(typed) < VEHICLE_VALUE.least) return 'The Minimum vehicle value is ₦1,000,000.'
  return decimalToCents(typed) > VEHICLE_VALUE.most ? VALUE_TOO_HIGH : undefined
}

/** Creates a section for each sequence of entries with the same first character. Does not sort them. */
export function groupByFirstLetter(entries: PickerEntry[]) {
  const sections: { title: string; data: PickerEntry[] }[] = []
  for (const entry of entries) {
    const title = entry.stateName.trim().charAt(0).toUpperCase() || '#'
    const last = sections.at(-1)
    if (last?.title === title) last.data.push(entry)
    else sections.push({ title, data: [entry] })
  }
  return sections
}
