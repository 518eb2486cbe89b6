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
/** In ms, so that typing does not write for every key. */
const SAVE_DELAY = 500

export type CacheData = Record<string, PageCacheEntry>
type Change = (cacheData: CacheData) => CacheData

export interface PageCacheState {
  /** Keyed by `generateCacheKey`. */
  cacheData: CacheData
  /** Shared by all pages: the last one that sets it decides. */
  priorityStrategy: DataPriorityStrategy
  isLoading: boolean
  error: string | null
  /** Changes the state at once, and the storage a little later. */
  setPageData(applyId: string, nodeId: string, data: Draft): Promise<void>
  /** Resolves with the draft merged with `extra`, or with null if neither is business data. */
  getPageData(applyId: string, nodeId: string, extra?: Draft | null): Promise<Draft | null>
  /** Without a `nodeId`, clears all drafts of the application. */
  clearPageData(applyId: string, nodeId?: string): Promise<void>
  clearAllCache(): Promise<void>
  /** Never rejects. */
  loadCacheFromStorage(): Promise<void>
  setPriorityStrategy(strategy: DataPriorityStrategy): void
  setError(error: string | null): void
}

/** The drafts of all pages of all applications, in memory and on the phone. */
export const useBusinessLoanPageCacheStore = create<PageCacheState>()((set, get) => {
  /** Changes that are not stored yet. They are applied to everything that is read, so that a load cannot lose them. */
  let unsaved: Change[] = []
  let knowsStorage = false
  let timer: ReturnType<typeof setTimeout> | undefined
  let lastTurn: Promise<unknown> = Promise.resolve()

  /** Runs loads, writes and clears one after another. */
  function inTurn<Result>(job: () => Promise<Result>) {
    const turn = lastTurn.then(job)
    lastTurn = turn.catch(() => {})
    return turn
  }

  function change(apply: Change) {
    unsaved.push(apply)
    set({ cacheData: apply(get().cacheData), error: null })
  }

  /** Resolves with the error's text, or null. */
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
    // This writes the whole map, so it must contain the drafts of earlier runs.
    if (unsaved.length && !knowsStorage) await read()
    const written = new Set(unsaved)
    if (written.size && (await writeJson(STORAGE_KEY, get().cacheData))) {
      unsaved = unsaved.filter(apply => !written.has(apply))
    }
  }

  const save = () => inTurn(write).catch(() => {})

  // The phone stops the timers of an app in the background, and may end it there.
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
      // Wait for a load that the page may just have started.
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
