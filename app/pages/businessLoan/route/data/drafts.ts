import { selectPageCacheData, useBusinessLoanPageCacheStore } from '../../shared/drafts/store'
import type { NodeKey } from '../model'
import { type PageData, pickFields } from './fields'

const drafts = useBusinessLoanPageCacheStore.getState

const SERVER_ERROR = /Error(Text)?$|^fieldErrorTextInfos$|^topMsg$/

/** For a draft that meets a fresh reply: what the server objected to would come back after it has dropped it. */
export const withoutServerErrors = (draft?: PageData) => draft && pickFields(draft, key => !SERVER_ERROR.test(key))

/** What is written to the phone. A statement's password never is. */
export function toCacheRecord(data: PageData, saveReason = 'manual'): PageData {
  const text = JSON.stringify(data, (key, value) => (key === 'filePassword' ? undefined : value))
  return { ...JSON.parse(text), lastSaveTime: Date.now(), saveReason }
}

export const saveDraft = ({ applyId, nodeId }: NodeKey, data: PageData, reason?: string) =>
  drafts().setPageData(applyId, nodeId, toCacheRecord(data, reason))

/** The draft in memory, with the time and reason of its save. */
export const peekDraft = ({ applyId, nodeId }: NodeKey): PageData | null =>
  selectPageCacheData(applyId, nodeId)(drafts())

export async function loadDraft(node: NodeKey): Promise<PageData | undefined> {
  await drafts().loadCacheFromStorage()
  const record = peekDraft(node)
  return record ? pickFields(record, key => key !== 'lastSaveTime' && key !== 'saveReason') : undefined
}

/** Without a node id: all drafts of the application. */
export const clearDrafts = (applyId: string, nodeId?: string) => drafts().clearPageData(applyId, nodeId)

export const cacheStateOf = (record: PageData | null) => ({
  hasCache: !!record,
  lastSaveTime: Number(record?.lastSaveTime ?? 0),
  cacheSize: record ? JSON.stringify(record).length : 0,
})
