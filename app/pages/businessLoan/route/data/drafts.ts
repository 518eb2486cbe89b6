import { parseCacheKey } from '../../shared/drafts/model'
import { selectPageCacheData, useBusinessLoanPageCacheStore } from '../../shared/drafts/store'
import type { NodeKey } from '../model'
import { idsUnderWay } from '../underWay'
import { type PageData, pickFields } from './fields'

const drafts = useBusinessLoanPageCacheStore.getState

const SERVER_ERROR = /Error(Text|Msg)?$|^fieldErrorTextInfos$|^topMsg$|^topStep1$/
/** Removed at any depth: secrets, which the server returns with the node, and the tree below a selected area. */
const NOT_KEPT = ['filePassword', 'bvn', 'children']

/**
 * The server's errors of an earlier visit. Without them in the draft, they do not come back after the server has
 * dropped them.
 */
export const withoutServerErrors = (draft?: PageData) => draft && pickFields(draft, key => !SERVER_ERROR.test(key))

/** The record that is stored on the phone. */
export function toCacheRecord(data: PageData, saveReason = 'manual'): PageData {
  const text = JSON.stringify(data, (key, value) => (NOT_KEPT.includes(key) ? undefined : value))
  return { ...JSON.parse(text), lastSaveTime: Date.now(), saveReason }
}

export const saveDraft = ({ applyId, nodeId }: NodeKey, data: PageData, reason?: string) =>
  drafts().setPageData(applyId, nodeId, toCacheRecord(data, reason))

/** The draft in memory, with the time and reason of its last save. */
export const peekDraft = ({ applyId, nodeId }: NodeKey): PageData | null =>
  selectPageCacheData(applyId, nodeId)(drafts())

export async function loadDraft(node: NodeKey): Promise<PageData | undefined> {
  await drafts().loadCacheFromStorage()
  const record = peekDraft(node)
  return record ? pickFields(record, key => key !== 'lastSaveTime' && key !== 'saveReason') : undefined
}

/** Without a `nodeId`, clears all drafts of the application. */
export const clearDrafts = (applyId: string, nodeId?: string) => drafts().clearPageData(applyId, nodeId)

/** Separate from the node's data, which the server's reply replaces. */
const entriesOf = ({ applyId, nodeId }: NodeKey) => ({ applyId, nodeId: `${nodeId}.entries` })

/** The entries in one form of a node's page that are not confirmed yet. */
export const useKeptEntries = (node: NodeKey, form?: string) =>
  useBusinessLoanPageCacheStore(
    state => form && selectPageCacheData(node.applyId, entriesOf(node).nodeId)(state)?.[form],
  )

export const keepEntries = (node: NodeKey, form: string, entries: object) =>
  saveDraft(entriesOf(node), { ...peekDraft(entriesOf(node)), [form]: entries }, 'user_edit')

export const forgetEntries = (node: NodeKey) => clearDrafts(node.applyId, entriesOf(node).nodeId)

/** Removes the drafts of applications that are over, and those of other members. Never rejects. */
export async function forgetOtherApplications(applyId: string) {
  const current = [applyId, ...(await idsUnderWay())]
  await drafts().loadCacheFromStorage()
  const known = new Set(Object.keys(drafts().cacheData).map(key => parseCacheKey(key)?.applyId))
  for (const other of known) {
    if (other && !current.includes(other)) await clearDrafts(other)
  }
}
