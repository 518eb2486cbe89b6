import { digitsOnly, useFormScroll } from 'app/utils'
import { useRef, useState } from 'react'
import { queryPhoneNumValid } from '../../api/applicationService'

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

/** Looks at the length and the first character alone; the network's lookup does the rest. */
export const checkPhoneNum = (phone = '') => /^([789].{9}|0.{10})$/.test(phone)

const lastTenDigits = (phone = '') => digitsOnly(phone).slice(-10)

function errorOf({ nickName, phone }: Contact, other?: Contact) {
  if (!nickName.trim()) return NO_NAME
  if (!checkPhoneNum(phone)) return WRONG_NUMBER
  return lastTenDigits(phone) === lastTenDigits(other?.phone) ? USED_NUMBER : ''
}

const lookUp = (phone: string) =>
  queryPhoneNumValid(phone).then(
    ({ data }) => (data ? '' : WRONG_NUMBER),
    () => WRONG_NUMBER,
  )

const emptyRow = (): Row => ({ contact: { nickName: '', phone: '', tag: 'Family' }, error: '' })

/** Two contacts, each checked while it is entered. An error stays until its own contact changes. */
export function useContactForm() {
  const [rows, showRows] = useState(() => [emptyRow(), emptyRow()])
  // What follows a lookup needs the rows as they are, not as they were last drawn.
  const current = useRef(rows)
  const lookups = useRef(new Map<number, Promise<void>>())
  const { scrollRef, at, passes } = useFormScroll()

  function update(place: number, changes: Partial<Row>) {
    current.current = current.current.map((row, at) => (at === place ? { ...row, ...changes } : row))
    showRows(current.current)
  }

  function onChange(place: number, changes: Partial<Contact>) {
    const contact = { ...(current.current[place] ?? emptyRow()).contact, ...changes }
    const error = errorOf(contact, current.current[1 - place]?.contact)
    update(place, error ? { contact, error } : { contact })
    lookups.current.delete(place)
    if (error) return
    const lookup = lookUp(contact.phone).then(error => {
      if (current.current[place]?.contact !== contact) return
      lookups.current.delete(place)
      update(place, { error })
    })
    lookups.current.set(place, lookup)
  }

  /** Both contacts, once their lookups have ended; nothing while an error stands. */
  async function check() {
    while (lookups.current.size > 0) await Promise.all(lookups.current.values())
    const hasErrors = current.current.some(({ error }) => error)
    // A contact that was touched has passed all rules by now.
    const untouched = current.current.findIndex(({ contact }) => !contact.nickName)
    if (!hasErrors && untouched >= 0) update(untouched, { error: NO_NAME })
    if (!passes({ ...current.current.map(({ error }) => error) })) return
    return current.current.map(({ contact }) => ({ ...contact }))
  }

  return { rows, onChange, check, scrollRef, at }
}
