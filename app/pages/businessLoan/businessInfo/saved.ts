import { formatKoboToNairaDisplay } from '../form/nairaAmount'
import { isNonBlank } from '../shared/texts'
import { ADDRESS_KEYS, type BusinessInfo, isFilledOption, pick } from './record'

/** Parses the saved information, from a reply or a node's data. */

function isEmpty(value: unknown) {
  if (Array.isArray(value)) return value.length === 0
  if (typeof value === 'object' && value && 'value' in value) return !value.value
  return (value ?? '') === ''
}

const filledOf = (record: BusinessInfo) =>
  pick(
    record,
    Object.keys(record).filter(key => !isEmpty(record[key])),
  )

function wholeNumber(text: unknown, otherwise: number) {
  const number = Number.parseInt(String(text), 10)
  return Number.isNaN(number) ? otherwise : number
}

function answerOf(source: unknown, yes: string) {
  if (isNonBlank(source)) return { code: source === yes ? 1 : 0, value: source }
  return isFilledOption(source) ? source : undefined
}

/** Only the fields that have a value. The back-end uses other names for some answers, and kobo for the revenue. */
export function readSaved(reply: BusinessInfo): BusinessInfo {
  const { chainStoreCountCode: countCode, chainStoreCountName: countName, posBrandCodes, posBrandNames } = reply
  const names: unknown[] = Array.isArray(posBrandNames) ? posBrandNames : []
  const brandOf = (code: unknown, at: number) => ({ code: wholeNumber(code, at), value: String(names[at] || code) })
  const renamed = {
    businessOwnership: answerOf(reply.businessPremisesOwnership, 'Owned'),
    isChainStore: answerOf(reply.chainStore, 'Yes'),
    isQbPos: answerOf(reply.hasNonKovaloPOS, 'Yes') ?? answerOf(reply.qbPos, 'Yes'),
    chainStoreNumber: { code: wholeNumber(countCode, 0), value: String(countName || (countCode ?? '')) },
    posName: Array.isArray(posBrandCodes) ? posBrandCodes.map(brandOf) : [],
    otherPosName: reply.customOthersText as string | undefined,
  }
  const annualTurnover = formatKoboToNairaDisplay(reply.annualTurnover1) ?? ''
  return filledOf({ ...filledOf(renamed), ...filledOf(reply), annualTurnover })
}

/**
 * The fields of the application take precedence over the merchant's known ones. Parts of two addresses are never mixed.
 */
export function mergeRemoteData(known: BusinessInfo, own: BusinessInfo): BusinessInfo {
  const hasAddress = ADDRESS_KEYS.some(key => key in own)
  const isOpen = (key: string) => !hasAddress || !(ADDRESS_KEYS as string[]).includes(key)
  return { ...pick(known, Object.keys(known).filter(isOpen)), ...own }
}
