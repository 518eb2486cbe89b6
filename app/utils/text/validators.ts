import { digitsOnly } from './numbers'

type Text = string | null | undefined

/** Missing or the empty text; 0 and false are not empty. */
export const isStringEmpty = (value: unknown): value is '' | null | undefined =>
  value === null || value === undefined || value === ''

export const isAllNumbers = (text: Text) => /^\d+$/.test(text ?? '')

export const emailValidator = (text: Text) => /^[^\s@,;]+@[^\s@.,;]+(\.[^\s@.,;]+)*\.[^\s@.,;]{2,}$/.test(text ?? '')

/** Whether a text holds exactly that many digits, as registration numbers hold two or three. */
export const hasCountNumbers = (text: Text, count: number) => digitsOnly(text).length === count
