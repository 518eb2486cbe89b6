import { REQ_SUCCESS, type ResponseEnvelope, withoutNulls } from 'app/request'
import { fromJson } from 'app/utils'
import { queryNodeInfo } from '../../api'
import { isRecord, type NodeKey } from '../model'
import { withTimeout } from '../withTimeout'
import { loadDraft, withoutServerErrors } from './drafts'
import type { PageData } from './fields'

/** Returns a node's fields, and the data for the page's frame. */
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

/** The server's latest data of a node, merged over its earlier data. */
export async function readNode(node: NodeKey): Promise<PageData> {
  // Sent before the first `await`: only then is the request marked as caused by the merchant's return. Nulls are kept,
  // so that they override the draft. They are removed for the pages, as everywhere.
  const asking = queryNodeInfo(node, { keepsNulls: true })
  const fresh = readNodeInfo(await withTimeout(asking, PATIENCE, 'The node did not answer in time'))
  return withoutNulls({ ...withoutServerErrors(await loadDraft(node)), ...fresh, ...node })
}
