import { digitsOnly, useFormScroll } from 'app/utils'
import { useRef, useState } from 'react'
import { useNumberLookUp } from '../../creditNodes/contacts/useNumberLookUp'

export interface Contact {
  nickName: string
  /** As it was entered. */
  phone: string
  /** The relationship. */
  tag: string
}

type Row = { contact: Contact; error: string }

const NO_NAME = 'Please input full name'
const WRONG_NUMBER = 'Please input a correct number'
const USED_NUMBER = 'You have already used this number. Please use another'

/** Only checks the length and the first character. The look-up of the number does the rest. */
export const checkPhoneNum = (phone = '') => /^([789].{9}|0.{10})$/.test(phone)

const lastTenDigits = (phone = '') => digitsOnly(phone).slice(-10)

function errorOf({ nickName, phone }: Contact, other?: Contact) {
  if (!nickName.trim()) return NO_NAME
  if (!checkPhoneNum(phone)) return WRONG_NUMBER
  return lastTenDigits(phone) === lastTenDigits(other?.phone) ? USED_NUMBER : ''
}

const emptyRow = (): Row => ({ contact: { nickName: '', phone: '', tag: 'Family' }, error: '' })

/** Two contacts, each checked while it is entered. An error stays until it is corrected. */
export function useContactForm() {
  const [rows, showRows] = useState(() => [emptyRow(), emptyRow()])
  // After a look-up the latest rows are needed, not those of the last render.
  const current = useRef(rows)
  const lookUp = useNumberLookUp()
  const { scrollRef, at, passes } = useFormScroll()

  function update(place: number, row: Row) {
    current.current = current.current.map((before, at) => (at === place ? row : before))
    showRows(current.current)
  }

  async function checkNumber(place: number) {
    const row = current.current[place]
    if (!row || row.error || !row.contact.phone) return
    const isKnown = await lookUp(row.contact.phone)
    if (isKnown === false && current.current[place] === row) update(place, { ...row, error: WRONG_NUMBER })
  }

  function onChange(place: number, changes: Partial<Contact>) {
    const contact = { ...(current.current[place] ?? emptyRow()).contact, ...changes }
    const other = current.current[1 - place]
    update(place, { contact, error: errorOf(contact, other?.contact) })
    if (other?.error === USED_NUMBER) update(1 - place, { ...other, error: errorOf(other.contact, contact) })
    void checkNumber(place)
  }

  /** Resolves with both contacts once their numbers have been looked up, or with undefined if there is an error. */
  async function check() {
    let checked: Row[]
    do {
      checked = current.current
      await Promise.all([checkNumber(0), checkNumber(1)])
      // A contact may have changed meanwhile.
    } while (checked !== current.current)
    const hasErrors = current.current.some(({ error }) => error)
    // A contact that was edited has already been checked.
    const untouched = current.current.findIndex(({ contact }) => !contact.nickName)
    if (!hasErrors && untouched >= 0) update(untouched, { ...emptyRow(), error: NO_NAME })
    if (!passes({ ...current.current.map(({ error }) => error) })) return
    return current.current.map(({ contact }) => ({ ...contact }))
  }

  return { rows, onChange, check, scrollRef, at }
}
