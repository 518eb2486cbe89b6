import { onAppActiveChange } from 'app/platform/appState'
import { readText, removeText, writeJson } from 'app/platform/storage'
import { create } from 'zustand'
import {
  DataPriorityStrategy,
  type Draft,
  generateCacheKey,
  mergeData,
  type PageCacheEntry,
  parseCacheKey,
} from './model'

const STORAGE_KEY = 'business_loan_page_cache'
/** In ms: a burst of typing is written once. */
const SAVE_DELAY = 500

export type CacheData = Record<string, PageCacheEntry>
type Change = (cacheData: CacheData) => CacheData

export interface PageCacheState {
  /** By `generateCacheKey`. */
  cacheData: CacheData
  /** One for all pages: the last to start decides. */
  priorityStrategy: DataPriorityStrategy
  isLoading: boolean
  error: string | null
  /** Holds at once, and reaches the storage a little later. */
  setPageData(applyId: string, nodeId: string, data: Draft): Promise<void>
  /** The draft merged with `extra`; null when neither is business data. */
  getPageData(applyId: string, nodeId: string, extra?: Draft | null): Promise<Draft | null>
  /** Without a node id: all drafts of the application. */
  clearPageData(applyId: string, nodeId?: string): Promise<void>
  clearAllCache(): Promise<void>
  /** Never rejects. */
  loadCacheFromStorage(): Promise<void>
  setPriorityStrategy(strategy: DataPriorityStrategy): void
  setError(error: string | null): void
}

/** The drafts of all pages of all applications, in memory and on the phone. */
export const useBusinessLoanPageCacheStore = create<PageCacheState>()((set, get) => {
  /** What the storage does not hold yet. It is laid over whatever is read, so that no load loses it. */
  let unsaved: Change[] = []
  let knowsStorage = false
  let timer: ReturnType<typeof setTimeout> | undefined
  let lastTurn: Promise<unknown> = Promise.resolve()

  /** Loads, writes and clears reach the storage one after another. */
  function inTurn<Result>(job: () => Promise<Result>) {
    const turn = lastTurn.then(job)
    lastTurn = turn.catch(() => {})
    return turn
  }

  function change(apply: Change) {
    unsaved.push(apply)
    set({ cacheData: apply(get().cacheData), error: null })
  }

  /** Gives the text of its failure, if any. */
  async function read() {
    const text = await readText(STORAGE_KEY)
    if (text === undefined) return 'Failed to load cache from storage: the storage cannot be read'
    knowsStorage = true
    try {
      const stored = text?.trim() && JSON.parse(text)
      if (stored && typeof stored === 'object') set({ cacheData: unsaved.reduce((all, apply) => apply(all), stored) })
      return null
    } catch (error) {
      return `JSON parse error: ${error}`
    }
  }

  async function write() {
    clearTimeout(timer)
    // The whole map is written: the drafts of an earlier run have to be in it.
    if (unsaved.length && !knowsStorage) await read()
    const written = new Set(unsaved)
    if (written.size && (await writeJson(STORAGE_KEY, get().cacheData))) {
      unsaved = unsaved.filter(apply => !written.has(apply))
    }
  }

  const save = () => inTurn(write).catch(() => {})

  // The phone stops the timers of an app that is left, and may end it there.
  onAppActiveChange(isActive => isActive || save())

  return {
    cacheData: {},
    priorityStrategy: DataPriorityStrategy.CACHE_FIRST,
    isLoading: false,
    error: null,

    async setPageData(applyId, nodeId, data) {
      const key = generateCacheKey(applyId, nodeId)
      const now = Date.now()
      change(all => ({ ...all, [key]: { data, createdAt: all[key]?.createdAt ?? now, updatedAt: now } }))
      clearTimeout(timer)
      timer = setTimeout(save, SAVE_DELAY)
    },

    async getPageData(applyId, nodeId, extra) {
      // A page asks right after it has started its load.
      await lastTurn
      if (get().error) set({ error: null })
      const merged = mergeData(selectPageCacheData(applyId, nodeId)(get()), extra, get().priorityStrategy)
      return Object.keys(merged).length ? merged : null
    },

    async clearPageData(applyId, nodeId) {
      const isCleared = (key: string) =>
        nodeId ? key === generateCacheKey(applyId, nodeId) : parseCacheKey(key)?.applyId === applyId
      change(all => Object.fromEntries(Object.entries(all).filter(([key]) => !isCleared(key))))
      await save()
    },

    async clearAllCache() {
      clearTimeout(timer)
      const clear = () => ({})
      unsaved = []
      change(clear)
      if (await inTurn(() => removeText(STORAGE_KEY))) {
        unsaved = unsaved.filter(apply => apply !== clear)
        return
      }
      const error = 'Failed to clear all cache: the storage cannot be written'
      set({ error })
      throw new Error(error)
    },

    async loadCacheFromStorage() {
      set({ isLoading: true, error: null })
      const error = await inTurn(() => write().then(read, read))
      set({ isLoading: false, error })
    },

    setPriorityStrategy: priorityStrategy => set({ priorityStrategy }),
    setError: error => set({ error }),
  }
})

export const selectIsLoading = (state: PageCacheState) => state.isLoading
export const selectError = (state: PageCacheState) => state.error

export const selectPageCacheData =
  (applyId: string, nodeId: string) =>
  ({ cacheData }: PageCacheState): Draft | null =>
    cacheData[generateCacheKey(applyId, nodeId)]?.data ?? null
