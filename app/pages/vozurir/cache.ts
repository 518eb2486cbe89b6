import { getMemberId } from 'app/bridge'
import { readJson, writeJson } from 'app/platform/storage'
import { is_obj } from 'app/utils'
import { AUTH_STATUS } from './constants'
import type { QrCode, QrCodeConfig } from './service'

const KEY = '@vozurir/home_cache_v1'

/** Shown by the home until the network answers. */
interface VozuRirPersistCache {
  authStatus?: AUTH_STATUS
  qrCodeConfig?: QrCodeConfig
  /** These two are only stored while the payment code is authorised. */
  qrCodeDTO?: QrCode
  lastQrCode?: string
}

/**
 * The phone has one record for all members. It is ignored for any member but its owner, and keeps its owner while
 * nobody is signed in.
 */
async function readRecord() {
  const stored = await readJson<VozuRirPersistCache & { memberId?: string }>(KEY)
  const { memberId: owner, ...cache }: NonNullable<typeof stored> = is_obj(stored) ? stored : {}
  const memberId = getMemberId() || owner
  return { cache: owner !== memberId ? {} : cache, memberId }
}

export const loadVozuRirPersistCache = async (): Promise<VozuRirPersistCache> => (await readRecord()).cache

let lastWrite = Promise.resolve()

/** Writes run one after another, so that none restores what another has just removed. */
function change(edit: (cache: VozuRirPersistCache) => VozuRirPersistCache | undefined) {
  lastWrite = lastWrite
    .then(async () => {
      const { cache, memberId } = await readRecord()
      const edited = edit(cache)
      if (edited) await writeJson(KEY, { ...edited, memberId })
    })
    .catch(() => {})
  return lastWrite
}

const withoutQrCode = ({ authStatus, qrCodeConfig }: VozuRirPersistCache) => ({ authStatus, qrCodeConfig })

/** Without a configuration, the stored one is kept. */
export const setVozuRirAuthCache = (authStatus?: AUTH_STATUS, qrCodeConfig?: QrCodeConfig) =>
  change(cache => {
    const next = { ...cache, authStatus, qrCodeConfig: qrCodeConfig ?? cache.qrCodeConfig }
    return authStatus === AUTH_STATUS.ON ? next : withoutQrCode(next)
  })

export const setVozuRirQrCache = (qrCodeDTO?: QrCode, lastQrCode?: string) =>
  change(cache => (cache.authStatus === AUTH_STATUS.ON ? { ...cache, qrCodeDTO, lastQrCode } : undefined))

export const clearVozuRirQrCache = () => change(withoutQrCode)
