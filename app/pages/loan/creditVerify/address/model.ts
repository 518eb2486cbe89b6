import type { AddressAreaNode } from '../../api/addressDataService'
import { PHONE_INVALID_MSG, WHATSAPP_PHONE_INVALID_MSG } from './constants'

/** `city` is the local government area. A level without a selection is empty. */
export type AddressSelection = Record<'state' | 'stateCode' | 'city' | 'cityCode' | 'area' | 'areaCode', string>

export type VerificationMethod = 'whatsapp' | 'utility_bill'

export interface AddressProof {
  detail: string
  verificationMethod: VerificationMethod
  whatsapp: string
  uploads: { bill?: string }
  isOwnProperty?: boolean
  ownerRelation?: string
  ownerName?: string
  ownerPhone?: string
}

export type AddressVerifyFormData = AddressSelection & AddressProof

export type AddressErrors = Partial<
  Record<
    'address' | 'detail' | 'bill' | 'isOwnProperty' | 'ownerRelation' | 'ownerName' | 'ownerPhone' | 'whatsapp',
    string
  >
>

export const formatPhoneNumber = (text = '') => text.replaceAll(' ', '').trim()

/** Only checks the length, and the first digit after a country prefix. */
export const checkPhoneValid = (text?: string) =>
  /^([789].{9}|0.{10})$/.test(formatPhoneNumber(text).replace(/^\+?0?234/, ''))

const unless = (isFine: unknown, message: string) => (isFine ? '' : message)

function proofErrorsOf(form: AddressProof): AddressErrors {
  if (form.verificationMethod !== 'utility_bill') {
    return {
      whatsapp:
        unless(form.whatsapp.trim(), 'Please enter the WhatsApp account') ||
        unless(checkPhoneValid(form.whatsapp), WHATSAPP_PHONE_INVALID_MSG),
    }
  }
  return {
    bill: unless(form.uploads.bill, 'Please upload the utility bills'),
    isOwnProperty: unless(form.isOwnProperty !== undefined, 'Please select the own property'),
    ...(form.isOwnProperty === false && {
      ownerRelation: unless(form.ownerRelation, 'Please select the relationship with owner'),
      ownerName: unless(form.ownerName?.trim(), "Please enter the owner's name"),
      ownerPhone:
        unless(form.ownerPhone?.trim(), 'Please enter the proof phone') ||
        unless(checkPhoneValid(form.ownerPhone), PHONE_INVALID_MSG),
    }),
  }
}

/** Some local government areas have no further level. */
function isUndivided(tree: AddressAreaNode[], { stateCode, cityCode }: AddressSelection) {
  const find = (nodes: AddressAreaNode[] = [], code: string) => nodes.find(({ areaCode }) => String(areaCode) === code)
  const city = find(find(tree, stateCode)?.children, cityCode)
  return !!city && !city.children?.length
}

/** In the order of the page. The message of a valid field is empty. */
export const addressErrorsOf = (form: AddressVerifyFormData, tree: AddressAreaNode[] = []): AddressErrors => ({
  address: unless(form.state && form.city && (form.area || isUndivided(tree, form)), 'Please select address'),
  detail: unless(form.detail.trim(), 'Please enter the address details'),
  ...proofErrorsOf(form),
})

/** The address, with the fields of the selected method only. */
export function submissionOf(form: AddressVerifyFormData) {
  const { whatsapp, uploads, isOwnProperty, ownerRelation, ownerName, ownerPhone, ...rest } = form
  const address = { ...rest, detail: form.detail.trim() }
  if (form.verificationMethod !== 'utility_bill') return { ...address, whatsapp: formatPhoneNumber(whatsapp) }
  const owner = { ownerRelation, ownerName: ownerName?.trim(), ownerPhone: formatPhoneNumber(ownerPhone) }
  return { ...address, billUrl: uploads.bill, isOwnProperty, ...(!isOwnProperty && owner) }
}

export interface CascaderValue {
  /** Starts with the top level. */
  selectedItems: { name: string; code: string }[]
  /** Has fewer entries than `selectedItems` if a code is no longer in the tree. */
  selectedIndexes: number[]
}

type Level = Partial<CascaderValue['selectedItems'][number]>

/**
 * A stored address with the codes of the tree. Not all pages store the codes of the two lower levels in the same order,
 * so its own only count where the tree lacks the name.
 */
export function withTreeCodes(nodes: AddressAreaNode[] = [], [level, ...below]: Level[]): Level[] {
  if (!level?.name) return []
  const node = nodes.find(({ areaName }) => areaName === level.name)
  const { areaCode = level.code } = node ?? {}
  return [{ name: level.name, code: areaCode?.toString() }, ...withTreeCodes(node?.children, below)]
}

export const selectionOf = ([state, city, area]: Level[]): AddressSelection => ({
  state: state?.name ?? '',
  stateCode: state?.code ?? '',
  city: city?.name ?? '',
  cityCode: city?.code ?? '',
  area: area?.name ?? '',
  areaCode: area?.code ?? '',
})

export function cascaderValueOf(tree: AddressAreaNode[], value: AddressSelection): CascaderValue | undefined {
  const levels = [
    { name: value.state, code: value.stateCode },
    { name: value.city, code: value.cityCode },
    { name: value.area, code: value.areaCode },
  ]
  const selectedItems = levels.filter(({ name }) => name)
  if (!(value.state || value.stateCode) || selectedItems.length === 0) return
  const selectedIndexes = []
  let nodes = tree
  for (const { code } of levels) {
    const index = code ? nodes.findIndex(({ areaCode }) => String(areaCode ?? '') === code) : -1
    if (index < 0) break
    selectedIndexes.push(index)
    nodes = nodes[index]?.children ?? []
  }
  return { selectedItems, selectedIndexes }
}
