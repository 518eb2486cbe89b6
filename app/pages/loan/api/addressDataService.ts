import RNBridge from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { readJson, removeText, writeJson } from 'app/platform/storage'
import { isLeftToHost } from 'app/request'
import { ageOf, Logger, OperationType, wait } from 'app/utils'
import { type AreaNode, queryAllByCountry } from './merchantService'

/** Codes may come as numbers: compare them as texts. */
export type AddressAreaNode = AreaNode

/** Times in ms. */
const DEFAULT_CONFIG = {
  cache: { timeout: 1_800_000, key: 'allCountry', enableMemoryCache: true },
  debugMode: false,
  /** The wait after the n-th failure is n times `delay`. */
  retry: { maxAttempts: 3, delay: 1000 },
}

type AddressDataConfig = typeof DEFAULT_CONFIG

const isTree = (data: unknown): data is AddressAreaNode[] => Array.isArray(data) && data.length > 0

const childrenOf = (nodes: AddressAreaNode[], name?: string) =>
  (name && nodes.find(({ areaName }) => areaName === name)?.children) || []

/** The country's states, their local government areas, and the areas of those: from memory, storage or the back-end. */
export class AddressDataServiceImpl {
  private readonly config: AddressDataConfig
  private readonly logger = Logger.BusinessInfoProvider
  private memoryCache: { data?: AddressAreaNode[]; timestamp: number } = { timestamp: 0 }
  private loadingPromise?: Promise<AddressAreaNode[]>
  /** The latest removal of the stored copy. Reads and writes wait for it. */
  private removal: Promise<unknown> = Promise.resolve()

  constructor(config?: Partial<AddressDataConfig>) {
    this.config = { ...DEFAULT_CONFIG, ...config }
  }

  /** Shows the host's loader while it loads. When it rejects, the failure has already been reported. */
  async getAddressData(): Promise<AddressAreaNode[]> {
    if (this.memoryCache.data && this.isMemoryCacheValid()) return this.memoryCache.data
    const stored = this.loadingPromise ? undefined : await this.getFromPersistentCache()
    if (stored) return this.updateMemoryCache(stored)
    return (this.loadingPromise ?? this.loadFromNetwork()).catch(error => {
      this.logger.error(OperationType.API, 'Failed to get address data', error)
      throw error
    })
  }

  /** The parent of an LGA is its state, that of an area its LGA. Names must match exactly. */
  async getFilteredAddressOptions(type: string, parent?: { name?: string }, state?: { name?: string }) {
    const states = await this.getAddressData().catch(error => {
      this.logger.error(OperationType.DATA, 'Failed to filter address options', error)
      throw error
    })
    const levels: Record<string, AddressAreaNode[] | undefined> = {
      state: states,
      lga: childrenOf(states, parent?.name),
      area: childrenOf(childrenOf(states, state?.name), parent?.name),
    }
    return (levels[type] ?? []).map(({ areaName, areaCode }) => ({ areaName, areaCode }))
  }

  refreshData() {
    this.clearCache()
    return this.loadFromNetwork()
  }

  clearCache() {
    this.memoryCache = { timestamp: 0 }
    this.removal = removeText(this.config.cache.key)
  }

  getCacheStatus() {
    return {
      hasMemoryCache: this.isMemoryCacheValid(),
      memoryCacheAge: Date.now() - this.memoryCache.timestamp,
      isLoading: !!this.loadingPromise,
    }
  }

  private isMemoryCacheValid() {
    return !!this.memoryCache.data && ageOf(this.memoryCache.timestamp) < this.config.cache.timeout
  }

  private updateMemoryCache(data: AddressAreaNode[]) {
    if (this.config.cache.enableMemoryCache) this.memoryCache = { data, timestamp: Date.now() }
    return data
  }

  private async getFromPersistentCache() {
    const { removal } = this
    await removal
    const stored = await readJson<unknown>(this.config.cache.key)
    // Ignore a copy that was cleared while it was being read.
    return removal === this.removal && isTree(stored) ? stored : undefined
  }

  private async updatePersistentCache(data: AddressAreaNode[]) {
    await this.removal
    const isKept = await writeJson(this.config.cache.key, data)
    if (!isKept) this.logger.warn(OperationType.CACHE, 'Failed to update persistent cache')
  }

  private loadFromNetwork() {
    const load = behindHostLoader(() => this.performNetworkLoad())
      .then(async data => {
        await this.updatePersistentCache(this.updateMemoryCache(data))
        if (this.config.debugMode) this.logger.info(OperationType.API, 'Address data loaded', data.length)
        return data
      })
      .finally(() => {
        if (this.loadingPromise === load) this.loadingPromise = undefined
      })
    this.loadingPromise = load
    return load
  }

  private async performNetworkLoad() {
    const { maxAttempts, delay } = this.config.retry
    let failure = new Error('Failed to load address data after all retries')
    for (let attempt = 1; attempt <= maxAttempts; attempt++) {
      try {
        const { data } = await queryAllByCountry()
        if (isTree(data)) return data
        failure = new Error('Invalid or empty data received from API')
      } catch (error) {
        // Do not retry: each request would open the sign-in again.
        if (isLeftToHost(error)) throw error
        failure = error instanceof Error ? error : new Error('Unknown error')
      }
      const willRetry = attempt < maxAttempts
      this.logger.warn(OperationType.API, failure.message, { attempt, willRetry })
      if (willRetry) await wait(delay * attempt)
    }
    RNBridge.showShortToast('Failed to fetch region data. Please check your network and try again.')
    throw failure
  }
}

/** A group of settings in `config` replaces the whole default group. */
export const createAddressDataService = (config?: Partial<AddressDataConfig>) => new AddressDataServiceImpl(config)

export const AddressDataService = createAddressDataService()
