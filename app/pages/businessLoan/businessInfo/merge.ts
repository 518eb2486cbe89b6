import { applyAnnualTurnoverFillback } from '../form/nairaAmount'
import { isNonBlank } from '../shared/texts'
import { ADDRESS_KEYS, type BusinessInfo, FILE_KEYS, isFilledOption, pick } from './record'

/** How replies and node data find their way into the record. */

function isEmpty(value: unknown) {
  if (Array.isArray(value)) return value.length === 0
  if (typeof value === 'object' && value && 'value' in value) return !value.value
  return (value ?? '') === ''
}

const filledOf = (record: BusinessInfo, keys: readonly string[] = Object.keys(record)) =>
  pick(
    record,
    keys.filter(key => !isEmpty(record[key])),
  )

const filesOf = (record: BusinessInfo) =>
  pick(
    record,
    FILE_KEYS.filter(key => isNonBlank(record[key])),
  )

function wholeNumber(text: unknown, otherwise: number) {
  const number = Number.parseInt(String(text), 10)
  return Number.isNaN(number) ? otherwise : number
}

function answerOf(source: unknown, yes: string) {
  if (isNonBlank(source)) return { code: source === yes ? 1 : 0, value: source }
  return isFilledOption(source) ? source : undefined
}

/** The back-end keeps some answers under other names. A field that the reply has filled itself stays. */
export function mapReplyFields(reply: BusinessInfo): BusinessInfo {
  const { chainStoreCountCode: countCode, chainStoreCountName: countName, posBrandCodes, posBrandNames } = reply
  const names: unknown[] = Array.isArray(posBrandNames) ? posBrandNames : []
  const brandOf = (code: unknown, at: number) => ({ code: wholeNumber(code, at), value: String(names[at] || code) })
  const mapped = filledOf({
    businessOwnership: answerOf(reply.businessPremisesOwnership, 'Owned'),
    isChainStore: answerOf(reply.chainStore, 'Yes'),
    isQbPos: answerOf(reply.hasNonKovaloPOS, 'Yes') ?? answerOf(reply.qbPos, 'Yes'),
    chainStoreNumber: { code: wholeNumber(countCode, 0), value: String(countName || (countCode ?? '')) },
    posName: Array.isArray(posBrandCodes) ? posBrandCodes.map(brandOf) : [],
    otherPosName: reply.customOthersText as string | undefined,
  })
  return { ...reply, ...mapped, ...filledOf(reply, Object.keys(mapped)) }
}

/** From the top: the Local Government Area lies in the "area" fields, and the area within it in the "lga" fields. */
const PLACE_LEVELS = ['state', 'area', 'lga']

function differIn(level: string, one: BusinessInfo, other: BusinessInfo) {
  const key = [`${level}Code`, `${level}Name`].find(each => !isEmpty(one[each]) && !isEmpty(other[each]))
  return !!key && String(one[key]) !== String(other[key])
}

/** A saved LGA or area does not lie in the other state or LGA that the merchant has chosen since. */
function withoutForeignPlaces(saved: BusinessInfo, current: BusinessInfo): BusinessInfo {
  const changed = PLACE_LEVELS.findIndex(level => differIn(level, current, saved))
  const keys = changed < 0 ? [] : PLACE_LEVELS.slice(changed).flatMap(level => [`${level}Code`, `${level}Name`])
  return { ...saved, ...Object.fromEntries(keys.map(key => [key, ''])) }
}

/** What the reply has filled wins, but for the address, the files, and a revenue or WhatsApp number that was edited. */
export function mergeRemoteData(current: BusinessInfo, reply: BusinessInfo, touched: ReadonlySet<string>) {
  const remote = withoutForeignPlaces(reply, current)
  const merged = {
    ...remote,
    ...filledOf(current),
    ...filledOf(remote),
    ...filledOf(current, ADDRESS_KEYS),
    ...filesOf(remote),
    ...filesOf(current),
    ...(touched.has('whatsapp') && { whatsapp: current.whatsapp }),
    annualTurnover: current.annualTurnover,
  }
  if (!touched.has('annualTurnover')) {
    applyAnnualTurnoverFillback(merged, remote.annualTurnover1 ?? current.annualTurnover1)
  }
  return merged
}

/** A node's data fills what is empty and was not edited. */
export function mergePageData(current: BusinessInfo, nodeData: BusinessInfo, touched: ReadonlySet<string>) {
  const pageData = withoutForeignPlaces(nodeData, current)
  const open = Object.keys(pageData).filter(
    key => key !== 'annualTurnover' && !touched.has(key) && isEmpty(current[key]),
  )
  const merged = { ...current, ...filledOf(pageData, open), ...filledOf(pageData, ['applyId', 'nodeId']) }
  if (!touched.has('annualTurnover')) applyAnnualTurnoverFillback(merged, pageData.annualTurnover1)
  return merged
}

/** The reply takes the record's place, but for uploads that may not have been sent yet. */
export const replaceKeepingFiles = (current: BusinessInfo, remote: BusinessInfo) => ({ ...remote, ...filesOf(current) })

/** The reply fills only what is empty. */
export const fillGaps = (current: BusinessInfo, remote: BusinessInfo): BusinessInfo => ({
  ...withoutForeignPlaces(remote, current),
  ...Object.fromEntries(Object.entries(current).filter(([, value]) => value)),
})
