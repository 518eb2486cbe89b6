import { digitsOnly } from './numbers'

type Text = string | null | undefined

export const isAllNumbers = (text: Text) => /^\d+$/.test(text ?? '')

export const emailValidator = (text: Text) => /^[^\s@,;]+@[^\s@.,;]+(\.[^\s@.,;]+)*\.[^\s@.,;]{2,}$/.test(text ?? '')

/** Whether a text holds exactly that many digits, as registration numbers hold two or three. */
export const hasCountNumbers = (text: Text, count: number) => digitsOnly(text).length === count
