/*
 * Turns the node's loosely typed data into form values, validates them and turns them back into
 * request parameters. Reading fills gaps with placeholders that the validators reject, so an
 * unanswered question and a malformed one look the same to the form. The form hook uses the
 * readers and validators, and the page calls the builder when the user confirms.
 */
import { asReceived } from 'app/request'
import { ok_obj, ok_str } from 'app/utils'
import { validateEmail } from '../../form/rules'
import type { PageData } from '../../route'
import { isRecord } from '../../route/model'
import { isNonBlank as isNonEmptyString } from '../../shared/texts'
import { type AddressItem, hasNoAreas } from '../components/address'

export interface OptionValue {
  /** -1 if nothing is selected. A code from the back-end keeps its type. */
  code: number | string
  /**
   * The text shown to the user. It is empty if nothing is selected, and that is what makes such an
   * option invalid.
   */
  value: string
}

export type BasicInformation = Record<'educationLevel' | 'maritalStatus' | 'childrenNumber' | 'occupation', OptionValue>

/** Other fields of the server are sent back unchanged. */
export interface HomeAddress {
  homeAddressState: AddressItem | null
  homeAddressCity: AddressItem | null
  homeAddressArea: AddressItem | null
  homeAddressDetail: string
}

/**
 * The test against null lets the code 0 through, which is a real answer for the number of
 * children. It lets the placeholder's -1 through as well, so the blank text is what rejects {
 * code: -1, value: '' }.
 */
const isValidOptionValue = (option: unknown): option is OptionValue =>
  isRecord(option) && option.code != null && isNonEmptyString(option.value)

const isValidAddressItem = (item: unknown) =>
  isRecord(item) && isNonEmptyString(item.areaCode) && isNonEmptyString(item.areaName)

const isValidEmail = (text: unknown) => isNonEmptyString(text) && validateEmail(text.trim())

export const ValidationHelpers = { isNonEmptyString, isValidOptionValue, isValidAddressItem, isValidEmail }

export const validateBasicInformation = (
  { occupation, educationLevel, maritalStatus, childrenNumber }: BasicInformation,
  skipChildrenNumber = false,
) =>
  [occupation, educationLevel, maritalStatus].every(isValidOptionValue) &&
  (skipChildrenNumber || isValidOptionValue(childrenNumber))

/**
 * An area is required unless the city has none to choose from. Without that exception, such a city
 * could never be submitted.
 */
export const validateHomeAddress = (address: HomeAddress) =>
  [address.homeAddressState, address.homeAddressCity].every(isValidAddressItem) &&
  (isValidAddressItem(address.homeAddressArea) || hasNoAreas(address.homeAddressCity)) &&
  isNonEmptyString(address.homeAddressDetail)

export const validatePersonalInfoForm = (basic: BasicInformation, address: HomeAddress, skipChildrenNumber = false) =>
  validateBasicInformation(basic, skipChildrenNumber) && validateHomeAddress(address)

/**
 * Copies just the code and the text. An option with a code but no text, such as { code: 2, value:
 * '' }, becomes the placeholder and has to be chosen again.
 */
export const normalizeOptionValue = (option: unknown): OptionValue =>
  isValidOptionValue(option) ? { code: option.code, value: option.value } : { code: -1, value: '' }

export const readBasicInformation = (data: PageData): BasicInformation => ({
  educationLevel: normalizeOptionValue(data.educationLevel),
  maritalStatus: normalizeOptionValue(data.maritalStatus),
  childrenNumber: normalizeOptionValue(data.childrenNumber),
  occupation: normalizeOptionValue(data.occupation),
})

/**
 * The code is made a string, so a stored 12 becomes '12' and a missing one becomes ''. Anything
 * that is not a record becomes null, which counts as not selected.
 */
const readItem = (item: unknown): AddressItem | null =>
  isRecord(item) ? { ...item, areaCode: String(item.areaCode ?? ''), areaName: ok_str(item, 'areaName') } : null

/**
 * The stored fields are spread first so that the cleaned ones replace them. In the other order the
 * raw values would win.
 */
export function readHomeAddress(data: PageData): HomeAddress {
  const stored = asReceived(ok_obj(data, 'homeAddress')) as Record<string, unknown>
  return {
    ...stored,
    homeAddressState: readItem(stored.homeAddressState),
    homeAddressCity: readItem(stored.homeAddressCity),
    homeAddressArea: readItem(stored.homeAddressArea),
    homeAddressDetail: ok_str(stored, 'homeAddressDetail'),
  }
}

/**
 * Null stays null. A selected item is copied with an empty list, so the request carries the chosen
 * levels without the branches below them, and the form's own item keeps its children.
 */
const withoutChildren = (item: AddressItem | null) => item && { ...item, children: [] }

/** In a valid form, the number of children is only missing if it was not asked. */
export const buildPersonalInfoParams = (basic: BasicInformation, address: HomeAddress, email: string) => ({
  homeAddress: {
    ...address,
    homeAddressState: withoutChildren(address.homeAddressState),
    homeAddressCity: withoutChildren(address.homeAddressCity),
    homeAddressArea: withoutChildren(address.homeAddressArea),
  },
  email,
  nationality: '',
  educationLevel: basic.educationLevel,
  maritalStatus: basic.maritalStatus,
  occupation: basic.occupation,
  ...(isValidOptionValue(basic.childrenNumber) && { childrenNumber: basic.childrenNumber }),
})
