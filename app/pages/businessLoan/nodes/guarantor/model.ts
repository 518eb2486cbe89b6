/*
 * Turns the guarantor record of a node into a flat form state, judges whether that form may be
 * sent, and turns it back into the record that a confirm carries. Reading runs through
 * `readGuarantor`, which gives strings and code/name pairs in place of missing values, so the
 * checks need no null handling except for address levels. The check and the payload both take the
 * "other" words from `ownWordsOf`, which keeps them agreed on when those words count.
 */
import { formatPhoneForSubmission, normalizeLocalPhoneNumber, ok_arr } from 'app/utils'
import { isRecord } from '../../route/model'
import { type AddressItem, AddressLevel, type AddressSelection, hasNoAreas } from '../components/address'
import type { CodeName } from '../components/dictionaries'

export interface GuarantorBoostFormState {
  bvn: string
  fullName: string
  /** Digits without the country code. */
  phoneNational: string
  homeAddressSelected: AddressSelection
  homeAddressDetail: string
  occupation: CodeName
  /** The merchant's own words if the choice is "other". The same for `otherRelationship`. */
  otherOccupation: string
  relationship: CodeName
  otherRelationship: string
  steadyIncome: CodeName
}

/**
 * Only null and undefined become empty; a numeric 0 becomes '0', so a code of 0 is not lost.
 */
const clean = (value: unknown) => String(value ?? '').trim()

const readCodeName = (value: unknown): CodeName =>
  isRecord(value) ? { code: clean(value.code), name: clean(value.name) } : { code: '', name: '' }

/**
 * A level needs both code and name: `{ code: '', name: 'Lagos' }` gives null and counts as not
 * chosen.
 */
function readLevel(value: unknown, level: AddressLevel): AddressItem | null {
  const { code, name } = readCodeName(value)
  return code && name ? { areaCode: code, areaName: name, level } : null
}

// In requests the local government area is `area`, and the area is `lga`.

function readGuarantor(guarantor: Record<string, unknown>): GuarantorBoostFormState {
  // With neither code nor name, the merchant's own words stand in as the name. Such a choice has
  // text to show but no code, so the form stays invalid until an option is picked.
  const occupation = readCodeName(guarantor.occupation)
  const otherOccupation = clean(guarantor.otherOccupation)
  return {
    bvn: clean(guarantor.bvn),
    fullName: clean(guarantor.name),
    phoneNational: normalizeLocalPhoneNumber(clean(guarantor.phone)),
    homeAddressSelected: {
      state: readLevel(guarantor.state, AddressLevel.STATE),
      city: readLevel(guarantor.area, AddressLevel.CITY),
      area: readLevel(guarantor.lga, AddressLevel.AREA),
    },
    homeAddressDetail: clean(guarantor.addressDetail),
    occupation: occupation.code || occupation.name ? occupation : { code: '', name: otherOccupation },
    otherOccupation,
    relationship: readCodeName(guarantor.relationShip),
    otherRelationship: clean(guarantor.otherRelationShip),
    steadyIncome: readCodeName(guarantor.hasStableIncome),
  }
}

export const createEmptyGuarantorBoostFormState = () => readGuarantor({})

const choicesOf = (form: GuarantorBoostFormState) => [form.occupation, form.relationship, form.steadyIncome]

/**
 * Choices count by code alone here, so a name without a code leaves the form pristine. A code of
 * '0' is a non-empty string and counts as chosen.
 */
export const isGuarantorBoostFormPristine = (form: GuarantorBoostFormState) =>
  ![form.bvn, form.fullName, form.phoneNational, form.homeAddressDetail].some(clean) &&
  ![form.otherOccupation, form.otherRelationship].some(clean) &&
  !Object.values(form.homeAddressSelected).some(Boolean) &&
  !choicesOf(form).some(({ code }) => code)

