import { REQ_SUCCESS, type ResponseEnvelope } from 'app/request'
import { fromJson } from 'app/utils'
import { isRecord } from '../model'
import type { PageData } from './fields'

type Reply = Partial<ResponseEnvelope> | null | undefined

export const ADDRESS_FIELDS = ['stateName', 'stateCode', 'lgaName', 'lgaCode', 'areaName', 'areaCode', 'addressDetail']

export const createDefaultAddressFields = () => Object.fromEntries(ADDRESS_FIELDS.map(field => [field, '']))

/**
 * A node's fields with what its frame needs, for the merge. No empty address fields are made up here: as the server's
 * they would beat a draft.
 */
export function readNodeInfo(reply: Reply): PageData {
  const data = reply?.respCode === REQ_SUCCESS && fromJson(reply.data)
  if (!isRecord(data)) throw new Error('The reply has no data')
  const { nodeData, ...beside } = data
  const inner = fromJson(nodeData)
  const fields = isRecord(inner) ? inner : beside
  const { title, topMsg, curNodeIndex, totalNodeLength } = beside
  return {
    ...fields,
    nodeConfig: fields.nodeConfig ?? beside.nodeConfig,
    pageMetadata: fields.pageMetadata ?? beside.pageMetadata ?? { title, topMsg },
    stepInfo: fields.stepInfo ?? beside.stepInfo ?? { currentIndex: curNodeIndex, totalLength: totalNodeLength },
  } as PageData
}
