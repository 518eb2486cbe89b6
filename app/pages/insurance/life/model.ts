/*
 * Keeps the rules for beneficiaries and their shares, and builds the order that both life flows
 * place.
 */
import { accAdd } from 'app/utils'
import { fullName } from '../rules'
import { createLifeInsureOrder } from '../service'
import type { Beneficiary, Purchase } from '../types'

/** "delete" removes the entry at the index, "edit" replaces it, anything else appends. */
export type BenefiOperate = (entry: Beneficiary, index: number, type?: string) => void

/**
 * Returns a new list and leaves the old one untouched, as a React state updater requires.
 */
export function changedList(list: Beneficiary[], ...[entry, index, type]: Parameters<BenefiOperate>) {
  if (type === 'delete') return list.filter((_, position) => position !== index)
  return type === 'edit' ? list.map((old, position) => (position === index ? entry : old)) : [...list, entry]
}

/** Digits and one point; "33.3 %" is 33.3. */
export function acceptShare(text: string) {
  // "12.5" passes and "1.2.3" gives undefined. Unfinished input such as "12." has to pass, or it
  // couldn't be typed.
  const share = text.replace(/[\s%]/g, '')
  return /^\d*\.?\d*$/.test(share) ? share : undefined
}

/**
 * The test for a digit must come first: a lone "." gets through `acceptShare`, and as NaN it would
 * slip past both comparisons below.
 */
export function shareError(percent: string) {
  if (!/\d/.test(percent)) return 'Please enter percentage'
  if (Number(percent) === 0) return 'Percentage should not be greater than 0'
  return Number(percent) > 100 ? 'Percentage should not be greater than 100' : undefined
}

/**
 * Shares may be text, so each is converted before adding.
 */
export const totalShare = (list: Beneficiary[]) => list.reduce((sum, { percent }) => accAdd(sum, Number(percent)), 0)

/**
 * `create` sends nothing until it is called. The accident flow passes no beneficiaries.
 */
export function lifeOrder(purchase: Purchase, beneficiaryList?: Beneficiary[]) {
  const { insuranceCode, insuranceName, insured, renewalSwitch, durationType } = purchase
  return {
    create: () => createLifeInsureOrder({ insuranceCode, insured, beneficiaryList, renewalSwitch, durationType }),
    insuranceName,
    insuredName: fullName(insured),
    usesKitToast: true,
  }
}
