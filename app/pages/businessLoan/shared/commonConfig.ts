import { readJson, removeText, writeJson } from 'app/platform/storage'
import { ageOf } from 'app/utils'
import { queryCommonConfig } from '../api'

/** A way to contact customer service. If it has a link, that is used, whatever the type. */
export interface CustomerServiceChannel {
  showText?: string
  icon?: string
  type?: 'phone' | 'whatsApp' | (string & {})
  /** The phone number. */
  useText?: string
  jumpLinkUrl?: string
}

export interface CommonConfig {
  customerServiceConfigV2?: {
    title?: string
    /** How many minutes the stored configuration is valid. */
    cacheTime?: number
    customerServiceList?: CustomerServiceChannel[]
  }
  marqueeList?: string[]
  [member: string]: unknown
}

interface CommonConfigCacheRecord {
  data: CommonConfig
  timestamp: number
  /** In minutes. */
  cacheTime: number
}

export const CACHE_KEYS = { COMMON_CONFIG: 'business_loan_common_config' } as const

const DEFAULT_CACHE_TIME = 5

export const DEFAULT_CONFIG: CommonConfig = {
  customerServiceConfigV2: { title: 'Customer Service', cacheTime: DEFAULT_CACHE_TIME, customerServiceList: [] },
}

const isObject = (value: unknown): value is CommonConfig => typeof value === 'object' && value !== null

/** The configuration is in the reply's `data` or is the reply itself. Its texts have one of two names. */
export function normalizeQueryCommonConfigResponse(reply: unknown): CommonConfig {
  if (!isObject(reply)) throw new Error('Invalid queryCommonConfig response')
  const config = { ...(isObject(reply.data) && !Array.isArray(reply.data) ? reply.data : reply) }
  if (!Array.isArray(config.marqueeList) && Array.isArray(config.marquee_list)) config.marqueeList = config.marquee_list
  return config
}

export async function clearStoredConfig() {
  await removeText(CACHE_KEYS.COMMON_CONFIG)
}

/** Loads the configuration and stores it. */
export async function fetchConfig() {
  const data = normalizeQueryCommonConfigResponse(await queryCommonConfig())
  const minutes = data.customerServiceConfigV2?.cacheTime
  const cacheTime = typeof minutes === 'number' && minutes > 0 ? minutes : DEFAULT_CACHE_TIME
  await writeJson(CACHE_KEYS.COMMON_CONFIG, { data, timestamp: Date.now(), cacheTime })
  return data
}

/** The stored configuration while it is valid, otherwise the back-end's. */
export async function loadConfig() {
  const record = await readJson<CommonConfigCacheRecord>(CACHE_KEYS.COMMON_CONFIG)
  if (record) {
    const isValid = ageOf(record.timestamp) / 60_000 < record.cacheTime
    if (isValid && isObject(record.data)) return normalizeQueryCommonConfigResponse(record.data)
    await clearStoredConfig()
  }
  return fetchConfig()
}