/** Undefined if the node's data has no guarantor. */
export function mapGuarantorQueryNodePageDataToFormState(pageData: unknown) {
  // A list at the top level goes before one under `data`, and only the first guarantor is used.
  const [guarantor] = [...ok_arr(pageData, 'guarantorList'), ...ok_arr(pageData, 'data.guarantorList')]
  if (!isRecord(guarantor)) return undefined
  const form = readGuarantor(guarantor)
  // A record with nothing in it counts as no guarantor, but a choice that has only a name is
  // enough to keep it.
  return isGuarantorBoostFormPristine(form) && !choicesOf(form).some(({ name }) => name) ? undefined : form
}

/**
 * Code or name is enough. Unlike the occupation check, this one does not know "orther": code '9'
 * with that name needs no words of its own.
 */
export const isGuarantorRelationshipOther = (code: string, name: string) =>
  clean(code) === '3' || clean(name).toLowerCase() === 'other'

/** In some dictionaries it is spelt "orther". */
export const isGuarantorOccupationOther = (code: string, name: string) =>
  clean(code) === '35' || ['other', 'orther'].includes(clean(name).toLowerCase())

/**
 * Two filters keep the given order within each group and leave the input array as it was: Trader,
 * Other, Tailor becomes Trader, Tailor, Other.
 */
const otherLast = (isOther: typeof isGuarantorOccupationOther) => (options: CodeName[]) => [
  ...options.filter(({ code, name }) => !isOther(code, name)),
  ...options.filter(({ code, name }) => isOther(code, name)),
]

export const sortOccupationOptionsOtherLast = otherLast(isGuarantorOccupationOther)
export const sortRelationshipOptionsOtherLast = otherLast(isGuarantorRelationshipOther)

/** Undefined unless the choice is "other". */
const ownWordsOf = ({ occupation, relationship, ...form }: GuarantorBoostFormState) => ({
  occupation: isGuarantorOccupationOther(occupation.code, occupation.name) ? clean(form.otherOccupation) : undefined,
  relationship: isGuarantorRelationshipOther(relationship.code, relationship.name)
    ? clean(form.otherRelationship)
    : undefined,
})

/** Only its length is checked here. */
export const isGuarantorBvnValid = (bvn: string) => bvn.trim().length === 11

/**
 * The length is taken after normalizing, and there is no upper limit here.
 */
export const isGuarantorPhoneValid = (phone: string) => normalizeLocalPhoneNumber(phone).length >= 10

export function isGuarantorBoostFormValid(form: GuarantorBoostFormState) {
  const { state, city, area } = form.homeAddressSelected
  // The area is required only if the city has areas. Own words block the form only when they are
  // '', that is, when "other" is chosen and nothing is written; undefined passes.
  return (
    isGuarantorBvnValid(form.bvn) &&
    isGuarantorPhoneValid(form.phoneNational) &&
    [form.fullName, form.homeAddressDetail, form.occupation.code, form.relationship.code].every(clean) &&
    [state, city, ...(hasNoAreas(city) ? [] : [area])].every(item => clean(item?.areaName) && clean(item?.areaCode)) &&
    !Object.values(ownWordsOf(form)).includes('') &&
    ['0', '1'].includes(form.steadyIncome.code)
  )
}

/**
 * A level that is null is sent as a pair of empty strings, as for the area of a city without
 * areas.
 */
const writeLevel = (item: AddressItem | null): CodeName => ({
  code: String(item?.areaCode ?? ''),
  name: item?.areaName ?? '',
})

/** For a valid form. */
export function buildGuarantorBoostNodeConfirmPayload(form: GuarantorBoostFormState) {
  const { state, city, area } = form.homeAddressSelected
  // Words left over from an earlier "other" choice come back undefined and are sent as '', so
  // 'Surveyor' does not go along with Trader.
  const ownWords = ownWordsOf(form)
  const guarantor = {
    bvn: clean(form.bvn),
    name: clean(form.fullName),
    phone: formatPhoneForSubmission(form.phoneNational),
    state: writeLevel(state),
    area: writeLevel(city),
    lga: writeLevel(area),
    addressDetail: clean(form.homeAddressDetail),
    occupation: form.occupation,
    otherOccupation: ownWords.occupation ?? '',
    relationShip: form.relationship,
    otherRelationShip: ownWords.relationship ?? '',
    hasStableIncome: form.steadyIncome,
  }
  return { guarantorList: [guarantor] }
}
