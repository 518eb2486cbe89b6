/*
 * Holds the rules for labelling an insured person and for checking an age against the product's
 * limits.
 */
import dayjs from 'dayjs'
import { BENEFICIARY_PRODUCT } from '../constants'
import { birthDayBetween, fullName } from '../rules'
import type { Insured } from '../types'

export const RELATIONS = [
  { id: 1, name: 'Spouse' },
  { id: 2, name: 'Parents' },
  { id: 3, name: 'Children' },
  { id: 4, name: 'Relatives' },
]

/**
 * The member's own record is the one without an id.
 */
export const isRelative = (person: Insured) => person.id !== undefined

export const relationName = ({ relations }: Insured) => RELATIONS.find(({ id }) => id === relations)?.name

/**
 * A missing or unknown relation falls back to "Own Self".
 */
export const displayName = (person: Insured) => `${fullName(person)} (${relationName(person) ?? 'Own Self'})`

const AGES: Partial<Record<string, [lowest: number, highest: number]>> = {
  nem: [0, 65],
  [BENEFICIARY_PRODUCT]: [18, 70],
}

/** The key of a product's age rule. */
export const ageKeyOf = (insuranceCode = '') => (insuranceCode.startsWith('nem') ? 'nem' : insuranceCode)

/**
 * Returns the message to show, or undefined if the date will do. With the key "nem" the range is 0
 * to 65; a key without an entry in `AGES` accepts any date that is filled in.
 */
export function birthDayError(birthDay: string, ageKey = '') {
  if (!birthDay) return 'Please select date of birth'
  const ages = AGES[ageKey]
  if (!ages || birthDayBetween(dayjs(birthDay).valueOf(), ...ages)) return undefined
  return `Please select date of birth between ${ages[0]} and ${ages[1]} years old`
}
