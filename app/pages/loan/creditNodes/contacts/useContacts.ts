import { getMemberId, getSignedInUser } from 'app/bridge'
import { useHostLoader } from 'app/bridge/hostLoader'
import { readJson, writeJson } from 'app/platform/storage'
import { useLoad } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { useState } from 'react'
import { type LoanContact, queryPhoneNumValid } from '../../api/applicationService'
import { pickContact } from '../../shared/device'
import {
  type ContactSlot,
  type Contacts,
  checkContactInfo,
  checkPick,
  formatPhoneNumber,
  MESSAGES,
  recordOf,
} from './model'

type Stored = Partial<Record<'first' | 'second', Partial<LoanContact>>>

const isAccepted = (phone: string) =>
  queryPhoneNumValid(phone).then(
    ({ data }) => !!data,
    () => false,
  )

const restored = (stored: Stored['first'], slot: ContactSlot): ContactSlot =>
  !slot.phone && (stored?.nickName || stored?.phone || stored?.tag)
    ? { nickName: stored.nickName, phone: stored.phone, tagIndex: stored.tagIndex ?? -1 }
    : slot

/** The two key contacts of an application. They start as the user last saved them for the product. */
export function useContacts(loanProduct = '') {
  const { run } = useOneAtATime()
  const [contacts, setContacts] = useState<Contacts>([{ tagIndex: -1 }, { tagIndex: -1 }])
  const ownPhone = getSignedInUser().phoneNumber
  const memberId = getMemberId()
  const cacheKey = `${memberId}_contact_${loanProduct}`

  const getContactCache = () => readJson<Stored>(cacheKey)
  useLoad(getContactCache, {
    enabled: !!memberId,
    onData: stored =>
      setContacts(([first, second]) => [restored(stored?.first, first), restored(stored?.second, second)]),
  })
  useHostLoader(contacts.some(({ isUnchecked, message }) => isUnchecked && !message))

  const change = (place: number, changes: Partial<ContactSlot>) =>
    setContacts(before => before.map((slot, at) => (at === place ? { ...slot, ...changes } : slot)) as Contacts)

  return {
    contacts,

    onSelectContact: (place: number) =>
      run(async () => {
        const picked = await pickContact()
        if (!picked) return
        const phone = formatPhoneNumber(picked.phone)
        const message = checkPick(phone, ownPhone, contacts[1 - place]?.phone)
        change(place, { nickName: picked.name || undefined, phone, message, isUnchecked: true })
        if (!message)
          change(place, (await isAccepted(phone)) ? { isUnchecked: false } : { message: MESSAGES.invalidNumber })
      }),

    onSelectRelationship: (place: number, tagIndex: number) =>
      change(place, { tagIndex, relationshipMessage: undefined }),

    /** Which of the contacts may not be saved; their messages say why. */
    check() {
      if (contacts.some(({ isUnchecked }) => isUnchecked)) return contacts.map(({ isUnchecked }) => !!isUnchecked)
      const checked = checkContactInfo(contacts, ownPhone)
      setContacts(checked)
      return checked.map(({ message, relationshipMessage }) => !!(message || relationshipMessage))
    },

    saveContactCache() {
      const [first, second] = contacts.map(recordOf)
      if (memberId) void writeJson(cacheKey, { first, second })
    },
  }
}
