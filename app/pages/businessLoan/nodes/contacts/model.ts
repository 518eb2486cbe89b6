/*
 * Translates between the flat fields of the page data and one KeyContact per person.
 * createContactFromData reads a contact and buildContactParams writes it back, both through
 * contactFieldName, so the names read and sent stay the same. For example, index 0 uses
 * "contactName" and index 1 uses "contactName1".
 */
import { formatPhoneForSubmission, ok_str } from 'app/utils'
import { RELATIONSHIPS } from '../../../loan/creditNodes/contacts/model'
import type { PageData } from '../../route'

export interface KeyContact {
  contactName: string
  contactPhone: string
  contactRelationship: string
}

/**
 * The label is also the value, so changing a label changes what is sent and which stored answers
 * are recognized.
 */
export const CONTACT_RELATIONSHIP_OPTIONS = RELATIONSHIPS.map(label => ({ label, value: label }))

/** The second contact's fields end in "1". */
export const contactFieldName = (field: keyof KeyContact, index: number) => `${field}${index || ''}`

export const createContactFromData = (data: PageData, index: number): KeyContact => ({
  contactName: ok_str(data, contactFieldName('contactName', index)),
  contactPhone: ok_str(data, contactFieldName('contactPhone', index)),
  contactRelationship: ok_str(data, contactFieldName('contactRelationship', index)),
})

/**
 * The phone number gets its submission format only here; the form keeps the local one. The keys
 * differ by index, so both results can be spread into one object.
 */
export const buildContactParams = (contact: KeyContact, index: number) => ({
  [contactFieldName('contactName', index)]: contact.contactName,
  [contactFieldName('contactPhone', index)]: formatPhoneForSubmission(contact.contactPhone),
  [contactFieldName('contactRelationship', index)]: contact.contactRelationship,
})

/** Only checks that there are entries. The back-end validates them. */
export const isContactComplete = ({ contactName, contactPhone, contactRelationship }: KeyContact) =>
  !!(contactName && contactPhone && contactRelationship)
