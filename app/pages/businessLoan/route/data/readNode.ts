import { REQ_SUCCESS, type ResponseEnvelope, withoutNulls } from 'app/request'
import { fromJson } from 'app/utils'
import { queryNodeInfo } from '../../api'
import { isRecord, type NodeKey } from '../model'
import { withTimeout } from '../withTimeout'
import { loadDraft, withoutServerErrors } from './drafts'
import type { PageData } from './fields'

/** A node's fields, with what the page's frame needs. */
export function readNodeInfo(reply?: Partial<ResponseEnvelope> | null): PageData {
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

/** In ms. */
const PATIENCE = 10_000

/** What the server says of a node, over what it said before. */
export async function readNode(node: NodeKey): Promise<PageData> {
  // Asked before anything is waited for: a request tells only then that the merchant's return has caused it.
  // A null from the server beats the draft, so it has to arrive. To the pages it is a missing field, as everywhere.
  const asking = queryNodeInfo(node, { keepsNulls: true })
  const fresh = readNodeInfo(await withTimeout(asking, PATIENCE, 'The node did not answer in time'))
  return withoutNulls({ ...withoutServerErrors(await loadDraft(node)), ...fresh, ...node })
}
