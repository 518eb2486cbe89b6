import { useEffect, useRef, useState } from 'react'
import { loadVozuRirPersistCache, setVozuRirAuthCache } from './cache'
import type { AUTH_STATUS } from './constants'
import { getAuthInfo, getQrCodeConfig, type QrCodeConfig } from './service'

const ignore = () => undefined

/** The member's standing: at once from what the phone has kept, then from the server. */
export function useVozuRirBootstrap() {
  const [authStatus, setAuthStatus] = useState<AUTH_STATUS>()
  const [isConfirmed, setIsConfirmed] = useState(false)
  const [qrCodeConfig, setQrCodeConfig] = useState<QrCodeConfig>()
  const [loading, setLoading] = useState(true)
  const latest = useRef<Promise<void>>(undefined)

  /** Never rejects. A request that fails leaves its value as it was. */
  const refresh = ({ silent }: { silent?: boolean } = {}): Promise<void> => {
    if (!(silent ?? authStatus !== undefined)) setLoading(true)
    const own: Promise<void> = Promise.all([getAuthInfo().catch(ignore), getQrCodeConfig().catch(ignore)]).then(
      async ([auth, config]) => {
        // The code may have been turned off or on since: whoever waits here waits for the newer answer.
        if (latest.current !== own) return latest.current
        const newStatus = auth?.data?.authStatus ?? undefined
        const newConfig = config?.data ?? undefined
        if (auth) {
          setAuthStatus(newStatus)
          setIsConfirmed(true)
        }
        if (config) setQrCodeConfig(newConfig)
        if (newStatus !== undefined || newConfig) {
          const cached = await loadVozuRirPersistCache()
          await setVozuRirAuthCache(newStatus ?? cached.authStatus, newConfig)
        }
        setLoading(false)
      },
    )
    latest.current = own
    return own
  }

  useEffect(() => {
    let isOpen = true
    void loadVozuRirPersistCache().then(cache => {
      if (!isOpen) return
      setAuthStatus(cache.authStatus)
      setQrCodeConfig(cache.qrCodeConfig)
      const isKnown = cache.authStatus !== undefined
      if (isKnown) setLoading(false)
      void refresh({ silent: isKnown })
    })
    return () => {
      isOpen = false
    }
  }, [])
  return {
    authStatus,
    /** The server has told the status: what the phone has kept may be out of date. */
    isConfirmed,
    qrCodeConfig,
    loading,
    refresh,
    /** After a change that got no reply: the status of before no longer holds. */
    renew() {
      setAuthStatus(undefined)
      return refresh({ silent: false })
    },
  }
}
