import { useLoad } from 'app/request'
import { useEffect, useRef, useState } from 'react'
import { loadVozuRirPersistCache, setVozuRirAuthCache } from './cache'
import type { AUTH_STATUS } from './constants'
import { getAuthInfo, getQrCodeConfig, type QrCodeConfig } from './service'

interface Standing {
  authStatus?: AUTH_STATUS
  /** The status comes from the server. The phone's stored one may be out of date. */
  isConfirmed?: boolean
  qrCodeConfig?: QrCodeConfig
  loading: boolean
}

const ignore = () => undefined

/** The member's status: at once from the phone's storage, then from the server. */
export function useVozuRirBootstrap() {
  const [standing, setStanding] = useState<Standing>({ loading: true })
  const change = (news: Partial<Standing>) => setStanding(known => ({ ...known, ...news }))
  const latest = useRef<Promise<void>>(undefined)
  const hasStatus = standing.authStatus !== undefined

  /** Never rejects. If a request fails, its value does not change. */
  const refresh = ({ silent = hasStatus } = {}): Promise<void> => {
    if (!silent) change({ loading: true })
    const own: Promise<void> = Promise.all([getAuthInfo().catch(ignore), getQrCodeConfig().catch(ignore)]).then(
      async ([auth, config]) => {
        // A newer request may have another answer, so wait for that one.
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
  // An unknown status loads again on each return: the member may have signed in after an expired session.
  useLoad(async () => hasStatus || refresh().then(() => true), { given: true, keepsFresh: true })

  return {
    ...standing,
    refresh,
    /** Call this after a change without a reply: the old status may be wrong. */
    renew() {
      change({ authStatus: undefined })
      return refresh({ silent: false })
    },
  }
}
