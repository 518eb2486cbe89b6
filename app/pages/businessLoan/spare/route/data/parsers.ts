import { REQ_SUCCESS, type ResponseEnvelope } from 'app/request'
import { fromJson } from 'app/utils'
import { isRecord } from '../../../route/model'
import { ADDRESS_FIELDS, createDefaultAddressFields } from '../constants'
import { isEmptyValue } from '../node/fields'

type Reply = Partial<ResponseEnvelope> | null | undefined

interface AddressDetection {
  /** Words that a node's title may contain. */
  addressRelatedKeywords?: string[]
  addressNodeIndex?: number
}

const ADDRESS_DETECTION = {
  addressRelatedKeywords: ['address', 'personal', 'information', 'contact'],
  addressNodeIndex: 1,
}

export const hasAddressFields = (data: unknown) => isRecord(data) && ADDRESS_FIELDS.some(field => field in data)

export function shouldAddAddressFields(context: unknown, options: AddressDetection = ADDRESS_DETECTION) {
  if (!isRecord(context)) return false
  const title = typeof context.title === 'string' ? context.title.toLowerCase() : ''
  const isAtIndex = options.addressNodeIndex !== undefined && options.addressNodeIndex === context.curNodeIndex
  return isAtIndex || !!options.addressRelatedKeywords?.some(word => title.includes(word))
}

export const enhanceDataWithAddressFields = (data: unknown, context: unknown, options?: AddressDetection) =>
  isRecord(data) && !hasAddressFields(data) && shouldAddAddressFields(context, options)
    ? { ...data, ...createDefaultAddressFields() }
    : data

export function validateAddressFields(data: unknown) {
  const missingFields = ADDRESS_FIELDS.filter(field => !isRecord(data) || isEmptyValue(data[field]))
  return { isValid: !missingFields.length, missingFields, hasAnyField: missingFields.length < ADDRESS_FIELDS.length }
}

/** A node's fields from any format of reply. Undefined for a refusal; unknown formats are returned unchanged. */
export function parseRouteNodeApiResponse(reply: Reply): unknown {
  if (reply?.respCode !== REQ_SUCCESS) return undefined
  const { data } = reply
  if (!isRecord(data)) return data && typeof data === 'string' ? (fromJson(data) ?? data) : reply
  const { nodeData } = data
  const hasNodeData = isRecord(nodeData) || (!!nodeData && typeof nodeData === 'string')
  return hasNodeData
    ? enhanceDataWithAddressFields(fromJson(nodeData) ?? nodeData, data)
    : enhanceDataWithAddressFields(data, reply)
}

export function parseBusinessInfoApiResponse(reply: Reply): unknown {
  const { respCode, respMsg: _respMsg, data, ...others } = reply ?? {}
  if (respCode && respCode !== REQ_SUCCESS) return undefined
  return data || (Object.keys(others).length ? others : undefined)
}

/** If `custom` returns undefined or throws, `fallback` is used. */
export const createCustomApiResponseParser =
  (custom: (reply: Reply) => unknown, fallback = parseRouteNodeApiResponse) =>
  (reply: Reply) => {
    try {
      const parsed = custom(reply)
      if (parsed !== undefined) return parsed
    } catch {
      // Continue with the fallback.
    }
    return fallback(reply)
  }
