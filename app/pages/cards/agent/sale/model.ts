/*
 * Holds the plain rules of the sale: the forms of a phone number, the barcode test, the refusal
 * texts and the grouping of enterprises for the picker.
 */
import { getPhoneNumberWithoutCountryCode, maskAccountNumber } from 'app/utils'
import { CustomerType } from '../constants'
import type { Enterprise } from '../model'

/** Adds the leading 0 to a typed number. */
export const localNumberOf = (typed: string) => (typed.length === 10 ? `0${typed}` : typed)

export const maskedNumberOf = (phone?: string) => maskAccountNumber(getPhoneNumberWithoutCountryCode(phone))

/**
 * Exactly 13 digits, with nothing before or after. The barcode stays text, so leading zeros count.
 */
export const isBarcode = (text: string) => /^\d{13}$/.test(text)

/** The texts of the alert that says why a customer cannot buy a card. */
export const REFUSALS: Record<number, { title: string; content: string }> = {
  [CustomerType.NotRegistered]: {
    title: 'Oops',
    content: 'The Mobile number is not register with Kovalo. Please guide the user to download Kovalo and sign up',
  },
  [CustomerType.NotVerified]: {
    title: 'Customer Account Not Verified',
    content:
      "The customer's Kovalo account is not verified and cannot continue to issue the card. Please guide the user to verify BVN or NIN on the Kovalo APP.",
  },
  [CustomerType.HasCard]: {
    title: 'Oops',
    content:
      'The customer already has a Kovalo card. Each user is only allowed to purchase one card. We apologize for any inconvenience caused',
  },
}

const nameOf = ({ attributeName = '' }: Enterprise) => attributeName.toUpperCase()
/**
 * Gives -1, 0 or 1 by character code, not by the rules of a language: for "A" and "B" it is 0 - 1
 * = -1.
 */
const byCode = (one: string, other: string) => Number(one > other) - Number(one < other)
/**
 * Digits rank 0 and everything else 1, including the empty letter of a nameless record.
 */
const rankOf = (letter: string) => Number(!/\d/.test(letter))

/** Numbers first, then records without a name, then the others. */
export function groupByAttributeFirstLetter(options: Enterprise[]) {
  // Sorts a copy, because sort would otherwise reorder the caller's array.
  const sorted = [...options].sort((one, other) => byCode(nameOf(one), nameOf(other)))
  const letters = [...new Set(sorted.map(record => nameOf(record).charAt(0)))]
  // The names "beta", "7up", "Alpha" and a missing one give the groups "7", "", "A", "B".
  // Filtering the sorted list keeps the records of each group in order.
  return letters
    .sort((one, other) => rankOf(one) - rankOf(other) || byCode(one, other))
    .map(letter => ({ letter, records: sorted.filter(record => nameOf(record).charAt(0) === letter) }))
}
