import { withoutNulls } from 'app/request'
import { queryNodeInfo } from '../../api'
import type { NodeKey } from '../model'
import { withTimeout } from '../withTimeout'
import { loadDraft, saveDraft, withoutServerErrors } from './drafts'
import type { PageData } from './fields'
import { readNodeInfo } from './parsers'

/** In ms. */
const PATIENCE = 10_000

/** What the server says of a node, over what it said before. With `mayBeOld` the latter will do, if it has ever come. */
export async function readNode(node: NodeKey, mayBeOld: boolean): Promise<PageData> {
  const draft = await loadDraft(node)
  if (mayBeOld && draft?.stepInfo) return draft
  // A null from the server beats the draft, so it has to arrive. To the pages it is a missing field, as everywhere.
  const reply = await withTimeout(
    queryNodeInfo(node, { keepsNulls: true }),
    PATIENCE,
    'The node did not answer in time',
  )
  const data = withoutNulls({ ...withoutServerErrors(draft), ...readNodeInfo(reply), ...node })
  saveDraft(node, data, 'initialization').catch(() => {})
  return data
}
