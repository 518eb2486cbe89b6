import { useLatest } from 'design-kit/useLatest'
import { useEffect, useState } from 'react'
import { createQrPoll, type PollingOptions } from './qrPoll'
import type { QrCode } from './service'

const orderIds = new Set<string>()
const ackedOrderIds = {
  has: (id: string) => orderIds.has(id),
  add: (id: string) => {
    if (id) orderIds.add(id)
  },
}

/** The orders whose result was handed over. All homes share them while the layer runs, so each result shows once. */
export const useAckedOrderIds = () => ackedOrderIds

/**
 * Keeps the payment code fresh while `enabled`, and hears of the orders paid with it. A new handler starts the poll
 * again, so the handlers have to keep their identity.
 */
export function useQrCodePolling(options: PollingOptions) {
  const { enabled, onOrderResult, onBusinessError, onEnhancedVerify } = options
  const [qrCodeDTO, setQrCode] = useState<QrCode>()
  const [qrError, setQrError] = useState(false)
  const [refreshing, setRefreshing] = useState(false)
  const latest = useLatest(options)
  const acked = useAckedOrderIds()
  const [poll] = useState(() =>
    createQrPoll({ options: () => latest.current, acked, setQrCode, setQrError, setRefreshing }),
  )
  useEffect(() => poll.open(), [poll])
  useEffect(() => {
    if (enabled) return poll.start()
  }, [poll, enabled, onOrderResult, onBusinessError, onEnhancedVerify])

  return { qrCodeDTO, qrError, refreshing, forceRefresh: poll.poll, clearQrCode: poll.clear }
}
