import { digitsOf } from './formats'

/** Cleans a typed or pasted text. Returns undefined to refuse it: the field then keeps the old text. */
export type Accept = (text: string) => string | undefined

/** Cleans first, then refuses a text that is too long. It never cuts: a number that was cut is another number. */
const atMost =
  (length = Number.POSITIVE_INFINITY, clean: (text: string) => string): Accept =>
  text => {
    const cleaned = clean(text)
    return cleaned.length > length ? undefined : cleaned
  }

/** "222 333 444 55" is 22233344455. */
export const digits = (length?: number) => atMost(length, digitsOf)

/** " jtdbr32e-720123456" is JTDBR32E720123456. */
export const lettersAndDigits = (length?: number) =>
  atMost(length, text => text.replace(/[^a-z\d]/gi, '').toUpperCase())

/** " ada@mail.com " is ada@mail.com. */
export const withoutBlanks = (length?: number) => atMost(length, text => text.replace(/\s/g, ''))
