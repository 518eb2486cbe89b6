import { useLoad } from 'app/request'
import { useEffect, useRef, useState } from 'react'
import { loadVozuRirPersistCache, setVozuRirAuthCache } from './cache'
import type { AUTH_STATUS } from './constants'
import { getAuthInfo, getQrCodeConfig, type QrCodeConfig } from './service'

interface Standing {
  authStatus?: AUTH_STATUS
  /** The server has told the status: what the phone has kept may be out of date. */
  isConfirmed?: boolean
  qrCodeConfig?: QrCodeConfig
  loading: boolean
}

const ignore = () => undefined

/** The member's standing: at once from what the phone has kept, then from the server. */
export function useVozuRirBootstrap() {
  const [standing, setStanding] = useState<Standing>({ loading: true })
  const change = (news: Partial<Standing>) => setStanding(known => ({ ...known, ...news }))
  const latest = useRef<Promise<void>>(undefined)
  const hasStatus = standing.authStatus !== undefined

  /** Never rejects. A request that fails leaves its value as it was. */
  const refresh = ({ silent = hasStatus } = {}): Promise<void> => {
    if (!silent) change({ loading: true })
    const own: Promise<void> = Promise.all([getAuthInfo().catch(ignore), getQrCodeConfig().catch(ignore)]).then(
      async ([auth, config]) => {
        // The code may have been turned off or on since: whoever waits here waits for the newer answer.
        if (latest.current !== own) return latest.current
        const authStatus = auth?.data?.authStatus
        const qrCodeConfig = config?.data
        change({ loading: false, ...(auth && { authStatus, isConfirmed: true }), ...(config && { qrCodeConfig }) })
        if (authStatus === undefined && !qrCodeConfig) return
        const cached = await loadVozuRirPersistCache()
        await setVozuRirAuthCache(authStatus ?? cached.authStatus, qrCodeConfig)
      },
    )
    latest.current = own
    return own
  }

  useEffect(() => {
    let isOpen = true
    void loadVozuRirPersistCache().then(({ authStatus, qrCodeConfig }) => {
      if (!isOpen) return
      const isKnown = authStatus !== undefined
      change({ authStatus, qrCodeConfig, loading: !isKnown })
      void refresh({ silent: isKnown })
    })
    return () => {
      isOpen = false
    }
  }, [])
  // A status that is not known is asked for on each return: it may be that from the sign-in of an ended session.
  useLoad(async () => hasStatus || refresh().then(() => true), { given: true, keepsFresh: true })

  return {
    ...standing,
    refresh,
    /** After a change that got no reply: the status of before no longer holds. */
    renew() {
      change({ authStatus: undefined })
      return refresh({ silent: false })
    },
  }
}
