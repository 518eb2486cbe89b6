import type { LoanContact } from '../../api/applicationService'

export const RELATIONSHIPS = ['Family', 'Friend', 'Colleague', 'Other']

export const MESSAGES = {
  invalidNumber: 'Please select a contact with a valid mobile number',
  ownNumber: 'You cannot use your own number as a contact',
  duplicateName: 'You have already used this name. Please use another',
  duplicateNumber: 'You have already used this number. Please use another',
  missingRelationship: 'Please select how you know this person',
}

/** One of the two contacts, with the page's messages about it. */
export interface ContactSlot extends Partial<Pick<LoanContact, 'nickName' | 'phone'>> {
  /** The index in `RELATIONSHIPS`; -1 for none. */
  tagIndex: number
  /** A picked number that no mobile network has confirmed yet. */
  isUnchecked?: boolean
  message?: string
  relationshipMessage?: string
}

export type Contacts = [ContactSlot, ContactSlot]

/** The ten digits of a number, whatever format the address book uses. */
export const formatPhoneNumber = (phone = '') =>
  phone
    .replace(/\D/g, '')
    .replace(/^0{0,2}234(?=\d{10,11}$)/, '')
    .replace(/^0/, '')

export const checkPhoneValid = (phone: string) => /^[789]\d{9}$/.test(phone)

const isSameNumber = (one?: string, other?: string) => !!one && !!other && one.slice(-10) === other.slice(-10)

/** Whether a message concerns the other contact too. */
export const isClash = (message?: string) => message === MESSAGES.duplicateNumber || message === MESSAGES.duplicateName

/** The error of a picked number, as far as it can be found without the back-end. */
export function checkPick(phone: string, ownPhone?: string, otherPhone?: string) {
  if (!checkPhoneValid(phone)) return MESSAGES.invalidNumber
  if (isSameNumber(phone, ownPhone)) return MESSAGES.ownNumber
  return isSameNumber(phone, otherPhone) ? MESSAGES.duplicateNumber : undefined
}

/** The check before saving: both contacts with their new messages. `wrong` says whose number is not valid. */
export function checkContactInfo([first, second]: Contacts, ownPhone?: string, wrong: boolean[] = []): Contacts {
  function faultOf(phone?: string, isWrong?: boolean) {
    if (isSameNumber(phone, ownPhone)) return MESSAGES.ownNumber
    return phone && !isWrong ? undefined : MESSAGES.invalidNumber
  }
  const checked = (slot: ContactSlot, isWrong?: boolean, clash?: string): ContactSlot => ({
    ...slot,
    message: clash ?? faultOf(slot.phone, isWrong),
    relationshipMessage: RELATIONSHIPS[slot.tagIndex] ? undefined : MESSAGES.missingRelationship,
  })
  const sameName = first.nickName && first.nickName === second.nickName ? MESSAGES.duplicateName : undefined
  return [
    checked(first, wrong[0]),
    checked(second, wrong[1], isSameNumber(first.phone, second.phone) ? MESSAGES.duplicateNumber : sameName),
  ]
}

/** The format in which a contact is sent and stored. */
export const recordOf = ({ nickName = '', phone = '', tagIndex }: ContactSlot): LoanContact => ({
  nickName,
  phone,
  tag: RELATIONSHIPS[tagIndex] ?? '',
  tagIndex,
})
