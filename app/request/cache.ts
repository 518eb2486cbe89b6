import { ageOf } from 'app/utils/time/age'

/** Where cached replies are kept. */
export interface CacheStore {
  get(key: string): unknown
  set(key: string, value: unknown, maxAge?: number): void
  delete(key: string): void
  clear(): void
}

/** The fields of a request that the cache reads. */
export interface CacheableRequest {
  url: string
  method?: string
  params?: object
  /** The body, as it is sent. */
  data?: string
  maxAge?: number
  forceUpdate?: boolean
}

interface CacheOptions {
  /** How long a reply stays fresh when its request does not say, in ms. */
  maxAge?: number
  /** Whether a request that does not say is cached. */
  enabledByDefault?: boolean
  /** The field of the request that turns caching on or off, or brings a store. */
  cacheFlag?: string
  defaultCache?: CacheStore
}

const entries = new Map<string, { value: unknown; maxAge: number; now: number }>()

/** The store that all requests share, for the whole run. */
export const memoryStore: CacheStore = {
  set(key, value, maxAge = 0) {
    entries.set(key, { value, maxAge, now: Date.now() })
  },
  get(key) {
    const entry = entries.get(key)
    if (!entry) return undefined
    if (ageOf(entry.now) <= entry.maxAge) return entry.value
    entries.delete(key)
  },
  delete: key => void entries.delete(key),
  clear: () => entries.clear(),
}

/** Wraps a transport so that identical requests share one reply while it is pending or fresh. */
export function cacheAdapterEnhancer<Request extends CacheableRequest, Reply>(
  transport: (request: Request) => Promise<Reply>,
  { maxAge, enabledByDefault = true, cacheFlag = 'cache', defaultCache = memoryStore }: CacheOptions = {},
) {
  return (request: Request): Promise<Reply> => {
    const flag = (request as Record<string, unknown>)[cacheFlag] ?? enabledByDefault
    if (!flag) return transport(request)

    const store = isStore(flag) ? flag : defaultCache
    const key = cacheKey(request)
    const fresh = request.forceUpdate ? undefined : store.get(key)
    if (fresh) return fresh as Promise<Reply>

    const reply = transport(request).catch(error => {
      store.delete(key)
      throw error
    })
    store.set(key, reply, request.maxAge ?? maxAge)
    return reply
  }
}

const isStore = (flag: unknown): flag is CacheStore =>
  typeof flag === 'object' &&
  ['set', 'get', 'delete', 'clear'].every(name => typeof (flag as Record<string, unknown>)[name] === 'function')

const cacheKey = ({ method = 'get', url, params, data }: CacheableRequest) =>
  [method, url, pairs(params), pairs(data && JSON.parse(data))].join('&')

const pairs = (record: object = {}) =>
  Object.entries(record)
    .sort(byName)
    .map(([name, value]) => `${name}=${typeof value === 'object' ? JSON.stringify(value, sortFields) : value}`)
    .join('&')

/** A JSON replacer: records that differ only in the order of their fields, at any depth, give the same text. */
const sortFields = (_name: string, value: unknown) =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
    ? Object.fromEntries(Object.entries(value).sort(byName))
    : value

const byName = ([a]: [string, unknown], [b]: [string, unknown]) => (a < b ? -1 : 1)
