/*
 * Keeps the two contact slots of a credit step in state: restoring them from device storage,
 * filling them from the phone's picker, judging their numbers and saving them again. A picked
 * number is first judged locally against the user's own and the other slot's; a number that passes
 * goes to the look-up. A slot whose look-up brought no answer stays marked as unchecked, and
 * `check` asks again before the step goes on. Saving is a separate call, which `check` does not
 * make.
 */
import { getMemberId, getSignedInUser } from 'app/bridge'
import { behindHostLoader, useHostLoader } from 'app/bridge/hostLoader'
import { readJson, writeJson } from 'app/platform/storage'
import { useLoad } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { useState } from 'react'
import type { LoanContact } from '../../api/applicationService'
import { pickContact } from '../../shared/device'
import {
  type ContactSlot,
  type Contacts,
  checkContactInfo,
  checkPick,
  formatPhoneNumber,
  isClash,
  MESSAGES,
  recordOf,
} from './model'
import { useNumberLookUp } from './useNumberLookUp'

type Stored = Partial<Record<'first' | 'second', Partial<LoanContact>>>

/**
 * A slot that already has a phone wins over the stored one, so a pick made while storage is still
 * being read is not overwritten. A restored slot carries no `isUnchecked`, so `check` does not
 * look its number up again.
 */
const restored = (stored: Stored['first'], slot: ContactSlot): ContactSlot =>
  !slot.phone && (stored?.nickName || stored?.phone || stored?.tag)
    ? { nickName: stored.nickName, phone: stored.phone, tagIndex: stored.tagIndex ?? -1 }
    : slot

/** The two key contacts of an application. At first they are those that the user last saved for the product. */
export function useContacts(loanProduct = '') {
  // Two runners, because the look-up happens inside a pick. The loader follows the second one, so
  // it is not tied to the time spent in the contact picker.
  const { run: pick } = useOneAtATime()
  const { run: ask, isRunning: isAsking } = useOneAtATime()
  const lookUp = useNumberLookUp()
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
  useHostLoader(isAsking)

  // Builds on the latest state, not on `contacts` of this render: a pick changes slots several
  // times, with waits in between.
  const change = (place: number, changes: Partial<ContactSlot>) =>
    setContacts(before => before.map((slot, at) => (at === place ? { ...slot, ...changes } : slot)) as Contacts)

  return {
    contacts,

    onSelectContact: (place: number) =>
      pick(async () => {
        const picked = await pickContact()
        if (!picked) return
        const phone = formatPhoneNumber(picked.phone)
        // With two slots, `1 - place` is the other one: 0 gives 1, and 1 gives 0.
        const other = contacts[1 - place]
        const message = checkPick(phone, ownPhone, other?.phone)
        change(place, { nickName: picked.name || undefined, phone, message, isUnchecked: true })
        // The other slot's clash was with the number that has just been replaced, so its message
        // no longer holds.
        if (isClash(other?.message)) change(1 - place, { message: undefined })
        const isKnown = message ? undefined : await ask(() => lookUp(phone))
        // `undefined` means that there was no look-up or no answer. The slot then keeps the state
        // set above.
        if (isKnown !== undefined)
          change(place, { isUnchecked: !isKnown, message: isKnown ? undefined : MESSAGES.invalidNumber })
      }),

    onSelectRelationship: (place: number, tagIndex: number) =>
      change(place, { tagIndex, relationshipMessage: undefined }),

    /**
     * Returns the contacts that cannot be saved; their messages say why. Looks up any number that has not been checked
     * yet.
     */
    async check() {
      const isOpen = ({ isUnchecked, message }: ContactSlot) => !!isUnchecked && !message
      // Compares with `false` so that a missing answer does not block the user. A number already
      // found invalid stays wrong without another request.
      const isWrong = async (slot: ContactSlot) =>
        isOpen(slot) ? (await lookUp(slot.phone ?? '')) === false : slot.message === MESSAGES.invalidNumber
      const findWrong = () => Promise.all(contacts.map(isWrong))
      const wrong = await (contacts.some(isOpen) ? behindHostLoader(findWrong) : findWrong())
      const checked = checkContactInfo(contacts, ownPhone, wrong)
      setContacts(checked)
      // One flag per slot, in order: `[false, true]` means that the second contact needs
      // correcting.
      return checked.map(({ message, relationshipMessage }) => !!(message || relationshipMessage))
    },

    saveContactCache() {
      const [first, second] = contacts.map(recordOf)
      if (memberId) void writeJson(cacheKey, { first, second })
    },
  }
}
